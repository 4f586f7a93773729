// Written by `npm run make:pictures`.
export default `<svg width="88" height="71" viewBox="0 0 88 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M15 18.5C15 9.11 22.61 1.5 32 1.5L56 1.5C65.39 1.5 73 9.11 73 18.5L73 34.5C73 43.89 65.39 51.5 56 51.5L32 51.5C22.61 51.5 15 43.89 15 34.5L15 18.5Z" fill="url(#paint0_linear_50_707)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<path d="M1.5 35C1.5 30.03 5.53 26 10.5 26L11.5 26C16.47 26 20.5 30.03 20.5 35L20.5 39L67.5 39L67.5 35C67.5 30.03 71.53 26 76.5 26L77.5 26C82.47 26 86.5 30.03 86.5 35L86.5 53C86.5 57.97 82.47 62 77.5 62L76.5 62C76.03 62 75.57 61.96 75.12 61.9C74.76 61.96 74.38 62 74 62L74 65.5C74 67.71 72.21 69.5 70 69.5L68 69.5C65.79 69.5 64 67.71 64 65.5L64 62L24 62L24 65.5C24 67.71 22.21 69.5 20 69.5L18 69.5C15.79 69.5 14 67.71 14 65.5L14 62C13.62 62 13.24 61.96 12.88 61.9C12.43 61.96 11.97 62 11.5 62L10.5 62C5.53 62 1.5 57.97 1.5 53L1.5 35Z" fill="url(#paint1_linear_50_707)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_707" x1="20" y1="4" x2="66" y2="50" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_50_707" x1="4" y1="30" x2="74" y2="72" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
