// Written by `npm run make:pictures`.
export default `<svg width="88" height="71" viewBox="0 0 88 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48509" maskUnits="userSpaceOnUse" x="0" y="0" width="88" height="71" fill="black">
<rect fill="white" width="88" height="71"/>
<path d="M60.57 16L73 16C79.63 16 85 21.37 85 28L85 56C85 62.63 79.63 68 73 68L15 68C8.37 68 3 62.63 3 56L3 28C3 23.56 5.41 19.68 9 17.6L9 13C9 10.79 10.79 9 13 9L17 9C19.21 9 21 10.79 21 13L21 16L27.43 16L31 6C32 4 33 3 35 3L53 3C55 3 56 4 57 6L60.57 16ZM78.1 28C78.1 25.74 76.26 23.9 74 23.9C71.74 23.9 69.9 25.74 69.9 28C69.9 30.26 71.74 32.1 74 32.1C76.26 32.1 78.1 30.26 78.1 28Z"/>
</mask>
<path d="M60.57 16L73 16C79.63 16 85 21.37 85 28L85 56C85 62.63 79.63 68 73 68L15 68C8.37 68 3 62.63 3 56L3 28C3 23.56 5.41 19.68 9 17.6L9 13C9 10.79 10.79 9 13 9L17 9C19.21 9 21 10.79 21 13L21 16L27.43 16L31 6C32 4 33 3 35 3L53 3C55 3 56 4 57 6L60.57 16ZM78.1 28C78.1 25.74 76.26 23.9 74 23.9C71.74 23.9 69.9 25.74 69.9 28C69.9 30.26 71.74 32.1 74 32.1C76.26 32.1 78.1 30.26 78.1 28Z" fill="url(#paint0_linear_4712_48509)"/>
<path d="M60.57 16L73 16C79.63 16 85 21.37 85 28L85 56C85 62.63 79.63 68 73 68L15 68C8.37 68 3 62.63 3 56L3 28C3 23.56 5.41 19.68 9 17.6L9 13C9 10.79 10.79 9 13 9L17 9C19.21 9 21 10.79 21 13L21 16L27.43 16L31 6C32 4 33 3 35 3L53 3C55 3 56 4 57 6L60.57 16ZM78.1 28C78.1 25.74 76.26 23.9 74 23.9C71.74 23.9 69.9 25.74 69.9 28C69.9 30.26 71.74 32.1 74 32.1C76.26 32.1 78.1 30.26 78.1 28Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48509)"/>
<path d="M44 21.5C54.77 21.5 63.5 30.23 63.5 41C63.5 51.77 54.77 60.5 44 60.5C33.23 60.5 24.5 51.77 24.5 41C24.5 30.23 33.23 21.5 44 21.5Z" fill="white"/>
<path d="M44 52.08C41.76 50.4 32.8 44.24 32.8 38.08C32.8 34.16 35.6 31.92 38.4 31.92C41.2 31.92 42.88 33.32 44 35.28C45.12 33.32 46.8 31.92 49.6 31.92C52.4 31.92 55.2 34.16 55.2 38.08C55.2 44.24 46.24 50.4 44 52.08Z" fill="url(#paint1_linear_4712_48509)"/>
<defs>
<linearGradient id="paint0_linear_4712_48509" x1="6" y1="10" x2="80" y2="64" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48509" x1="32" y1="30" x2="56" y2="54" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
