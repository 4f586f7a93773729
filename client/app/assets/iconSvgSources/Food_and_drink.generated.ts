// Written by `npm run make:pictures`.
export default `<svg width="63" height="71" viewBox="0 0 63 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<mask id="path-1-outside-1_50_706" maskUnits="userSpaceOnUse" x="0" y="0" width="63" height="71" fill="black">
<rect fill="white" width="63" height="71"/>
<path d="M31.5 22.85C22 15.85 3 19.85 3 42.85C3 58.85 15 67.85 31.5 67.85C48 67.85 60 58.85 60 42.85C60 19.85 41 15.85 31.5 22.85Z"/>
</mask>
<path d="M31.5 22.85C22 15.85 3 19.85 3 42.85C3 58.85 15 67.85 31.5 67.85C48 67.85 60 58.85 60 42.85C60 19.85 41 15.85 31.5 22.85Z" fill="url(#paint0_linear_50_706)"/>
<path d="M31.5 22.85C22 15.85 3 19.85 3 42.85C3 58.85 15 67.85 31.5 67.85C48 67.85 60 58.85 60 42.85C60 19.85 41 15.85 31.5 22.85Z" stroke="white" stroke-width="6" stroke-linejoin="round" mask="url(#path-1-outside-1_50_706)"/>
<mask id="path-2-outside-2_50_706" maskUnits="userSpaceOnUse" x="0" y="0" width="63" height="71" fill="black">
<rect fill="white" width="63" height="71"/>
<path d="M28.8 14.26L28.8 5.85C28.8 4.36 30.01 3.15 31.5 3.15C32.99 3.15 34.2 4.36 34.2 5.85L34.2 14.26C41.65 10.74 48.32 14.6 51 20.85C45 19.85 42 21.85 39 24.85C36 25.85 34 29.85 31.5 35.85C29 29.85 27 25.85 24 24.85C21 21.85 18 19.85 12 20.85C14.68 14.6 21.35 10.74 28.8 14.26Z"/>
</mask>
<path d="M28.8 14.26L28.8 5.85C28.8 4.36 30.01 3.15 31.5 3.15C32.99 3.15 34.2 4.36 34.2 5.85L34.2 14.26C41.65 10.74 48.32 14.6 51 20.85C45 19.85 42 21.85 39 24.85C36 25.85 34 29.85 31.5 35.85C29 29.85 27 25.85 24 24.85C21 21.85 18 19.85 12 20.85C14.68 14.6 21.35 10.74 28.8 14.26Z" fill="#43BB96"/>
<path d="M28.8 14.26L28.8 5.85C28.8 4.36 30.01 3.15 31.5 3.15C32.99 3.15 34.2 4.36 34.2 5.85L34.2 14.26C41.65 10.74 48.32 14.6 51 20.85C45 19.85 42 21.85 39 24.85C36 25.85 34 29.85 31.5 35.85C29 29.85 27 25.85 24 24.85C21 21.85 18 19.85 12 20.85C14.68 14.6 21.35 10.74 28.8 14.26Z" stroke="white" stroke-width="4.8" stroke-linejoin="round" mask="url(#path-2-outside-2_50_706)"/>
<path d="M48 35.85C51 40.85 51 47.85 47 53.85" stroke="white" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_706" x1="10" y1="19.9" x2="46" y2="69.9" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
