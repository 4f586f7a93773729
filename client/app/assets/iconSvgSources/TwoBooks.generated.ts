// Written by `npm run make:pictures`.
export default `<svg width="40" height="44" viewBox="0 0 40 44" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M24.05 1.02L34.68 3.87C36.8 4.44 38.08 6.64 37.51 8.77L32.85 26.15C32.28 28.28 30.07 29.55 27.95 28.98L17.32 26.13C15.2 25.56 13.92 23.36 14.49 21.23L19.15 3.85C19.72 1.72 21.93 0.45 24.05 1.02Z" fill="url(#paint0_TwoBooks)" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M15.86 7.15L26.83 7.92C29.02 8.07 30.69 9.99 30.54 12.19L29.21 31.14C29.06 33.33 27.14 35 24.94 34.85L13.97 34.08C11.78 33.93 10.11 32.01 10.26 29.81L11.59 10.86C11.74 8.67 13.66 7 15.86 7.15Z" fill="url(#paint1_TwoBooks)" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M6.21 13.9L17.1 12.37C19.28 12.06 21.31 13.6 21.62 15.78L24.4 35.58C24.71 37.76 23.17 39.79 20.99 40.1L10.1 41.63C7.92 41.94 5.89 40.4 5.58 38.22L2.8 18.42C2.49 16.24 4.03 14.21 6.21 13.9Z" fill="url(#paint2_TwoBooks)" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_TwoBooks" x1="18" y1="2" x2="34" y2="28" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_TwoBooks" x1="12" y1="8" x2="30" y2="34" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_TwoBooks" x1="4" y1="14" x2="22" y2="42" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
