// Written by `npm run make:pictures`.
export default `<svg width="93" height="86" viewBox="0 0 93 86" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M46.01 14.28C61.61 14.28 74.24 26.92 74.24 42.51C74.24 58.11 61.61 70.74 46.01 70.74C30.42 70.74 17.78 58.11 17.78 42.51C17.78 26.92 30.42 14.28 46.01 14.28Z" fill="url(#paint0_linear_4712_48533)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<path d="M18.76 42.51L73.27 42.51M46.01 15.26C34.33 24.99 34.33 60.04 46.01 69.77M46.01 15.26C57.7 24.99 57.7 60.04 46.01 69.77" stroke="white" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
<mask id="path-3-outside-1_4712_48533" maskUnits="userSpaceOnUse" x="0" y="0" width="93" height="86" fill="black">
<rect fill="white" width="93" height="86"/>
<path d="M9.02 2.6L36.28 2.6C40.17 2.6 42.12 4.55 42.12 8.44L42.12 21.1C42.12 24.99 40.17 26.94 36.28 26.94L22.65 26.94L13.89 33.75L14.86 26.94L9.02 26.94C5.13 26.94 3.18 24.99 3.18 21.1L3.18 8.44C3.18 4.55 5.13 2.6 9.02 2.6Z"/>
</mask>
<path d="M9.02 2.6L36.28 2.6C40.17 2.6 42.12 4.55 42.12 8.44L42.12 21.1C42.12 24.99 40.17 26.94 36.28 26.94L22.65 26.94L13.89 33.75L14.86 26.94L9.02 26.94C5.13 26.94 3.18 24.99 3.18 21.1L3.18 8.44C3.18 4.55 5.13 2.6 9.02 2.6Z" fill="url(#paint1_linear_4712_48533)"/>
<path d="M9.02 2.6L36.28 2.6C40.17 2.6 42.12 4.55 42.12 8.44L42.12 21.1C42.12 24.99 40.17 26.94 36.28 26.94L22.65 26.94L13.89 33.75L14.86 26.94L9.02 26.94C5.13 26.94 3.18 24.99 3.18 21.1L3.18 8.44C3.18 4.55 5.13 2.6 9.02 2.6Z" stroke="white" stroke-width="5.2" stroke-linejoin="round" mask="url(#path-3-outside-1_4712_48533)"/>
<mask id="path-4-outside-2_4712_48533" maskUnits="userSpaceOnUse" x="0" y="0" width="93" height="86" fill="black">
<rect fill="white" width="93" height="86"/>
<path d="M56.72 54.2L83.98 54.2C87.87 54.2 89.82 56.14 89.82 60.04L89.82 71.72C89.82 75.61 87.87 77.56 83.98 77.56L78.14 77.56L79.11 83.4L69.38 77.56L56.72 77.56C52.83 77.56 50.88 75.61 50.88 71.72L50.88 60.04C50.88 56.14 52.83 54.2 56.72 54.2Z"/>
</mask>
<path d="M56.72 54.2L83.98 54.2C87.87 54.2 89.82 56.14 89.82 60.04L89.82 71.72C89.82 75.61 87.87 77.56 83.98 77.56L78.14 77.56L79.11 83.4L69.38 77.56L56.72 77.56C52.83 77.56 50.88 75.61 50.88 71.72L50.88 60.04C50.88 56.14 52.83 54.2 56.72 54.2Z" fill="url(#paint2_linear_4712_48533)"/>
<path d="M56.72 54.2L83.98 54.2C87.87 54.2 89.82 56.14 89.82 60.04L89.82 71.72C89.82 75.61 87.87 77.56 83.98 77.56L78.14 77.56L79.11 83.4L69.38 77.56L56.72 77.56C52.83 77.56 50.88 75.61 50.88 71.72L50.88 60.04C50.88 56.14 52.83 54.2 56.72 54.2Z" stroke="white" stroke-width="5.2" stroke-linejoin="round" mask="url(#path-4-outside-2_4712_48533)"/>
<defs>
<linearGradient id="paint0_linear_4712_48533" x1="24.6" y1="19.1" x2="67.4" y2="65.9" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48533" x1="5.1" y1="3.6" x2="38.2" y2="30.8" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48533" x1="51.9" y1="54.2" x2="86.9" y2="81.5" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
