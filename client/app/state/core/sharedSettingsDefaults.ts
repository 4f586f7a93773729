/** An experiment: first a probability, or ids with their weights, then the assigned variant. */
export type AbEntry = number | boolean | string | [ids: string[], weights: number[]];

/** Defaults that all editions share. */
export const sharedSettingsDefaults = {
  ab: {} as Record<string, AbEntry>,
};
