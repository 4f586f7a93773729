// Written by `npm run make:pictures`.
export default `<svg width="34" height="38" viewBox="0 0 34 38" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M11 16.8L24 9.4M11 21.2L24 28.6" stroke="#4BC7E6" stroke-width="3.8" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M27.2 0.6C30.85 0.6 33.8 3.55 33.8 7.2C33.8 10.85 30.85 13.8 27.2 13.8C23.55 13.8 20.6 10.85 20.6 7.2C20.6 3.55 23.55 0.6 27.2 0.6ZM6.8 12.4C10.45 12.4 13.4 15.35 13.4 19C13.4 22.65 10.45 25.6 6.8 25.6C3.15 25.6 0.2 22.65 0.2 19C0.2 15.35 3.15 12.4 6.8 12.4ZM33.8 30.8C33.8 27.15 30.85 24.2 27.2 24.2C23.55 24.2 20.6 27.15 20.6 30.8C20.6 34.45 23.55 37.4 27.2 37.4C30.85 37.4 33.8 34.45 33.8 30.8Z" fill="url(#paint0_Share)"/>
<defs>
<linearGradient id="paint0_Share" x1="4.32" y1="3.6" x2="31.68" y2="33.120000000000005" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
