// Written by `npm run make:pictures`.
export default `<svg width="73" height="65" viewBox="0 0 73 65" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48538" maskUnits="userSpaceOnUse" x="0" y="0" width="73" height="65" fill="black">
<rect fill="white" width="73" height="65"/>
<path d="M29.34 7.26C30.23 4.14 33.49 2.34 36.6 3.23L64.84 11.33C67.95 12.22 69.76 15.48 68.87 18.59L58.06 56.24C57.17 59.36 53.91 61.17 50.8 60.28L22.56 52.18C19.45 51.29 17.64 48.03 18.53 44.91L29.34 7.26Z"/>
</mask>
<path d="M29.34 7.26C30.23 4.14 33.49 2.34 36.6 3.23L64.84 11.33C67.95 12.22 69.76 15.48 68.87 18.59L58.06 56.24C57.17 59.36 53.91 61.17 50.8 60.28L22.56 52.18C19.45 51.29 17.64 48.03 18.53 44.91L29.34 7.26Z" fill="url(#paint0_linear_4712_48538)"/>
<path d="M29.34 7.26C30.23 4.14 33.49 2.34 36.6 3.23L64.84 11.33C67.95 12.22 69.76 15.48 68.87 18.59L58.06 56.24C57.17 59.36 53.91 61.17 50.8 60.28L22.56 52.18C19.45 51.29 17.64 48.03 18.53 44.91L29.34 7.26Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48538)"/>
<mask id="path-2-outside-2_4712_48538" maskUnits="userSpaceOnUse" x="0" y="0" width="73" height="65" fill="black">
<rect fill="white" width="73" height="65"/>
<path d="M16.72 11.76C16.95 8.53 19.76 6.09 22.99 6.31L52.3 8.36C55.53 8.58 57.97 11.39 57.74 14.63L55.01 53.71C54.78 56.94 51.97 59.37 48.74 59.15L19.44 57.1C16.2 56.88 13.77 54.07 13.99 50.84L16.72 11.76Z"/>
</mask>
<path d="M16.72 11.76C16.95 8.53 19.76 6.09 22.99 6.31L52.3 8.36C55.53 8.58 57.97 11.39 57.74 14.63L55.01 53.71C54.78 56.94 51.97 59.37 48.74 59.15L19.44 57.1C16.2 56.88 13.77 54.07 13.99 50.84L16.72 11.76Z" fill="url(#paint1_linear_4712_48538)"/>
<path d="M16.72 11.76C16.95 8.53 19.76 6.09 22.99 6.31L52.3 8.36C55.53 8.58 57.97 11.39 57.74 14.63L55.01 53.71C54.78 56.94 51.97 59.37 48.74 59.15L19.44 57.1C16.2 56.88 13.77 54.07 13.99 50.84L16.72 11.76Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48538)"/>
<mask id="path-3-outside-3_4712_48538" maskUnits="userSpaceOnUse" x="0" y="0" width="73" height="65" fill="black">
<rect fill="white" width="73" height="65"/>
<path d="M3.96 18.16C3.51 14.95 5.76 11.97 8.97 11.52L38.06 7.44C41.26 6.98 44.24 9.22 44.69 12.43L50.14 51.22C50.59 54.43 48.35 57.41 45.14 57.86L16.05 61.94C12.85 62.4 9.87 60.16 9.42 56.95L3.96 18.16Z"/>
</mask>
<path d="M3.96 18.16C3.51 14.95 5.76 11.97 8.97 11.52L38.06 7.44C41.26 6.98 44.24 9.22 44.69 12.43L50.14 51.22C50.59 54.43 48.35 57.41 45.14 57.86L16.05 61.94C12.85 62.4 9.87 60.16 9.42 56.95L3.96 18.16Z" fill="url(#paint2_linear_4712_48538)"/>
<path d="M3.96 18.16C3.51 14.95 5.76 11.97 8.97 11.52L38.06 7.44C41.26 6.98 44.24 9.22 44.69 12.43L50.14 51.22C50.59 54.43 48.35 57.41 45.14 57.86L16.05 61.94C12.85 62.4 9.87 60.16 9.42 56.95L3.96 18.16Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48538)"/>
<path d="M15.3 24.9L34.89 21.96M16.28 34.69L36.85 31.75M18.24 44.48L29.99 42.52" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48538" x1="30" y1="5.3" x2="59.4" y2="60.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48538" x1="18.2" y1="5.3" x2="53.5" y2="60.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48538" x1="6.5" y1="9.2" x2="45.7" y2="60.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
