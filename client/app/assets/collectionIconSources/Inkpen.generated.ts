// Written by `npm run make:pictures`.
export default `<svg width="71" height="71" viewBox="0 0 71 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48530" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M17.38 40C8.3 46.05 4.51 54.38 3 68C16.62 66.49 24.95 62.7 31 53.62L17.38 40ZM16.92 54.08C17.93 55.08 17.93 56.7 16.92 57.71C16.13 58.51 14.95 58.67 14 58.21L5.12 67.09C4.79 67.42 4.24 67.42 3.91 67.09C3.58 66.76 3.58 66.21 3.91 65.88L12.79 57C12.33 56.05 12.49 54.87 13.29 54.08C14.3 53.07 15.92 53.07 16.92 54.08Z"/>
</mask>
<path d="M17.38 40C8.3 46.05 4.51 54.38 3 68C16.62 66.49 24.95 62.7 31 53.62L17.38 40ZM16.92 54.08C17.93 55.08 17.93 56.7 16.92 57.71C16.13 58.51 14.95 58.67 14 58.21L5.12 67.09C4.79 67.42 4.24 67.42 3.91 67.09C3.58 66.76 3.58 66.21 3.91 65.88L12.79 57C12.33 56.05 12.49 54.87 13.29 54.08C14.3 53.07 15.92 53.07 16.92 54.08Z" fill="url(#paint0_linear_4712_48530)"/>
<path d="M17.38 40C8.3 46.05 4.51 54.38 3 68C16.62 66.49 24.95 62.7 31 53.62L17.38 40ZM16.92 54.08C17.93 55.08 17.93 56.7 16.92 57.71C16.13 58.51 14.95 58.67 14 58.21L5.12 67.09C4.79 67.42 4.24 67.42 3.91 67.09C3.58 66.76 3.58 66.21 3.91 65.88L12.79 57C12.33 56.05 12.49 54.87 13.29 54.08C14.3 53.07 15.92 53.07 16.92 54.08Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48530)"/>
<mask id="path-2-outside-2_4712_48530" maskUnits="userSpaceOnUse" x="0" y="0" width="71" height="71" fill="black">
<rect fill="white" width="71" height="71"/>
<path d="M20.4 36.98L34.02 50.6L66.57 16.55C71.86 9.73 61.27 -0.86 54.45 4.43L20.4 36.98Z"/>
</mask>
<path d="M20.4 36.98L34.02 50.6L66.57 16.55C71.86 9.73 61.27 -0.86 54.45 4.43L20.4 36.98Z" fill="url(#paint1_linear_4712_48530)"/>
<path d="M20.4 36.98L34.02 50.6L66.57 16.55C71.86 9.73 61.27 -0.86 54.45 4.43L20.4 36.98Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48530)"/>
<defs>
<linearGradient id="paint0_linear_4712_48530" x1="0.9" y1="69.1" x2="30.8" y2="43.4" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48530" x1="26.5" y1="49.8" x2="67.2" y2="4.9" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
