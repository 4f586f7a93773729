/**
 * An experiment or switch: before variants are assigned a probability, or ids with their weights, afterwards the
 * variant.
 */
export type AbEntry = number | boolean | string | [ids: string[], weights: number[]];

/** Defaults that all editions share. */
export const sharedSettingsDefaults = {
  ab: {} as Record<string, AbEntry>,
};
