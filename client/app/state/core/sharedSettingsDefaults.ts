/** What an experiment or switch is before the draw (a probability, or ids with their weights) and after it (its pick). */
export type AbEntry = number | boolean | string | [ids: string[], weights: number[]];

/** Defaults that all editions share. */
export const sharedSettingsDefaults = {
  ab: {} as Record<string, AbEntry>,
};
