// Written by `npm run make:pictures`.
export default `<svg width="48" height="48" viewBox="0 0 48 48" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M24 1C36.7 1 47 11.3 47 24C47 36.7 36.7 47 24 47C11.3 47 1 36.7 1 24C1 11.3 11.3 1 24 1Z" fill="url(#paint0_RepFaceSadColor)"/>
<path d="M16.5 15.9C17.99 15.9 19.2 17.51 19.2 19.5C19.2 21.49 17.99 23.1 16.5 23.1C15.01 23.1 13.8 21.49 13.8 19.5C13.8 17.51 15.01 15.9 16.5 15.9Z" fill="#011E2B"/>
<path d="M31.5 15.9C32.99 15.9 34.2 17.51 34.2 19.5C34.2 21.49 32.99 23.1 31.5 23.1C30.01 23.1 28.8 21.49 28.8 19.5C28.8 17.51 30.01 15.9 31.5 15.9Z" fill="#011E2B"/>
<path d="M15.6 35C19 29.4 29 29.4 32.4 35" stroke="#011E2B" stroke-width="2.8" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M37.4 6C40 10 41.6 12 41.6 14.4C41.6 17 39.8 18.6 37.4 18.6C35 18.6 33.2 17 33.2 14.4C33.2 12 34.8 10 37.4 6Z" fill="#4BC7E6"/>
<defs>
<linearGradient id="paint0_RepFaceSadColor" x1="8" y1="4" x2="40" y2="46" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
