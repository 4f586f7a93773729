// Written by `npm run make:pictures`.
export default `<svg width="25" height="25" viewBox="0 0 25 25" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M12.5 0C19.4 0 25 5.6 25 12.5C25 19.4 19.4 25 12.5 25C5.6 25 0 19.4 0 12.5C0 5.6 5.6 0 12.5 0Z" fill="url(#paint0_PlusIcon)"/>
<path d="M12.5 6.8L12.5 18.2M6.8 12.5L18.2 12.5" stroke="#FFFFFF" stroke-width="2.7" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_PlusIcon" x1="3" y1="2.5" x2="22" y2="23" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
