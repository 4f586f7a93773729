// Written by `npm run make:pictures`.
export default `<svg width="21" height="21" viewBox="0 0 21 21" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M9.51 3.81C9.91 2.99 11.09 2.99 11.49 3.81L12.95 6.76C13.11 7.08 13.42 7.31 13.78 7.36L17.04 7.84C17.94 7.97 18.3 9.08 17.65 9.72L15.29 12.02C15.03 12.27 14.91 12.64 14.97 12.99L15.53 16.24C15.68 17.14 14.74 17.83 13.93 17.4L11.01 15.87C10.69 15.7 10.31 15.7 9.99 15.87L7.07 17.4C6.26 17.83 5.32 17.14 5.47 16.24L6.03 12.99C6.09 12.64 5.97 12.27 5.71 12.02L3.35 9.72C2.7 9.08 3.06 7.97 3.96 7.84L7.22 7.36C7.58 7.31 7.89 7.08 8.05 6.76Z" fill="url(#paint0_UserStats_Star)" stroke="#FFFFFF" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_UserStats_Star" x1="2.52" y1="2.1" x2="18.48" y2="19.32" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
