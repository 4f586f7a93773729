// Written by `npm run make:pictures`.
export default `<svg width="65" height="65" viewBox="0 0 65 65" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M36.19 43.21C33.09 39.12 20.43 23.75 23.54 12.91C25.52 6.01 31.58 3.48 36.51 4.89C41.43 6.31 43.69 9.62 44.66 13.64C47.62 10.74 51.29 9.13 56.22 10.55C61.15 11.96 64.95 17.32 62.96 24.21C59.86 35.06 40.98 41.38 36.19 43.21Z" fill="url(#paint0_linear_50_716)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<path d="M28.77 60.48C23.92 58.43 4.74 51.26 1.93 40C0.14 32.84 4.24 27.47 9.36 26.19C14.48 24.92 18.18 26.71 21.12 29.78C22.28 25.69 24.71 22.37 29.83 21.09C34.94 19.82 41.08 22.63 42.87 29.8C45.67 41.06 32.1 56.39 28.77 60.48Z" fill="url(#paint1_linear_50_716)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_716" x1="33.5" y1="5" x2="54.9" y2="47.9" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_50_716" x1="2.2" y1="32.3" x2="33.5" y2="65.5" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
