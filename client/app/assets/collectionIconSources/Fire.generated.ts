// Written by `npm run make:pictures`.
export default `<svg width="57" height="71" viewBox="0 0 57 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_4712_48517" maskUnits="userSpaceOnUse" x="0" y="0" width="57" height="71" fill="black">
<rect fill="white" width="57" height="71"/>
<path d="M24 3C26 14 38 18 41 30C43 27 43.6 24 43 20C50 27 54 36 54 46C54 60 43 68 28.5 68C14 68 3 60 3 46C3 34 10 29 15 21C19 15 22 10 24 3Z"/>
</mask>
<path d="M24 3C26 14 38 18 41 30C43 27 43.6 24 43 20C50 27 54 36 54 46C54 60 43 68 28.5 68C14 68 3 60 3 46C3 34 10 29 15 21C19 15 22 10 24 3Z" fill="url(#paint0_linear_4712_48517)"/>
<path d="M24 3C26 14 38 18 41 30C43 27 43.6 24 43 20C50 27 54 36 54 46C54 60 43 68 28.5 68C14 68 3 60 3 46C3 34 10 29 15 21C19 15 22 10 24 3Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_4712_48517)"/>
<path d="M29 40C31 46 38 48 38 55C38 60 34 63 28.5 63C23 63 19 60 19 55C19 49 26 47 29 40Z" fill="white"/>
<defs>
<linearGradient id="paint0_linear_4712_48517" x1="8" y1="6" x2="62" y2="66" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
