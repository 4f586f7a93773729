import type { links as Links } from './links';

export const links: typeof Links = { getInitialLink: async () => null, onLink: () => {} };
