// Written by `npm run make:pictures`.
export default `<svg width="87" height="68" viewBox="0 0 87 68" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48554" maskUnits="userSpaceOnUse" x="0" y="0" width="87" height="68" fill="black">
<rect fill="white" width="87" height="68"/>
<path d="M38.11 8.49C40.55 4.67 46.14 4.67 48.58 8.49L61.04 28C63.67 32.13 60.71 37.55 55.81 37.55L30.88 37.55C25.98 37.55 23.02 32.13 25.66 28L38.11 8.49Z"/>
</mask>
<path d="M38.11 8.49C40.55 4.67 46.14 4.67 48.58 8.49L61.04 28C63.67 32.13 60.71 37.55 55.81 37.55L30.88 37.55C25.98 37.55 23.02 32.13 25.66 28L38.11 8.49Z" fill="url(#paint0_linear_4712_48554)"/>
<path d="M38.11 8.49C40.55 4.67 46.14 4.67 48.58 8.49L61.04 28C63.67 32.13 60.71 37.55 55.81 37.55L30.88 37.55C25.98 37.55 23.02 32.13 25.66 28L38.11 8.49Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48554)"/>
<mask id="path-2-outside-2_4712_48554" maskUnits="userSpaceOnUse" x="0" y="0" width="87" height="68" fill="black">
<rect fill="white" width="87" height="68"/>
<path d="M21.62 25.13C31.9 25.13 40.24 33.47 40.24 43.75C40.24 54.04 31.9 62.38 21.62 62.38C11.34 62.38 3 54.04 3 43.75C3 33.47 11.34 25.13 21.62 25.13Z"/>
</mask>
<path d="M21.62 25.13C31.9 25.13 40.24 33.47 40.24 43.75C40.24 54.04 31.9 62.38 21.62 62.38C11.34 62.38 3 54.04 3 43.75C3 33.47 11.34 25.13 21.62 25.13Z" fill="url(#paint1_linear_4712_48554)"/>
<path d="M21.62 25.13C31.9 25.13 40.24 33.47 40.24 43.75C40.24 54.04 31.9 62.38 21.62 62.38C11.34 62.38 3 54.04 3 43.75C3 33.47 11.34 25.13 21.62 25.13Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-outside-2_4712_48554)"/>
<mask id="path-3-outside-3_4712_48554" maskUnits="userSpaceOnUse" x="0" y="0" width="87" height="68" fill="black">
<rect fill="white" width="87" height="68"/>
<path d="M51.16 31.21C51.63 27.81 54.78 25.44 58.16 25.92L78.65 28.81C82.05 29.28 84.42 32.43 83.94 35.81L81.05 56.3C80.58 59.7 77.43 62.06 74.05 61.59L53.56 58.7C50.16 58.23 47.79 55.08 48.27 51.7L51.16 31.21Z"/>
</mask>
<path d="M51.16 31.21C51.63 27.81 54.78 25.44 58.16 25.92L78.65 28.81C82.05 29.28 84.42 32.43 83.94 35.81L81.05 56.3C80.58 59.7 77.43 62.06 74.05 61.59L53.56 58.7C50.16 58.23 47.79 55.08 48.27 51.7L51.16 31.21Z" fill="url(#paint2_linear_4712_48554)"/>
<path d="M51.16 31.21C51.63 27.81 54.78 25.44 58.16 25.92L78.65 28.81C82.05 29.28 84.42 32.43 83.94 35.81L81.05 56.3C80.58 59.7 77.43 62.06 74.05 61.59L53.56 58.7C50.16 58.23 47.79 55.08 48.27 51.7L51.16 31.21Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-3-outside-3_4712_48554)"/>
<defs>
<linearGradient id="paint0_linear_4712_48554" x1="23.7" y1="2.4" x2="60.9" y2="39.6" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48554" x1="7.1" y1="27.2" x2="36.1" y2="60.3" gradientUnits="userSpaceOnUse">
<stop stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_linear_4712_48554" x1="50.6" y1="29.3" x2="81.6" y2="60.3" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
