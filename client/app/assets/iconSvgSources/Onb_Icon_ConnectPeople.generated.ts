// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M19.9 8C19.9 6.07 18.33 4.5 16.4 4.5C14.47 4.5 12.9 6.07 12.9 8C12.9 9.93 14.47 11.5 16.4 11.5C18.33 11.5 19.9 9.93 19.9 8ZM16.4 13C12.4 13 10 15.6 10 20.6L22.8 20.6C22.8 15.6 20.4 13 16.4 13Z" fill="url(#paint0_Onb_Icon_ConnectPeople)"/>
<path d="M12.4 7C12.4 4.79 10.61 3 8.4 3C6.19 3 4.4 4.79 4.4 7C4.4 9.21 6.19 11 8.4 11C10.61 11 12.4 9.21 12.4 7ZM8.4 12.6C3.8 12.6 1.2 15.4 1.2 21L15.6 21C15.6 15.4 13 12.6 8.4 12.6Z" fill="url(#paint1_Onb_Icon_ConnectPeople)" stroke="#FFFFFF" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_Onb_Icon_ConnectPeople" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Onb_Icon_ConnectPeople" x1="2" y1="3" x2="14" y2="22" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
