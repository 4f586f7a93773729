// Written by `npm run make:pictures`.
export default `<svg width="111" height="50" viewBox="0 0 111 50" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M55.5 12.56C49.96 3.48 39.87 0.96 31.81 2.47C19.71 4.49 17.69 19.61 8.62 21.63C3.58 22.64 1.06 24.65 1.56 27.68C4.59 41.79 21.73 48.85 36.85 47.84C46.93 46.83 52.98 40.78 55.5 33.73C58.02 40.78 64.07 46.83 74.15 47.84C89.27 48.85 106.41 41.79 109.44 27.68C109.94 24.65 107.42 22.64 102.38 21.63C93.31 19.61 91.29 4.49 79.19 2.47C71.13 0.96 61.04 3.48 55.5 12.56Z" fill="url(#paint0_linear_50_715)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_715" x1="19.7" y1="1.5" x2="84.2" y2="49.9" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
