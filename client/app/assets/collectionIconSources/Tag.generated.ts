// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48559" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M32.89 3L9.97 3C5.99 3 3 5.99 3 9.97L3 32.89C3 35.87 4 37.87 5.99 39.86L31.89 65.76C34.88 68.75 38.86 68.75 41.85 65.76L65.76 41.85C68.75 38.86 68.75 34.88 65.76 31.89L39.86 5.99C37.87 4 35.87 3 32.89 3ZM24.32 17.94C24.32 21.46 21.46 24.32 17.94 24.32C14.43 24.32 11.57 21.46 11.57 17.94C11.57 14.43 14.43 11.57 17.94 11.57C21.46 11.57 24.32 14.43 24.32 17.94Z"/>
</mask>
<path d="M32.89 3L9.97 3C5.99 3 3 5.99 3 9.97L3 32.89C3 35.87 4 37.87 5.99 39.86L31.89 65.76C34.88 68.75 38.86 68.75 41.85 65.76L65.76 41.85C68.75 38.86 68.75 34.88 65.76 31.89L39.86 5.99C37.87 4 35.87 3 32.89 3ZM24.32 17.94C24.32 21.46 21.46 24.32 17.94 24.32C14.43 24.32 11.57 21.46 11.57 17.94C11.57 14.43 14.43 11.57 17.94 11.57C21.46 11.57 24.32 14.43 24.32 17.94Z" fill="url(#paint0_linear_4712_48559)"/>
<path d="M32.89 3L9.97 3C5.99 3 3 5.99 3 9.97L3 32.89C3 35.87 4 37.87 5.99 39.86L31.89 65.76C34.88 68.75 38.86 68.75 41.85 65.76L65.76 41.85C68.75 38.86 68.75 34.88 65.76 31.89L39.86 5.99C37.87 4 35.87 3 32.89 3ZM24.32 17.94C24.32 21.46 21.46 24.32 17.94 24.32C14.43 24.32 11.57 21.46 11.57 17.94C11.57 14.43 14.43 11.57 17.94 11.57C21.46 11.57 24.32 14.43 24.32 17.94Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48559)"/>
<path d="M31.89 46.83L46.83 31.89" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48559" x1="8" y1="6" x2="61.8" y2="65.8" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
