// Written by `npm run make:pictures`.
export default `<svg width="74" height="71" viewBox="0 0 74 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_50_708" maskUnits="userSpaceOnUse" x="0" y="0" width="74" height="71" fill="black">
<rect fill="white" width="74" height="71"/>
<path d="M5.79 52.65C2.23 50.87 2.23 45.54 4.9 41.1C7.56 36.66 9.34 34 12.89 31.34C14.67 24.23 19.99 19.79 26.21 18.91C31.54 14.47 40.42 14.47 45.74 18.91C52.85 19.79 58.17 24.23 59.95 31.34C64.39 34.89 67.94 40.22 69.72 45.54C72.38 51.76 70.61 56.2 67.05 55.31C61.73 54.42 57.29 52.65 53.73 49.1C50.18 45.54 44.86 42.88 37.75 42.88C29.76 42.88 25.32 45.54 20.88 49.1C16.44 52.65 11.11 55.31 5.79 52.65Z"/>
</mask>
<path d="M5.79 52.65C2.23 50.87 2.23 45.54 4.9 41.1C7.56 36.66 9.34 34 12.89 31.34C14.67 24.23 19.99 19.79 26.21 18.91C31.54 14.47 40.42 14.47 45.74 18.91C52.85 19.79 58.17 24.23 59.95 31.34C64.39 34.89 67.94 40.22 69.72 45.54C72.38 51.76 70.61 56.2 67.05 55.31C61.73 54.42 57.29 52.65 53.73 49.1C50.18 45.54 44.86 42.88 37.75 42.88C29.76 42.88 25.32 45.54 20.88 49.1C16.44 52.65 11.11 55.31 5.79 52.65Z" fill="url(#paint0_linear_50_708)"/>
<path d="M5.79 52.65C2.23 50.87 2.23 45.54 4.9 41.1C7.56 36.66 9.34 34 12.89 31.34C14.67 24.23 19.99 19.79 26.21 18.91C31.54 14.47 40.42 14.47 45.74 18.91C52.85 19.79 58.17 24.23 59.95 31.34C64.39 34.89 67.94 40.22 69.72 45.54C72.38 51.76 70.61 56.2 67.05 55.31C61.73 54.42 57.29 52.65 53.73 49.1C50.18 45.54 44.86 42.88 37.75 42.88C29.76 42.88 25.32 45.54 20.88 49.1C16.44 52.65 11.11 55.31 5.79 52.65Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_50_708)"/>
<path d="M27.1 19.79C27.1 27.79 28.87 34.89 32.42 41.99" stroke="white" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M45.74 19.79C46.63 27.79 45.74 34.89 43.08 41.99" stroke="white" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M12.89 32.22C16.44 36.66 19.99 41.1 23.55 46.43" stroke="white" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M59.95 32.22C57.29 36.66 54.62 41.1 51.96 46.43" stroke="white" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_708" x1="5.8" y1="34.9" x2="67.9" y2="42" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
