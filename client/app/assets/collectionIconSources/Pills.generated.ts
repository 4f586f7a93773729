// Written by `npm run make:pictures`.
export default `<svg width="66" height="71" viewBox="0 0 66 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48543" maskUnits="userSpaceOnUse" x="0" y="0" width="66" height="71" fill="black">
<rect fill="white" width="66" height="71"/>
<path d="M27.68 8.56C31.75 3.34 39.28 2.42 44.5 6.49L44.5 6.49C49.71 10.57 50.64 18.1 46.56 23.31L24.42 51.64C20.35 56.86 12.82 57.78 7.61 53.71L7.61 53.71C2.39 49.63 1.46 42.1 5.54 36.89L27.68 8.56Z"/>
</mask>
<path d="M27.68 8.56C31.75 3.34 39.28 2.42 44.5 6.49L44.5 6.49C49.71 10.57 50.64 18.1 46.56 23.31L24.42 51.64C20.35 56.86 12.82 57.78 7.61 53.71L7.61 53.71C2.39 49.63 1.46 42.1 5.54 36.89L27.68 8.56Z" fill="url(#paint0_linear_4712_48543)"/>
<path d="M27.68 8.56C31.75 3.34 39.28 2.42 44.5 6.49L44.5 6.49C49.71 10.57 50.64 18.1 46.56 23.31L24.42 51.64C20.35 56.86 12.82 57.78 7.61 53.71L7.61 53.71C2.39 49.63 1.46 42.1 5.54 36.89L27.68 8.56Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48543)"/>
<path d="M16.56 22.71L35.54 37.49" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M50.02 41.09C57.19 41.09 63 46.9 63 54.07C63 61.24 57.19 67.05 50.02 67.05C42.85 67.05 37.04 61.24 37.04 54.07C37.04 46.9 42.85 41.09 50.02 41.09Z" fill="url(#paint1_linear_4712_48543)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<path d="M44.03 60.06L56.01 48.08" stroke="white" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48543" x1="8.1" y1="6.1" x2="62" y2="66.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48543" x1="40" y1="44.1" x2="60" y2="64.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
