// Written by `npm run make:pictures`.
export default `<svg width="52" height="51" viewBox="0 0 52 51" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M30.67 6.12C28.75 3.32 25.55 1.5 21.91 1.5C16.32 1.5 11.75 5.83 11.35 11.31C6.94 12.19 3.62 16.08 3.62 20.76C3.62 26.07 7.94 30.38 13.25 30.38C13.36 30.38 13.48 30.38 13.59 30.37L40.2 29.91C44.72 29.91 48.38 26.24 48.38 21.72C48.38 18.59 46.63 15.86 44.04 14.49C43.78 9.41 39.58 5.35 34.43 5.35C33.09 5.35 31.82 5.62 30.67 6.12Z" fill="url(#paint0_linear_4712_48565)" stroke="white" stroke-width="2.4" stroke-linejoin="round"/>
<path d="M5.49 37.22L35.9 37.22C41.98 37.22 41.98 30.13 36.91 30.13" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M13.6 44.32L41.98 44.32C48.06 44.32 48.06 50.4 42.99 49.39" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48565" x1="5.5" y1="1.8" x2="44" y2="32.2" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
