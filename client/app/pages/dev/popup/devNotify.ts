type Listener = (topic: string, payload?: unknown) => void;

const hooks: Listener[] = [];
const listenersByTopic = new Map<string, Listener[]>();
const latestTopics = ['devNotify1', 'devNotify2', 'devNotify3', 'devNotify4', 'devNotify5'] as const;

/**
 * Notifies subscribers of the developer tools. Unlike `notify`, this also works while a bot has turned rendering off.
 */
export function devNotify(topic: string, payload?: unknown): void {
  if (!topic) return;
  callAll(hooks, topic, payload);
  for (let place = latestTopics.length - 1; place > 0; place--) {
    globalThis[latestTopics[place]!] = globalThis[latestTopics[place - 1]!];
  }
  globalThis.devNotify1 = topic;
  callAll(listenersByTopic.get(topic) ?? [], topic, payload);
  callAll(listenersByTopic.get('ALL_FIELDS') ?? [], topic, payload);
}

/** A listener that throws doesn't stop the others. */
function callAll(listeners: Listener[], topic: string, payload: unknown): void {
  for (const listener of [...listeners]) {
    try {
      listener(topic, payload);
    } catch (error) {
      console.error(error);
    }
  }
}

export const addDevNotifyHook = (hook: Listener) => void hooks.push(hook);
export const removeDevNotifyHook = (hook: Listener) => remove(hooks, hook);

/** Subscribes to a topic. "ALL_FIELDS" subscribes to all topics. */
export function devSub(topic: string, listener: Listener): void {
  listenersByTopic.set(topic, [...(listenersByTopic.get(topic) ?? []), listener]);
}

export function devUnsub(topic: string, listener: Listener): void {
  remove(listenersByTopic.get(topic) ?? [], listener);
}

function remove(listeners: Listener[], listener: Listener): void {
  const index = listeners.indexOf(listener);
  if (index >= 0) listeners.splice(index, 1);
}
