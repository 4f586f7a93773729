// Written by `npm run make:pictures`.
export default `<svg width="57" height="71" viewBox="0 0 57 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48502" maskUnits="userSpaceOnUse" x="0" y="0" width="57" height="71" fill="black">
<rect fill="white" width="57" height="71"/>
<path d="M19.16 23L37.84 23C37.15 13.02 34.15 10 28.5 10C22.85 10 19.85 13.02 19.16 23ZM44.83 23L49 23C52 23 53.6 25 53.8 28L54 60C54 65 51 68 46 68L11 68C6 68 3 65 3 60L3.2 28C3.4 25 5 23 8 23L12.17 23C13.22 8.69 19.03 3 28.5 3C37.97 3 43.78 8.69 44.83 23Z"/>
</mask>
<path d="M19.16 23L37.84 23C37.15 13.02 34.15 10 28.5 10C22.85 10 19.85 13.02 19.16 23ZM44.83 23L49 23C52 23 53.6 25 53.8 28L54 60C54 65 51 68 46 68L11 68C6 68 3 65 3 60L3.2 28C3.4 25 5 23 8 23L12.17 23C13.22 8.69 19.03 3 28.5 3C37.97 3 43.78 8.69 44.83 23Z" fill="url(#paint0_linear_4712_48502)"/>
<path d="M19.16 23L37.84 23C37.15 13.02 34.15 10 28.5 10C22.85 10 19.85 13.02 19.16 23ZM44.83 23L49 23C52 23 53.6 25 53.8 28L54 60C54 65 51 68 46 68L11 68C6 68 3 65 3 60L3.2 28C3.4 25 5 23 8 23L12.17 23C13.22 8.69 19.03 3 28.5 3C37.97 3 43.78 8.69 44.83 23Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48502)"/>
<path d="M46 47C46 54 43 59 37 60" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48502" x1="4" y1="20" x2="66" y2="44" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
