interface IllustrationParams {
  /** Scale of the picture inside its box. */
  sf?: number;
  /** The picture needs no caption, as with letters and numbers. */
  noCaptions?: true;
  resizeMode?: 'cover';
}

const written: IllustrationParams = { sf: 0.88, noCaptions: true };
const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => [`Letter_${letter}_R2`, written] as const);
const digits = [...'123456789'].map((digit) => [`Num_${digit}_R2`, written] as const);

/** How illustrations are shown, by concept id. */
export const conceptIllustrationParams = new Map<string, IllustrationParams>([
  ...letters,
  ...digits,
  ['Letter_I_R2', { sf: 0.78, noCaptions: true }],
  ['Letter_M_R2', { sf: 0.82, noCaptions: true }],
  ['Tree_R2', {}],
  ['Jacket_R2', {}],
  ['Cool_R2', { sf: 0.9 }],
  ['Vegetable_R2', { sf: 0.82 }],
  ['Meat_R2', { sf: 0.95 }],
  ['Lamp_R2', { resizeMode: 'cover' }],
  ['Hello_wt_R2', { resizeMode: 'cover' }],
  ['Meet_you_R2', { resizeMode: 'cover' }],
]);

/** Whether the sign's illustration needs no caption. */
export function getConceptIdNoCaptions(lu: App.LanguageUnit): true | undefined {
  return conceptIllustrationParams.get(lu.getConceptId() ?? '')?.noCaptions;
}
