// Written by `npm run make:pictures`.
export default `<svg width="64" height="66" viewBox="0 0 64 66" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48542" maskUnits="userSpaceOnUse" x="0" y="0" width="64" height="66" fill="black">
<rect fill="white" width="64" height="66"/>
<path d="M4.35 62.34C2.9 60.99 3.69 59.55 5.35 58.65L12.05 40.95L25.14 53.17L7.97 61.09C7.19 62.81 5.8 63.69 4.35 62.34Z"/>
</mask>
<path d="M4.35 62.34C2.9 60.99 3.69 59.55 5.35 58.65L12.05 40.95L25.14 53.17L7.97 61.09C7.19 62.81 5.8 63.69 4.35 62.34Z" fill="url(#paint0_linear_4712_48542)"/>
<path d="M4.35 62.34C2.9 60.99 3.69 59.55 5.35 58.65L12.05 40.95L25.14 53.17L7.97 61.09C7.19 62.81 5.8 63.69 4.35 62.34Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48542)"/>
<mask id="path-2-outside-2_4712_48542" maskUnits="userSpaceOnUse" x="0" y="0" width="64" height="66" fill="black">
<rect fill="white" width="64" height="66"/>
<path d="M36.14 15.13C36.7 14.52 37.64 14.49 38.24 15.06L49.16 25.23C49.76 25.79 49.79 26.74 49.24 27.34L28.88 49.17C28.32 49.77 27.37 49.81 26.77 49.24L15.85 39.06C15.25 38.51 15.21 37.56 15.78 36.95L36.14 15.13Z"/>
</mask>
<path d="M36.14 15.13C36.7 14.52 37.64 14.49 38.24 15.06L49.16 25.23C49.76 25.79 49.79 26.74 49.24 27.34L28.88 49.17C28.32 49.77 27.37 49.81 26.77 49.24L15.85 39.06C15.25 38.51 15.21 37.56 15.78 36.95L36.14 15.13Z" fill="url(#paint1_linear_4712_48542)"/>
<path d="M36.14 15.13C36.7 14.52 37.64 14.49 38.24 15.06L49.16 25.23C49.76 25.79 49.79 26.74 49.24 27.34L28.88 49.17C28.32 49.77 27.37 49.81 26.77 49.24L15.85 39.06C15.25 38.51 15.21 37.56 15.78 36.95L36.14 15.13Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48542)"/>
<mask id="path-3-outside-3_4712_48542" maskUnits="userSpaceOnUse" x="0" y="0" width="64" height="66" fill="black">
<rect fill="white" width="64" height="66"/>
<path d="M45.97 4.58C47.84 2.57 51 2.46 53.01 4.33L58.83 9.77C60.84 11.64 60.95 14.78 59.07 16.79L56.36 19.7C54.48 21.71 51.34 21.82 49.33 19.94L43.51 14.52C41.5 12.65 41.39 9.5 43.26 7.49L45.97 4.58Z"/>
</mask>
<path d="M45.97 4.58C47.84 2.57 51 2.46 53.01 4.33L58.83 9.77C60.84 11.64 60.95 14.78 59.07 16.79L56.36 19.7C54.48 21.71 51.34 21.82 49.33 19.94L43.51 14.52C41.5 12.65 41.39 9.5 43.26 7.49L45.97 4.58Z" fill="url(#paint2_linear_4712_48542)"/>
<path d="M45.97 4.58C47.84 2.57 51 2.46 53.01 4.33L58.83 9.77C60.84 11.64 60.95 14.78 59.07 16.79L56.36 19.7C54.48 21.71 51.34 21.82 49.33 19.94L43.51 14.52C41.5 12.65 41.39 9.5 43.26 7.49L45.97 4.58Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48542)"/>
<defs>
<linearGradient id="paint0_linear_4712_48542" x1="4.4" y1="62.3" x2="22.3" y2="44.4" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48542" x1="20.3" y1="34.5" x2="48.1" y2="30.5" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48542" x1="44.1" y1="8.6" x2="62.1" y2="22.5" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
