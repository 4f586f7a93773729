// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48560" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M56.9 7C62.42 7 66.9 11.48 66.9 17C66.9 22.52 62.42 27 56.9 27C51.38 27 46.9 22.52 46.9 17C46.9 11.48 51.38 7 56.9 7Z"/>
</mask>
<path d="M56.9 7C62.42 7 66.9 11.48 66.9 17C66.9 22.52 62.42 27 56.9 27C51.38 27 46.9 22.52 46.9 17C46.9 11.48 51.38 7 56.9 7Z" fill="url(#paint0_linear_4712_48560)"/>
<path d="M56.9 7C62.42 7 66.9 11.48 66.9 17C66.9 22.52 62.42 27 56.9 27C51.38 27 46.9 22.52 46.9 17C46.9 11.48 51.38 7 56.9 7Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48560)"/>
<mask id="path-2-outside-2_4712_48560" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M20.95 7.88C19.77 6.14 17.77 5 15.5 5C12.01 5 9.16 7.69 8.92 11.11C6.17 11.67 4.1 14.09 4.1 17C4.1 20.31 6.79 23 10.1 23C10.17 23 10.24 23 10.32 22.99L26.9 22.7C29.71 22.7 32 20.41 32 17.6C32 15.65 30.9 13.95 29.29 13.09C29.13 9.93 26.51 7.4 23.3 7.4C22.47 7.4 21.67 7.57 20.95 7.88Z"/>
</mask>
<path d="M20.95 7.88C19.77 6.14 17.77 5 15.5 5C12.01 5 9.16 7.69 8.92 11.11C6.17 11.67 4.1 14.09 4.1 17C4.1 20.31 6.79 23 10.1 23C10.17 23 10.24 23 10.32 22.99L26.9 22.7C29.71 22.7 32 20.41 32 17.6C32 15.65 30.9 13.95 29.29 13.09C29.13 9.93 26.51 7.4 23.3 7.4C22.47 7.4 21.67 7.57 20.95 7.88Z" fill="url(#paint1_linear_4712_48560)"/>
<path d="M20.95 7.88C19.77 6.14 17.77 5 15.5 5C12.01 5 9.16 7.69 8.92 11.11C6.17 11.67 4.1 14.09 4.1 17C4.1 20.31 6.79 23 10.1 23C10.17 23 10.24 23 10.32 22.99L26.9 22.7C29.71 22.7 32 20.41 32 17.6C32 15.65 30.9 13.95 29.29 13.09C29.13 9.93 26.51 7.4 23.3 7.4C22.47 7.4 21.67 7.57 20.95 7.88Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48560)"/>
<mask id="path-3-outside-3_4712_48560" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M31.78 28.98C33.77 26.09 38.03 26.09 40.02 28.98L61.5 60.16C63.79 63.48 61.41 68 57.38 68L14.42 68C10.39 68 8.01 63.48 10.3 60.16L31.78 28.98Z"/>
</mask>
<path d="M31.78 28.98C33.77 26.09 38.03 26.09 40.02 28.98L61.5 60.16C63.79 63.48 61.41 68 57.38 68L14.42 68C10.39 68 8.01 63.48 10.3 60.16L31.78 28.98Z" fill="url(#paint2_linear_4712_48560)"/>
<path d="M31.78 28.98C33.77 26.09 38.03 26.09 40.02 28.98L61.5 60.16C63.79 63.48 61.41 68 57.38 68L14.42 68C10.39 68 8.01 63.48 10.3 60.16L31.78 28.98Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48560)"/>
<path d="M35.9 39L47.9 67.5L23.9 67.5L35.9 39Z" fill="url(#paint3_linear_4712_48560)" stroke="white" stroke-width="2.6" stroke-linejoin="round"/>
<path d="M35.9 3C37 3 37.9 3.9 37.9 5C37.9 6.1 37 7 35.9 7C34.8 7 33.9 6.1 33.9 5C33.9 3.9 34.8 3 35.9 3Z" fill="#4BC7E6"/>
<path d="M44.9 33C46 33 46.9 33.9 46.9 35C46.9 36.1 46 37 44.9 37C43.8 37 42.9 36.1 42.9 35C42.9 33.9 43.8 33 44.9 33Z" fill="#4BC7E6"/>
<path d="M14.9 32C16 32 16.9 32.9 16.9 34C16.9 35.1 16 36 14.9 36C13.8 36 12.9 35.1 12.9 34C12.9 32.9 13.8 32 14.9 32Z" fill="#4BC7E6"/>
<defs>
<linearGradient id="paint0_linear_4712_48560" x1="46.9" y1="9" x2="64.9" y2="25" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48560" x1="4.9" y1="5" x2="30.9" y2="25" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48560" x1="14.9" y1="25" x2="56.9" y2="69" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint3_linear_4712_48560" x1="40.9" y1="69" x2="28.9" y2="35" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
