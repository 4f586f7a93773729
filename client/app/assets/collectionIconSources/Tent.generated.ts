export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48560" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M57.58 5.06C63.27 5.06 67.9 9.69 67.9 15.38C67.9 21.08 63.27 25.7 57.58 25.7C51.88 25.7 47.26 21.08 47.26 15.38C47.26 9.69 51.88 5.06 57.58 5.06Z"/>
</mask>
<path d="M57.58 5.06C63.27 5.06 67.9 9.69 67.9 15.38C67.9 21.08 63.27 25.7 57.58 25.7C51.88 25.7 47.26 21.08 47.26 15.38C47.26 9.69 51.88 5.06 57.58 5.06Z" fill="url(#paint0_linear_4712_48560)"/>
<path d="M57.58 5.06C63.27 5.06 67.9 9.69 67.9 15.38C67.9 21.08 63.27 25.7 57.58 25.7C51.88 25.7 47.26 21.08 47.26 15.38C47.26 9.69 51.88 5.06 57.58 5.06Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48560)"/>
<mask id="path-2-outside-2_4712_48560" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M20.49 5.97C19.27 4.18 17.21 3 14.87 3C11.26 3 8.32 5.78 8.08 9.3C5.24 9.88 3.1 12.38 3.1 15.38C3.1 18.8 5.88 21.57 9.29 21.57C9.37 21.57 9.44 21.57 9.52 21.56L26.63 21.26C29.53 21.26 31.89 18.9 31.89 16C31.89 13.99 30.75 12.23 29.09 11.35C28.93 8.09 26.22 5.48 22.91 5.48C22.06 5.48 21.23 5.65 20.49 5.97Z"/>
</mask>
<path d="M20.49 5.97C19.27 4.18 17.21 3 14.87 3C11.26 3 8.32 5.78 8.08 9.3C5.24 9.88 3.1 12.38 3.1 15.38C3.1 18.8 5.88 21.57 9.29 21.57C9.37 21.57 9.44 21.57 9.52 21.56L26.63 21.26C29.53 21.26 31.89 18.9 31.89 16C31.89 13.99 30.75 12.23 29.09 11.35C28.93 8.09 26.22 5.48 22.91 5.48C22.06 5.48 21.23 5.65 20.49 5.97Z" fill="url(#paint1_linear_4712_48560)"/>
<path d="M20.49 5.97C19.27 4.18 17.21 3 14.87 3C11.26 3 8.32 5.78 8.08 9.3C5.24 9.88 3.1 12.38 3.1 15.38C3.1 18.8 5.88 21.57 9.29 21.57C9.37 21.57 9.44 21.57 9.52 21.56L26.63 21.26C29.53 21.26 31.89 18.9 31.89 16C31.89 13.99 30.75 12.23 29.09 11.35C28.93 8.09 26.22 5.48 22.91 5.48C22.06 5.48 21.23 5.65 20.49 5.97Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48560)"/>
<mask id="path-3-outside-3_4712_48560" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M31.66 27.74C33.72 24.76 38.11 24.76 40.16 27.74L62.33 59.91C64.69 63.34 62.23 68 58.07 68L13.75 68C9.59 68 7.14 63.34 9.5 59.91L31.66 27.74Z"/>
</mask>
<path d="M31.66 27.74C33.72 24.76 38.11 24.76 40.16 27.74L62.33 59.91C64.69 63.34 62.23 68 58.07 68L13.75 68C9.59 68 7.14 63.34 9.5 59.91L31.66 27.74Z" fill="url(#paint2_linear_4712_48560)"/>
<path d="M31.66 27.74C33.72 24.76 38.11 24.76 40.16 27.74L62.33 59.91C64.69 63.34 62.23 68 58.07 68L13.75 68C9.59 68 7.14 63.34 9.5 59.91L31.66 27.74Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48560)"/>
<path d="M35.91 38.08L48.29 67.48L23.53 67.48L35.91 38.08Z" fill="url(#paint3_linear_4712_48560)" stroke="white" stroke-width="2.6" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_4712_48560" x1="47.3" y1="7.1" x2="65.8" y2="23.6" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48560" x1="3.9" y1="3" x2="30.8" y2="23.6" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48560" x1="14.2" y1="23.6" x2="57.6" y2="69" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint3_linear_4712_48560" x1="41.1" y1="69" x2="28.7" y2="34" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
