// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M2.24 68.76C0.78 67.29 1.65 65.82 3.41 64.94L10.69 47.83L45.21 13.3C46.68 11.84 48.14 11.84 49.62 13.3L57.7 21.38C59.16 22.86 59.16 24.32 57.7 25.79L23.17 60.31L6.06 67.59C5.18 69.35 3.71 70.22 2.24 68.76Z" fill="url(#paint0_linear_50_717)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<path d="M55.5 3.02C57.52 0.99 60.8 0.99 62.84 3.02L67.98 8.16C70.01 10.2 70.01 13.48 67.98 15.5L65.77 17.72C63.74 19.74 60.46 19.74 58.42 17.72L53.28 12.58C51.26 10.54 51.26 7.26 53.28 5.23L55.5 3.02Z" fill="url(#paint1_linear_50_717)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_717" x1="4.8" y1="67.2" x2="54.7" y2="15.3" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_50_717" x1="52.6" y1="19.4" x2="69.2" y2="4.9" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
