// Written by `npm run make:pictures`.
export default `<svg width="43" height="67" viewBox="0 0 43 67" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48544" maskUnits="userSpaceOnUse" x="0" y="0" width="43" height="67" fill="black">
<rect fill="white" width="43" height="67"/>
<path d="M37.51 19.01C37.51 10.17 30.35 3 21.5 3C12.65 3 5.49 10.17 5.49 19.01C5.49 27.25 11.7 34.03 19.7 34.93L20.6 62.05C20.8 64.65 22.2 64.65 22.4 62.05L23.3 34.93C31.3 34.03 37.51 27.25 37.51 19.01Z"/>
</mask>
<path d="M37.51 19.01C37.51 10.17 30.35 3 21.5 3C12.65 3 5.49 10.17 5.49 19.01C5.49 27.25 11.7 34.03 19.7 34.93L20.6 62.05C20.8 64.65 22.2 64.65 22.4 62.05L23.3 34.93C31.3 34.03 37.51 27.25 37.51 19.01Z" fill="url(#paint0_linear_4712_48544)"/>
<path d="M37.51 19.01C37.51 10.17 30.35 3 21.5 3C12.65 3 5.49 10.17 5.49 19.01C5.49 27.25 11.7 34.03 19.7 34.93L20.6 62.05C20.8 64.65 22.2 64.65 22.4 62.05L23.3 34.93C31.3 34.03 37.51 27.25 37.51 19.01Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48544)"/>
<path d="M12.99 18.01C12.99 14.01 16 11.01 20 10.41" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48544" x1="8" y1="4" x2="32" y2="56" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
