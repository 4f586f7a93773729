// Written by `npm run make:pictures`.
export default `<svg width="67" height="73" viewBox="0 0 67 73" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M44.54 5.42L60.51 11.23C64.65 12.74 66.8 17.35 65.29 21.49L55.72 47.8C54.21 51.93 49.6 54.09 45.46 52.58L29.49 46.77C25.35 45.26 23.2 40.65 24.71 36.51L34.28 10.2C35.79 6.07 40.4 3.91 44.54 5.42Z" fill="url(#paint0_Practice_Cards)" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M27.95 10.24L44.86 12.01C49.23 12.47 52.44 16.43 51.98 20.81L48.84 50.64C48.38 55.02 44.43 58.22 40.05 57.76L23.14 55.99C18.77 55.53 15.56 51.57 16.02 47.19L19.16 17.36C19.62 12.98 23.57 9.78 27.95 10.24Z" fill="url(#paint1_Practice_Cards)" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M10.31 18.91L27.15 16.55C31.5 15.93 35.57 19 36.18 23.35L40.5 54.05C41.11 58.41 38.05 62.48 33.69 63.09L16.85 65.45C12.5 66.07 8.43 63 7.82 58.65L3.5 27.95C2.89 23.59 5.95 19.52 10.31 18.91Z" fill="url(#paint2_Practice_Cards)" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_Practice_Cards" x1="32" y1="6" x2="60" y2="54" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Practice_Cards" x1="18" y1="10" x2="50" y2="60" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_Practice_Cards" x1="6" y1="18" x2="40" y2="66" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
