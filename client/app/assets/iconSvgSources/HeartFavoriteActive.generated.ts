// Written by `npm run make:pictures`.
export default `<svg width="42" height="36" viewBox="0 0 42 36" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M21 35.1C17.2 32.25 2 21.8 2 11.35C2 4.7 6.75 0.9 11.5 0.9C16.25 0.9 19.1 3.28 21 6.6C22.9 3.28 25.75 0.9 30.5 0.9C35.25 0.9 40 4.7 40 11.35C40 21.8 24.8 32.25 21 35.1Z" fill="url(#paint0_HeartFavoriteActive)" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_HeartFavoriteActive" x1="6" y1="4" x2="32" y2="34" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
