// Written by `npm run make:pictures`.
export default `<svg width="100%" height="100%" preserveAspectRatio="none" viewBox="0 0 511 361" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M-40 250C70 60 210 40 262 150C310 256 420 320 560 110" stroke="url(#paint0_PracticeHome_CoralTwirl)" stroke-width="92" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_PracticeHome_CoralTwirl" x1="20" y1="250" x2="490" y2="120" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
