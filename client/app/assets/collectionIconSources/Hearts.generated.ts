// Written by `npm run make:pictures`.
export default `<svg width="73" height="65" viewBox="0 0 73 65" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-inside-1_4712_48523" maskUnits="userSpaceOnUse" x="0" y="0" width="73" height="65" fill="white">
<path d="M29.55 47.05C24.29 44.83 3.5 37.05 0.46 24.85C-1.48 17.09 2.96 11.27 8.5 9.89C14.05 8.51 18.07 10.45 21.25 13.78C22.51 9.35 25.14 5.74 30.69 4.36C36.23 2.97 42.88 6.03 44.82 13.79C47.86 25.99 33.16 42.61 29.55 47.05Z"/>
</mask>
<path d="M29.55 47.05C24.29 44.83 3.5 37.05 0.46 24.85C-1.48 17.09 2.96 11.27 8.5 9.89C14.05 8.51 18.07 10.45 21.25 13.78C22.51 9.35 25.14 5.74 30.69 4.36C36.23 2.97 42.88 6.03 44.82 13.79C47.86 25.99 33.16 42.61 29.55 47.05Z" fill="url(#paint0_linear_4712_48523)"/>
<path d="M29.55 47.05C24.29 44.83 3.5 37.05 0.46 24.85C-1.48 17.09 2.96 11.27 8.5 9.89C14.05 8.51 18.07 10.45 21.25 13.78C22.51 9.35 25.14 5.74 30.69 4.36C36.23 2.97 42.88 6.03 44.82 13.79C47.86 25.99 33.16 42.61 29.55 47.05Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-inside-1_4712_48523)"/>
<mask id="path-2-inside-2_4712_48523" maskUnits="userSpaceOnUse" x="0" y="0" width="73" height="65" fill="white">
<path d="M43.45 60.97C39.84 56.52 25.14 39.91 28.18 27.7C30.12 19.94 36.77 16.89 42.31 18.27C47.86 19.65 50.49 23.26 51.75 27.69C54.93 24.36 58.95 22.42 64.5 23.81C70.04 25.19 74.48 31 72.54 38.76C69.5 50.97 48.71 58.74 43.45 60.97Z"/>
</mask>
<path d="M43.45 60.97C39.84 56.52 25.14 39.91 28.18 27.7C30.12 19.94 36.77 16.89 42.31 18.27C47.86 19.65 50.49 23.26 51.75 27.69C54.93 24.36 58.95 22.42 64.5 23.81C70.04 25.19 74.48 31 72.54 38.76C69.5 50.97 48.71 58.74 43.45 60.97Z" fill="url(#paint1_linear_4712_48523)"/>
<path d="M43.45 60.97C39.84 56.52 25.14 39.91 28.18 27.7C30.12 19.94 36.77 16.89 42.31 18.27C47.86 19.65 50.49 23.26 51.75 27.69C54.93 24.36 58.95 22.42 64.5 23.81C70.04 25.19 74.48 31 72.54 38.76C69.5 50.97 48.71 58.74 43.45 60.97Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-2-inside-2_4712_48523)"/>
<defs>
<linearGradient id="paint0_linear_4712_48523" x1="4.7" y1="7.2" x2="40.5" y2="49" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_linear_4712_48523" x1="28.5" y1="21.1" x2="66.3" y2="62.9" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
