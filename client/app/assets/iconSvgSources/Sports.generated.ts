// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_50_720" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M35.5 3C53.45 3 68 17.55 68 35.5C68 53.45 53.45 68 35.5 68C17.55 68 3 53.45 3 35.5C3 17.55 17.55 3 35.5 3Z"/>
</mask>
<path d="M35.5 3C53.45 3 68 17.55 68 35.5C68 53.45 53.45 68 35.5 68C17.55 68 3 53.45 3 35.5C3 17.55 17.55 3 35.5 3Z" fill="url(#paint0_linear_50_720)"/>
<path d="M35.5 3C53.45 3 68 17.55 68 35.5C68 53.45 53.45 68 35.5 68C17.55 68 3 53.45 3 35.5C3 17.55 17.55 3 35.5 3Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_50_720)"/>
<path d="M11 37C11.5 28 14.5 21 20.5 15.5" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M41 40C42 42.6 46 42.6 47 40M51 36C52 38.6 56 38.6 57 36M36 51C37 53.6 41 53.6 42 51M47 49C48 51.6 52 51.6 53 49M43 59C44 61.6 48 61.6 49 59M56 47C57 49.6 61 49.6 62 47" stroke="white" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_720" x1="62" y1="48" x2="14" y2="8" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
