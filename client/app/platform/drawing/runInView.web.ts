interface Run {
  play(): void;
  pause(): void;
}

/** Pauses an endless animation while it is out of view. Returns the function that stops observing. */
export function runInView(element: Element, run: Run): () => void {
  const observer = new IntersectionObserver((entries) => {
    if (entries.at(-1)!.isIntersecting) run.play();
    else run.pause();
  });
  observer.observe(element);
  return () => observer.disconnect();
}
