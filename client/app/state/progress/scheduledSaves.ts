interface ScheduledSave {
  timer: ReturnType<typeof setTimeout>;
  save: () => void;
  end: () => void;
}

const scheduled = new Set<ScheduledSave>();

/** Calls `save` after a delay. Resolves when that is done or was cancelled. */
export function scheduleSave(save: () => void, ms: number): Promise<void> {
  return new Promise((end) => {
    const entry: ScheduledSave = { timer: setTimeout(() => run(entry), ms), save, end };
    scheduled.add(entry);
  });
}

function run(entry: ScheduledSave): void {
  remove(entry);
  entry.save();
}

function remove(entry: ScheduledSave): void {
  clearTimeout(entry.timer);
  scheduled.delete(entry);
  entry.end();
}

export function runScheduledSavesNow(): void {
  for (const entry of [...scheduled]) run(entry);
}

export function cancelScheduledSaves(): void {
  for (const entry of [...scheduled]) remove(entry);
}
