export function announce(): void {}
