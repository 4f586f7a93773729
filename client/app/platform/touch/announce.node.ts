export function announce(): void {}

export function enterPage(): void {}

export function goToHeading(): void {}
