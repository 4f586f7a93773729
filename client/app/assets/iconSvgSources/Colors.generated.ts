// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M35.5 1.5C16 1.5 1.5 16 1.5 35C1.5 54 17 69.5 36 69.5C44 69.5 47 64 44 57C41 50 45 45 52 45L59 45C66 45 69.5 41 69.5 34C69.5 15 54 1.5 35.5 1.5ZM39 9.5C41.76 9.5 44 11.74 44 14.5C44 17.26 41.76 19.5 39 19.5C36.24 19.5 34 17.26 34 14.5C34 11.74 36.24 9.5 39 9.5ZM27 20.5C27 23.26 24.76 25.5 22 25.5C19.24 25.5 17 23.26 17 20.5C17 17.74 19.24 15.5 22 15.5C24.76 15.5 27 17.74 27 20.5ZM59.5 25C59.5 27.76 57.26 30 54.5 30C51.74 30 49.5 27.76 49.5 25C49.5 22.24 51.74 20 54.5 20C57.26 20 59.5 22.24 59.5 25ZM16.5 32C19.26 32 21.5 34.24 21.5 37C21.5 39.76 19.26 42 16.5 42C13.74 42 11.5 39.76 11.5 37C11.5 34.24 13.74 32 16.5 32Z" fill="url(#paint0_linear_50_704)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_704" x1="8" y1="6" x2="56" y2="66" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
