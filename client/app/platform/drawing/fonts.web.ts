import type { fonts as phoneFonts } from './fonts';

/** Made by `npm run make:fonts`. The browser fetches a face when something is written in it. */
const files = {
  Light: require('./webFonts/Light.woff2'),
  Regular: require('./webFonts/Regular.woff2'),
  Medium: require('./webFonts/Medium.woff2'),
  SemiBold: require('./webFonts/SemiBold.woff2'),
  Bold: require('./webFonts/Bold.woff2'),
  Manjari: require('./webFonts/Manjari.woff2'),
} as Record<string, string | { uri: string }>;

/** With these the first sign is explained. */
const neededAtOnce = ['Regular', 'Medium', 'SemiBold'];
/** Later than the first sign, and before anybody has read so far. */
const MS_UNTIL_BOLD = 3000;

const faces = new Map(
  Object.entries(files).map(([name, file]) => {
    const address = typeof file === 'string' ? file : file.uri;
    return [name, new FontFace(name, `url(${address})`)];
  }),
);

export const fonts: typeof phoneFonts = {
  async load() {
    for (const face of faces.values()) document.fonts.add(face);
    const bold = faces.get('Bold')!;
    // Without a connection, the browser writes in a face of its own
    setTimeout(() => bold.load().catch(() => {}), MS_UNTIL_BOLD);
    await Promise.all(neededAtOnce.map((name) => faces.get(name)!.load()));
  },
  getIfLoaded: (name) => faces.get(name)?.status === 'loaded',
};
