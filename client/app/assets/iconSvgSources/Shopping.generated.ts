// Written by `npm run make:pictures`.
export default `<svg width="84" height="71" viewBox="0 0 84 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M5.44 7.88C5.11 7.87 4.78 7.86 4.44 7.86C2.79 7.83 1.47 6.48 1.5 4.82C1.53 3.17 2.89 1.85 4.54 1.88C4.85 1.88 5.16 1.89 5.47 1.9C5.99 1.91 6.51 1.93 7.02 1.92C7.4 1.92 7.77 1.89 8.15 1.87C8.67 1.84 9.2 1.81 9.72 1.83C10.75 1.85 11.82 1.83 12.83 2.08C13.96 2.35 15.1 2.72 16.08 3.36C17.01 3.97 17.78 4.83 18.43 5.74C19 6.54 19.32 7.47 19.68 8.38C19.98 9.14 20.16 9.94 20.43 10.7C20.48 10.83 20.53 10.97 20.58 11.1L76.27 13.85C81.25 13.85 83.25 16.84 82.25 20.82L76.27 39.77C74.87 44.75 72.28 46.74 67.3 46.74L29.41 48.74C24.93 48.74 22.44 46.74 21.44 42.76L13.46 13.85L14.61 12.13C14.44 11.6 14.29 11.06 14.1 10.55C13.92 10.05 13.74 9.55 13.47 9.1C13.31 8.82 13.11 8.55 12.85 8.38C12.45 8.14 12 8 11.54 7.92C10.96 7.81 10.35 7.81 9.75 7.81C9.71 7.81 9.67 7.81 9.62 7.81C9.15 7.8 8.69 7.83 8.22 7.85C7.84 7.88 7.46 7.9 7.08 7.9C6.53 7.91 5.99 7.89 5.44 7.88Z" fill="url(#paint0_linear_50_719)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<path d="M32.4 53.22C36.81 53.22 40.38 56.79 40.38 61.2C40.38 65.61 36.81 69.17 32.4 69.17C28 69.17 24.43 65.61 24.43 61.2C24.43 56.79 28 53.22 32.4 53.22Z" fill="url(#paint1_linear_50_719)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<path d="M64.31 53.22C68.71 53.22 72.28 56.79 72.28 61.2C72.28 65.61 68.71 69.17 64.31 69.17C59.9 69.17 56.33 65.61 56.33 61.2C56.33 56.79 59.9 53.22 64.31 53.22Z" fill="url(#paint2_linear_50_719)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_719" x1="4.5" y1="5.9" x2="78.3" y2="45.7" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_50_719" x1="26.4" y1="55.7" x2="38.4" y2="67.7" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_50_719" x1="58.3" y1="55.7" x2="70.3" y2="67.7" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
