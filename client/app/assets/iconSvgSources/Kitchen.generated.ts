// Written by `npm run make:pictures`.
export default `<svg width="53" height="71" viewBox="0 0 53 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M7.06 1.6L45.94 1.6C49.93 1.6 51.92 4.09 51.42 8.08L44.94 60.92C43.95 66.91 40.96 69.4 35.97 69.4L17.03 69.4C12.04 69.4 9.05 66.91 8.06 60.92L1.58 8.08C1.08 4.09 3.07 1.6 7.06 1.6ZM9.05 14.06L10.05 23.04L42.95 23.04L43.95 14.06L9.05 14.06ZM33.79 51.82C33.71 52.48 34.19 53.07 34.84 53.14C35.5 53.22 36.09 52.74 36.16 52.08L38.15 34.13C38.23 33.48 37.76 32.89 37.1 32.82C36.44 32.74 35.85 33.22 35.78 33.87L33.79 51.82Z" fill="url(#paint0_linear_50_711)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_711" x1="6.1" y1="4.1" x2="43.9" y2="65.9" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
