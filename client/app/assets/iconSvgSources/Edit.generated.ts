// Written by `npm run make:pictures`.
export default `<svg width="46" height="45" viewBox="0 0 46 45" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M4.6 40.6C3.61 39.61 4.18 38.48 5.45 37.77L9.97 26.18L19.02 35.23L7.43 39.75C6.72 41.02 5.59 41.59 4.6 40.6Z" fill="url(#paint0_Edit)" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M27.23 8.92C27.46 8.69 27.84 8.69 28.08 8.92L36.28 17.12C36.51 17.36 36.51 17.74 36.28 17.97L20.86 33.39C20.63 33.62 20.25 33.62 20.01 33.39L11.81 25.19C11.58 24.95 11.58 24.57 11.81 24.34L27.23 8.92Z" fill="url(#paint1_Edit)" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M33.59 2.56C35 1.15 37.28 1.15 38.68 2.56L42.64 6.52C44.05 7.92 44.05 10.2 42.64 11.61L40.95 13.31C39.54 14.71 37.26 14.71 35.85 13.31L31.89 9.35C30.49 7.94 30.49 5.66 31.89 4.25L33.59 2.56Z" fill="url(#paint2_Edit)" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_Edit" x1="4" y1="40" x2="40" y2="6" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Edit" x1="4" y1="40" x2="40" y2="6" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_Edit" x1="4" y1="40" x2="40" y2="6" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
