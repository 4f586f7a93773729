// Written by `npm run make:pictures`.
export default `<svg width="74" height="68" viewBox="0 0 74 68" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-inside-1_4712_48561" maskUnits="userSpaceOnUse" x="0" y="0" width="74" height="68" fill="white">
<path d="M9.11 12.2C7.11 4.23 16.08 2.24 22.06 3.24C28.03 2.24 37 4.23 35.01 12.2L34.01 40.1L10.1 40.1L9.11 12.2Z"/>
</mask>
<path d="M9.11 12.2C7.11 4.23 16.08 2.24 22.06 3.24C28.03 2.24 37 4.23 35.01 12.2L34.01 40.1L10.1 40.1L9.11 12.2Z" fill="url(#paint0_linear_4712_48561)"/>
<path d="M9.11 12.2C7.11 4.23 16.08 2.24 22.06 3.24C28.03 2.24 37 4.23 35.01 12.2L34.01 40.1L10.1 40.1L9.11 12.2Z" stroke="white" stroke-width="5.2" stroke-linejoin="round" mask="url(#path-1-inside-1_4712_48561)"/>
<mask id="path-2-inside-2_4712_48561" maskUnits="userSpaceOnUse" x="0" y="0" width="74" height="68" fill="white">
<path d="M33.02 12.2C31.02 4.23 39.99 2.24 45.97 3.24C51.94 2.24 60.91 4.23 58.92 12.2L57.92 40.1L34.01 40.1L33.02 12.2Z"/>
</mask>
<path d="M33.02 12.2C31.02 4.23 39.99 2.24 45.97 3.24C51.94 2.24 60.91 4.23 58.92 12.2L57.92 40.1L34.01 40.1L33.02 12.2Z" fill="url(#paint1_linear_4712_48561)"/>
<path d="M33.02 12.2C31.02 4.23 39.99 2.24 45.97 3.24C51.94 2.24 60.91 4.23 58.92 12.2L57.92 40.1L34.01 40.1L33.02 12.2Z" stroke="white" stroke-width="5.2" stroke-linejoin="round" mask="url(#path-2-inside-2_4712_48561)"/>
<mask id="path-3-outside-3_4712_48561" maskUnits="userSpaceOnUse" x="0" y="0" width="74" height="68" fill="black">
<rect fill="white" width="74" height="68"/>
<path d="M14.09 28.14C8.03 28.14 3.13 33.04 3.13 39.1L3.13 51.05C3.13 55.71 6.02 59.67 10.1 61.26L10.1 62.01C10.1 63.67 11.44 65 13.09 65L17.08 65C18.73 65 20.06 63.67 20.06 62.01L49.95 62.01C49.95 63.67 51.29 65 52.94 65L56.92 65C58.58 65 59.91 63.67 59.91 62.01L59.91 61.26C64 59.67 66.89 55.71 66.89 51.05L66.89 46.07L67.88 46.07C69.54 46.07 70.87 44.74 70.87 43.08L70.87 41.09C70.87 39.44 69.54 38.1 67.88 38.1L66.85 38.1C66.34 32.51 61.65 28.14 55.93 28.14L14.09 28.14Z"/>
</mask>
<path d="M14.09 28.14C8.03 28.14 3.13 33.04 3.13 39.1L3.13 51.05C3.13 55.71 6.02 59.67 10.1 61.26L10.1 62.01C10.1 63.67 11.44 65 13.09 65L17.08 65C18.73 65 20.06 63.67 20.06 62.01L49.95 62.01C49.95 63.67 51.29 65 52.94 65L56.92 65C58.58 65 59.91 63.67 59.91 62.01L59.91 61.26C64 59.67 66.89 55.71 66.89 51.05L66.89 46.07L67.88 46.07C69.54 46.07 70.87 44.74 70.87 43.08L70.87 41.09C70.87 39.44 69.54 38.1 67.88 38.1L66.85 38.1C66.34 32.51 61.65 28.14 55.93 28.14L14.09 28.14Z" fill="url(#paint2_linear_4712_48561)"/>
<path d="M14.09 28.14C8.03 28.14 3.13 33.04 3.13 39.1L3.13 51.05C3.13 55.71 6.02 59.67 10.1 61.26L10.1 62.01C10.1 63.67 11.44 65 13.09 65L17.08 65C18.73 65 20.06 63.67 20.06 62.01L49.95 62.01C49.95 63.67 51.29 65 52.94 65L56.92 65C58.58 65 59.91 63.67 59.91 62.01L59.91 61.26C64 59.67 66.89 55.71 66.89 51.05L66.89 46.07L67.88 46.07C69.54 46.07 70.87 44.74 70.87 43.08L70.87 41.09C70.87 39.44 69.54 38.1 67.88 38.1L66.85 38.1C66.34 32.51 61.65 28.14 55.93 28.14L14.09 28.14Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48561)"/>
<path d="M14.09 40.1L14.09 46.07C14.09 49.06 16.08 51.05 19.07 51.05" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48561" x1="10.1" y1="4.2" x2="34" y2="40.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48561" x1="34" y1="4.2" x2="57.9" y2="40.1" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48561" x1="6.1" y1="30.1" x2="63.9" y2="64" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
