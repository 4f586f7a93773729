// Written by `npm run make:pictures`.
export default `<svg width="52" height="74" viewBox="0 0 52 74" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48510" maskUnits="userSpaceOnUse" x="0" y="0" width="52" height="74" fill="black">
<rect fill="white" width="52" height="74"/>
<path d="M35 27L17 27C15 27 14 28.4 14 30C14 31.6 15 33 16.5 33L16.5 41L4 62C2 67 4 71 9 71L43 71C48 71 50 67 48 62L35.5 41L35.5 33C37 33 38 31.6 38 30C38 28.4 37 27 35 27ZM30 33L30 43L34.5 51L17.5 51L22 43L22 33L30 33Z"/>
</mask>
<path d="M35 27L17 27C15 27 14 28.4 14 30C14 31.6 15 33 16.5 33L16.5 41L4 62C2 67 4 71 9 71L43 71C48 71 50 67 48 62L35.5 41L35.5 33C37 33 38 31.6 38 30C38 28.4 37 27 35 27ZM30 33L30 43L34.5 51L17.5 51L22 43L22 33L30 33Z" fill="url(#paint0_linear_4712_48510)"/>
<path d="M35 27L17 27C15 27 14 28.4 14 30C14 31.6 15 33 16.5 33L16.5 41L4 62C2 67 4 71 9 71L43 71C48 71 50 67 48 62L35.5 41L35.5 33C37 33 38 31.6 38 30C38 28.4 37 27 35 27ZM30 33L30 43L34.5 51L17.5 51L22 43L22 33L30 33Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48510)"/>
<mask id="path-2-outside-2_4712_48510" maskUnits="userSpaceOnUse" x="0" y="0" width="52" height="74" fill="black">
<rect fill="white" width="52" height="74"/>
<path d="M22 3C24.76 3 27 5.24 27 8C27 10.76 24.76 13 22 13C19.24 13 17 10.76 17 8C17 5.24 19.24 3 22 3Z"/>
</mask>
<path d="M22 3C24.76 3 27 5.24 27 8C27 10.76 24.76 13 22 13C19.24 13 17 10.76 17 8C17 5.24 19.24 3 22 3Z" fill="url(#paint1_linear_4712_48510)"/>
<path d="M22 3C24.76 3 27 5.24 27 8C27 10.76 24.76 13 22 13C19.24 13 17 10.76 17 8C17 5.24 19.24 3 22 3Z" stroke="white" stroke-width="4" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48510)"/>
<mask id="path-3-outside-3_4712_48510" maskUnits="userSpaceOnUse" x="0" y="0" width="52" height="74" fill="black">
<rect fill="white" width="52" height="74"/>
<path d="M33 14C35.21 14 37 15.79 37 18C37 20.21 35.21 22 33 22C30.79 22 29 20.21 29 18C29 15.79 30.79 14 33 14Z"/>
</mask>
<path d="M33 14C35.21 14 37 15.79 37 18C37 20.21 35.21 22 33 22C30.79 22 29 20.21 29 18C29 15.79 30.79 14 33 14Z" fill="url(#paint2_linear_4712_48510)"/>
<path d="M33 14C35.21 14 37 15.79 37 18C37 20.21 35.21 22 33 22C30.79 22 29 20.21 29 18C29 15.79 30.79 14 33 14Z" stroke="white" stroke-width="4" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48510)"/>
<mask id="path-4-outside-4_4712_48510" maskUnits="userSpaceOnUse" x="0" y="0" width="52" height="74" fill="black">
<rect fill="white" width="52" height="74"/>
<path d="M26 38.8C27.77 38.8 29.2 40.23 29.2 42C29.2 43.77 27.77 45.2 26 45.2C24.23 45.2 22.8 43.77 22.8 42C22.8 40.23 24.23 38.8 26 38.8Z"/>
</mask>
<path d="M26 38.8C27.77 38.8 29.2 40.23 29.2 42C29.2 43.77 27.77 45.2 26 45.2C24.23 45.2 22.8 43.77 22.8 42C22.8 40.23 24.23 38.8 26 38.8Z" fill="url(#paint3_linear_4712_48510)"/>
<path d="M26 38.8C27.77 38.8 29.2 40.23 29.2 42C29.2 43.77 27.77 45.2 26 45.2C24.23 45.2 22.8 43.77 22.8 42C22.8 40.23 24.23 38.8 26 38.8Z" stroke="white" stroke-width="4" stroke-linejoin="round" mask="url(#path-4-outside-4_4712_48510)"/>
<defs>
<linearGradient id="paint0_linear_4712_48510" x1="4" y1="60" x2="46" y2="50" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48510" x1="18" y1="4" x2="26" y2="12" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48510" x1="30" y1="14" x2="36" y2="22" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint3_linear_4712_48510" x1="23" y1="39" x2="29" y2="45" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
