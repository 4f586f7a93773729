// Written by `npm run make:pictures`.
export default `<svg width="82" height="71" viewBox="0 0 82 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48527" maskUnits="userSpaceOnUse" x="0" y="0" width="82" height="71" fill="black">
<rect fill="white" width="82" height="71"/>
<path d="M34 3C31.79 3 30 4.79 30 7C30 9.21 31.79 11 34 11L37.5 11L37.5 19.16C20.19 20.77 7 34.37 7 55L75 55C75 34.37 61.81 20.77 44.5 19.16L44.5 11L48 11C50.21 11 52 9.21 52 7C52 4.79 50.21 3 48 3L34 3Z"/>
</mask>
<path d="M34 3C31.79 3 30 4.79 30 7C30 9.21 31.79 11 34 11L37.5 11L37.5 19.16C20.19 20.77 7 34.37 7 55L75 55C75 34.37 61.81 20.77 44.5 19.16L44.5 11L48 11C50.21 11 52 9.21 52 7C52 4.79 50.21 3 48 3L34 3Z" fill="url(#paint0_linear_4712_48527)"/>
<path d="M34 3C31.79 3 30 4.79 30 7C30 9.21 31.79 11 34 11L37.5 11L37.5 19.16C20.19 20.77 7 34.37 7 55L75 55C75 34.37 61.81 20.77 44.5 19.16L44.5 11L48 11C50.21 11 52 9.21 52 7C52 4.79 50.21 3 48 3L34 3Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48527)"/>
<mask id="path-2-outside-2_4712_48527" maskUnits="userSpaceOnUse" x="0" y="0" width="82" height="71" fill="black">
<rect fill="white" width="82" height="71"/>
<path d="M3 64C3 61.79 4.79 60 7 60L75 60C77.21 60 79 61.79 79 64L79 64C79 66.21 77.21 68 75 68L7 68C4.79 68 3 66.21 3 64Z"/>
</mask>
<path d="M3 64C3 61.79 4.79 60 7 60L75 60C77.21 60 79 61.79 79 64L79 64C79 66.21 77.21 68 75 68L7 68C4.79 68 3 66.21 3 64Z" fill="#FFCC66"/>
<path d="M3 64C3 61.79 4.79 60 7 60L75 60C77.21 60 79 61.79 79 64L79 64C79 66.21 77.21 68 75 68L7 68C4.79 68 3 66.21 3 64Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48527)"/>
<path d="M17 47C19 38 25 32 33 29" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48527" x1="14" y1="6" x2="68" y2="56" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
