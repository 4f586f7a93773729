// Written by `npm run make:pictures`.
export default `<svg width="100%" height="100%" preserveAspectRatio="none" viewBox="0 0 35 35" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M15.2 3.6C16.6 2.5 18.4 2.5 19.8 3.6L31.6 13.4C32.5 14.2 33 15.2 33 16.4L33 28.4C33 31 31.2 32.6 28.8 32.6L6.2 32.6C3.8 32.6 2 31 2 28.4L2 16.4C2 15.2 2.5 14.2 3.4 13.4Z" fill="url(#paint0_Navbar_HomeIconInactive_Gradient)" stroke="#FFFFFF" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M12.8 32.6L12.8 24.4C12.8 21.4 14.8 19.6 17.5 19.6C20.2 19.6 22.2 21.4 22.2 24.4L22.2 32.6Z" fill="#FFFFFF"/>
<defs>
<linearGradient id="paint0_Navbar_HomeIconInactive_Gradient" x1="4.2" y1="3.5" x2="30.8" y2="32.2" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
