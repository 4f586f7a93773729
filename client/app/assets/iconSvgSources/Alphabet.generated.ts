// Written by `npm run make:pictures`.
export default `<svg width="66" height="73" viewBox="0 0 66 73" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M34.18 2.19L57.74 6.77C62.6 7.71 65.8 12.46 64.86 17.32L58.37 50.69C57.43 55.55 52.68 58.76 47.82 57.81L24.26 53.23C19.4 52.29 16.2 47.54 17.14 42.68L23.63 9.31C24.57 4.45 29.32 1.24 34.18 2.19Z" fill="url(#paint0_Alphabet)" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M11.69 15.15L35.6 13.06C40.53 12.63 44.92 16.31 45.35 21.24L48.49 57.1C48.92 62.03 45.24 66.42 40.31 66.85L16.4 68.94C11.47 69.37 7.08 65.69 6.65 60.76L3.51 24.9C3.08 19.97 6.76 15.58 11.69 15.15Z" fill="url(#paint1_Alphabet)" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M14.86 54.02L22.47 28.55L27.42 28.12L39.23 51.89L33.44 52.39L24.26 32.61L26.25 32.44L20.54 53.52L14.86 54.02ZM20.01 49.07L19.62 44.61L33.05 43.43L33.44 47.9L20.01 49.07Z" stroke="#F14F84" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M14.86 54.02L22.47 28.55L27.42 28.12L39.23 51.89L33.44 52.39L24.26 32.61L26.25 32.44L20.54 53.52L14.86 54.02ZM20.01 49.07L19.62 44.61L33.05 43.43L33.44 47.9L20.01 49.07Z" fill="#FFFFFF"/>
<defs>
<linearGradient id="paint0_Alphabet" x1="7.92" y1="6.6000000000000005" x2="58.08" y2="60.720000000000006" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Alphabet" x1="8" y1="16" x2="48" y2="70" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
