// Written by `npm run make:pictures`.
export default `<svg width="76" height="94" viewBox="0 0 76 94" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48556" maskUnits="userSpaceOnUse" x="0" y="0" width="76" height="94" fill="black">
<rect fill="white" width="76" height="94"/>
<path d="M18.56 7.14L38 49.92L57.44 7.14L69.11 14.92C72.03 16.86 73 20.75 73 24.64L73 82.97C73 86.86 71.06 88.81 67.17 88.81L8.83 88.81C4.94 88.81 3 86.86 3 82.97L3 24.64C3 20.75 3.97 16.86 6.89 14.92L18.56 7.14Z"/>
</mask>
<path d="M18.56 7.14L38 49.92L57.44 7.14L69.11 14.92C72.03 16.86 73 20.75 73 24.64L73 82.97C73 86.86 71.06 88.81 67.17 88.81L8.83 88.81C4.94 88.81 3 86.86 3 82.97L3 24.64C3 20.75 3.97 16.86 6.89 14.92L18.56 7.14Z" fill="url(#paint0_linear_4712_48556)"/>
<path d="M18.56 7.14L38 49.92L57.44 7.14L69.11 14.92C72.03 16.86 73 20.75 73 24.64L73 82.97C73 86.86 71.06 88.81 67.17 88.81L8.83 88.81C4.94 88.81 3 86.86 3 82.97L3 24.64C3 20.75 3.97 16.86 6.89 14.92L18.56 7.14Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48556)"/>
<path d="M24.39 5.19L38 38.25L51.61 5.19L38 11.03L24.39 5.19Z" fill="white"/>
<path d="M38 12L42.86 17.83L39.94 22.69L42.86 38.25L38 44.08L33.14 38.25L36.06 22.69L33.14 17.83L38 12Z" fill="url(#paint1_linear_4712_48556)"/>
<path d="M18.56 9.08L12.72 28.53L20.5 32.42L16.61 38.25L38 61.58M57.44 9.08L63.28 28.53L55.5 32.42L59.39 38.25L38 61.58" stroke="white" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M38 66.64C39.51 66.64 40.72 67.85 40.72 69.36C40.72 70.87 39.51 72.08 38 72.08C36.49 72.08 35.28 70.87 35.28 69.36C35.28 67.85 36.49 66.64 38 66.64Z" fill="white"/>
<path d="M38 76.36C39.51 76.36 40.72 77.58 40.72 79.08C40.72 80.59 39.51 81.81 38 81.81C36.49 81.81 35.28 80.59 35.28 79.08C35.28 77.58 36.49 76.36 38 76.36Z" fill="white"/>
<defs>
<linearGradient id="paint0_linear_4712_48556" x1="8.8" y1="9.1" x2="65.2" y2="88.8" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48556" x1="34.1" y1="11" x2="41.9" y2="44.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
