// Written by `npm run make:pictures`.
export default `<svg width="18" height="21" viewBox="0 0 18 21" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M8.1 1.4C8.7 4.6 12.2 5.8 13.1 9.4C13.7 8.6 13.9 7.6 13.7 6.5C15.7 8.4 16.6 11 16.6 13.3C16.6 17.4 13.3 19.6 9 19.6C4.7 19.6 1.4 17.4 1.4 13.3C1.4 9.7 3.5 8.2 5 5.8C6.2 4 7.2 3 8.1 1.4Z" fill="url(#paint0_UserStats_Flame_Active)" stroke="#FFFFFF" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_UserStats_Flame_Active" x1="5" y1="19" x2="12" y2="2" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
