// Written by `npm run make:pictures`.
export default `<svg width="84" height="79" viewBox="0 0 84 79" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48550" maskUnits="userSpaceOnUse" x="0" y="0" width="84" height="79" fill="black">
<rect fill="white" width="84" height="79"/>
<path d="M40 3C37.79 3 36 4.79 36 7L36 9C36 9.46 36.08 9.91 36.22 10.32C23.17 11.8 13.75 18.37 12 28L72 28C70.25 18.37 60.83 11.8 47.78 10.32C47.92 9.91 48 9.46 48 9L48 7C48 4.79 46.21 3 44 3L40 3Z"/>
</mask>
<path d="M40 3C37.79 3 36 4.79 36 7L36 9C36 9.46 36.08 9.91 36.22 10.32C23.17 11.8 13.75 18.37 12 28L72 28C70.25 18.37 60.83 11.8 47.78 10.32C47.92 9.91 48 9.46 48 9L48 7C48 4.79 46.21 3 44 3L40 3Z" fill="url(#paint0_linear_4712_48550)"/>
<path d="M40 3C37.79 3 36 4.79 36 7L36 9C36 9.46 36.08 9.91 36.22 10.32C23.17 11.8 13.75 18.37 12 28L72 28C70.25 18.37 60.83 11.8 47.78 10.32C47.92 9.91 48 9.46 48 9L48 7C48 4.79 46.21 3 44 3L40 3Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48550)"/>
<mask id="path-2-outside-2_4712_48550" maskUnits="userSpaceOnUse" x="0" y="0" width="84" height="79" fill="black">
<rect fill="white" width="84" height="79"/>
<path d="M73 35L11 35L11 40L8.5 40C5.46 40 3 42.46 3 45.5C3 48.54 5.46 51 8.5 51L11 51L11 62C11 71 17 76 26 76L58 76C67 76 73 71 73 62L73 51L75.5 51C78.54 51 81 48.54 81 45.5C81 42.46 78.54 40 75.5 40L73 40L73 35Z"/>
</mask>
<path d="M73 35L11 35L11 40L8.5 40C5.46 40 3 42.46 3 45.5C3 48.54 5.46 51 8.5 51L11 51L11 62C11 71 17 76 26 76L58 76C67 76 73 71 73 62L73 51L75.5 51C78.54 51 81 48.54 81 45.5C81 42.46 78.54 40 75.5 40L73 40L73 35Z" fill="url(#paint1_linear_4712_48550)"/>
<path d="M73 35L11 35L11 40L8.5 40C5.46 40 3 42.46 3 45.5C3 48.54 5.46 51 8.5 51L11 51L11 62C11 71 17 76 26 76L58 76C67 76 73 71 73 62L73 51L75.5 51C78.54 51 81 48.54 81 45.5C81 42.46 78.54 40 75.5 40L73 40L73 35Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48550)"/>
<path d="M22 52L22 60C22 64 24 66 28 66" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48550" x1="16" y1="4" x2="66" y2="30" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48550" x1="12" y1="36" x2="72" y2="76" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
