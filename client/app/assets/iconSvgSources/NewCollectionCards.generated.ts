// Written by `npm run make:pictures`.
export default `<svg width="127" height="57" viewBox="0 0 127 57" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M9.09 18.45L23.93 12.46C27.49 11.02 31.6 12.76 33.04 16.33L42.78 40.43C44.22 44 42.48 48.1 38.91 49.55L24.07 55.54C20.51 56.98 16.4 55.24 14.96 51.67L5.22 27.57C3.78 24 5.52 19.9 9.09 18.45Z" fill="url(#paint0_NewCollectionCards)" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M39.29 8.31L55.14 6.08C58.95 5.55 62.51 8.23 63.04 12.04L66.66 37.79C67.2 41.6 64.52 45.16 60.71 45.69L44.86 47.92C41.05 48.45 37.49 45.77 36.96 41.96L33.34 16.21C32.8 12.4 35.48 8.84 39.29 8.31Z" fill="url(#paint1_NewCollectionCards)" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M71.86 6.08L87.71 8.31C91.52 8.84 94.2 12.4 93.66 16.21L90.04 41.96C89.51 45.77 85.95 48.45 82.14 47.92L66.29 45.69C62.48 45.16 59.8 41.6 60.34 37.79L63.96 12.04C64.49 8.23 68.05 5.55 71.86 6.08Z" fill="url(#paint2_NewCollectionCards)" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M103.07 12.46L117.91 18.45C121.48 19.9 123.22 24 121.78 27.57L112.04 51.67C110.6 55.24 106.5 56.98 102.93 55.54L88.09 49.55C84.52 48.1 82.78 44 84.22 40.43L93.96 16.33C95.4 12.76 99.51 11.02 103.07 12.46Z" fill="url(#paint3_NewCollectionCards)" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_NewCollectionCards" x1="10" y1="14" x2="36" y2="56" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_NewCollectionCards" x1="36" y1="7" x2="62" y2="49" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_NewCollectionCards" x1="63" y1="7" x2="89" y2="49" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint3_NewCollectionCards" x1="89" y1="14" x2="115" y2="56" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
