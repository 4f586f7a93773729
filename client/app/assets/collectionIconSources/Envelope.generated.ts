// Written by `npm run make:pictures`.
export default `<svg width="77" height="68" viewBox="0 0 77 68" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48515" maskUnits="userSpaceOnUse" x="0" y="0" width="77" height="68" fill="black">
<rect fill="white" width="77" height="68"/>
<path d="M12.84 7.03L71.8 21.73C74.48 22.4 74.71 25.3 72.48 26.64L39.22 42.07C36.98 43.42 33.41 42.52 32.07 40.28L9.94 11.05C8.61 8.82 10.16 6.36 12.84 7.03Z"/>
</mask>
<path d="M12.84 7.03L71.8 21.73C74.48 22.4 74.71 25.3 72.48 26.64L39.22 42.07C36.98 43.42 33.41 42.52 32.07 40.28L9.94 11.05C8.61 8.82 10.16 6.36 12.84 7.03Z" fill="url(#paint0_linear_4712_48515)"/>
<path d="M12.84 7.03L71.8 21.73C74.48 22.4 74.71 25.3 72.48 26.64L39.22 42.07C36.98 43.42 33.41 42.52 32.07 40.28L9.94 11.05C8.61 8.82 10.16 6.36 12.84 7.03Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48515)"/>
<mask id="path-2-outside-2_4712_48515" maskUnits="userSpaceOnUse" x="0" y="0" width="77" height="68" fill="black">
<rect fill="white" width="77" height="68"/>
<path d="M9.5 16.63L28.72 42.3C31.63 45.87 36.98 47.21 41.23 45.42L70.25 31.78L64.02 56.79C63.12 60.37 60.89 61.71 57.31 60.82L7.29 48.34C3.72 47.46 2.37 45.22 3.27 41.65L9.5 16.63Z"/>
</mask>
<path d="M9.5 16.63L28.72 42.3C31.63 45.87 36.98 47.21 41.23 45.42L70.25 31.78L64.02 56.79C63.12 60.37 60.89 61.71 57.31 60.82L7.29 48.34C3.72 47.46 2.37 45.22 3.27 41.65L9.5 16.63Z" fill="url(#paint1_linear_4712_48515)"/>
<path d="M9.5 16.63L28.72 42.3C31.63 45.87 36.98 47.21 41.23 45.42L70.25 31.78L64.02 56.79C63.12 60.37 60.89 61.71 57.31 60.82L7.29 48.34C3.72 47.46 2.37 45.22 3.27 41.65L9.5 16.63Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48515)"/>
<defs>
<linearGradient id="paint0_linear_4712_48515" x1="39.3" y1="10.1" x2="35.6" y2="43.2" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48515" x1="42.9" y1="21.1" x2="31.9" y2="59.8" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
