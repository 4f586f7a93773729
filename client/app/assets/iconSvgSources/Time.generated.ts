// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M69.5 35.5C69.5 16.72 54.28 1.5 35.5 1.5C16.72 1.5 1.5 16.72 1.5 35.5C1.5 54.28 16.72 69.5 35.5 69.5C54.28 69.5 69.5 54.28 69.5 35.5ZM34.15 15C34.15 14.25 34.75 13.65 35.5 13.65C36.25 13.65 36.85 14.25 36.85 15L36.85 35.36L48.84 44.95C49.43 45.41 49.52 46.26 49.05 46.84C48.59 47.43 47.74 47.52 47.16 47.05L34.77 37.14C34.5 36.96 34.29 36.69 34.2 36.37C34.16 36.24 34.15 36.11 34.15 35.97L34.15 15Z" fill="url(#paint0_linear_50_722)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_722" x1="10" y1="8" x2="58" y2="64" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
