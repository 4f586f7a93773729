// Written by `npm run make:pictures`.
export default `<svg width="55" height="71" viewBox="0 0 55 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48564" maskUnits="userSpaceOnUse" x="0" y="0" width="55" height="71" fill="black">
<rect fill="white" width="55" height="71"/>
<path d="M16 3.13L39 3.13C42 3.13 43 6.13 41 9.13C38 13.13 38 18.13 41 22.13C48 28.13 52 36.13 52 45.13C52 57.13 46 64.13 40 67.13C38 68.13 17 68.13 15 67.13C9 64.13 3 57.13 3 45.13C3 36.13 7 28.13 14 22.13C17 18.13 17 13.13 14 9.13C12 6.13 13 3.13 16 3.13Z"/>
</mask>
<path d="M16 3.13L39 3.13C42 3.13 43 6.13 41 9.13C38 13.13 38 18.13 41 22.13C48 28.13 52 36.13 52 45.13C52 57.13 46 64.13 40 67.13C38 68.13 17 68.13 15 67.13C9 64.13 3 57.13 3 45.13C3 36.13 7 28.13 14 22.13C17 18.13 17 13.13 14 9.13C12 6.13 13 3.13 16 3.13Z" fill="url(#paint0_linear_4712_48564)"/>
<path d="M16 3.13L39 3.13C42 3.13 43 6.13 41 9.13C38 13.13 38 18.13 41 22.13C48 28.13 52 36.13 52 45.13C52 57.13 46 64.13 40 67.13C38 68.13 17 68.13 15 67.13C9 64.13 3 57.13 3 45.13C3 36.13 7 28.13 14 22.13C17 18.13 17 13.13 14 9.13C12 6.13 13 3.13 16 3.13Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48564)"/>
<path d="M4.6 38.13L12 34.13L20 40.13L28 34.13L36 40.13L44 34.13L50.4 38.13" stroke="white" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M42 49.13C42 54.13 40 58.13 36 60.13" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48564" x1="8" y1="6.1" x2="62" y2="66.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
