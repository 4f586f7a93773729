interface Run {
  play(): void;
  pause(): void;
}

/** What moves without end rests while nobody can see it. Gives what ends the watch. */
export function runInView(element: Element, run: Run): () => void {
  const observer = new IntersectionObserver((entries) => {
    if (entries.at(-1)!.isIntersecting) run.play();
    else run.pause();
  });
  observer.observe(element);
  return () => observer.disconnect();
}
