// Written by `npm run make:pictures`.
export default `<svg width="20" height="20" viewBox="0 0 20 20" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M10 0C15.52 0 20 4.48 20 10C20 15.52 15.52 20 10 20C4.48 20 0 15.52 0 10C0 4.48 4.48 0 10 0Z" fill="url(#paint0_WrongAnswerCross)"/>
<path d="M6.7 6.7L13.3 13.3M13.3 6.7L6.7 13.3" stroke="#FFFFFF" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_WrongAnswerCross" x1="2" y1="2" x2="19" y2="22" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
