// Written by `npm run make:pictures`.
export default `<svg width="54" height="54" viewBox="0 0 54 54" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M32.89 4.57L46.05 9.36C48.9 10.4 50.37 13.57 49.34 16.41L42.15 36.14C41.12 38.99 37.95 40.47 35.11 39.43L21.95 34.64C19.11 33.61 17.63 30.44 18.66 27.59L25.85 7.86C26.88 5.02 30.06 3.54 32.89 4.57Z" fill="url(#paint0_Cards_Orange)" stroke="#FFFFFF" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M22.29 9.18L36.16 11.13C39.16 11.55 41.26 14.35 40.84 17.34L37.92 38.14C37.5 41.14 34.71 43.24 31.71 42.82L17.84 40.87C14.85 40.45 12.74 37.66 13.16 34.66L16.08 13.86C16.5 10.87 19.3 8.76 22.29 9.18Z" fill="#FF6B9C" stroke="#FFFFFF" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M11.9 14.53L25.87 13.55C28.89 13.34 31.53 15.64 31.74 18.65L33.2 39.6C33.41 42.63 31.12 45.26 28.1 45.47L14.13 46.45C11.12 46.66 8.47 44.37 8.26 41.35L6.8 20.4C6.59 17.38 8.89 14.74 11.9 14.53Z" fill="url(#paint1_Cards_Orange)" stroke="#FFFFFF" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_Cards_Orange" x1="24" y1="6" x2="44" y2="40" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Cards_Orange" x1="8" y1="14" x2="34" y2="48" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
