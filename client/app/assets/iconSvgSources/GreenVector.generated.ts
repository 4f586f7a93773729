// Written by `npm run make:pictures`.
export default `<svg width="390" height="197" viewBox="0 0 390 197" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M-30 150C40 60 110 40 170 90C230 140 290 150 420 36" stroke="url(#paint0_GreenVector)" stroke-width="62" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_GreenVector" x1="390" y1="20" x2="0" y2="170" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
