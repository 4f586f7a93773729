// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M4.6 7.4L19.4 7.4C20.8 7.4 21.6 8.2 21.6 9.6L21.6 18C21.6 19.4 20.8 20.2 19.4 20.2L4.6 20.2C3.2 20.2 2.4 19.4 2.4 18L2.4 9.6C2.4 8.2 3.2 7.4 4.6 7.4ZM8.4 7.2L8.4 5.6C8.4 4.4 9.2 3.6 10.4 3.6L13.6 3.6C14.8 3.6 15.6 4.4 15.6 5.6L15.6 7.2M2.6 12.8L9.8 12.8M14.2 12.8L21.4 12.8M10.4 11.4L13.6 11.4L13.6 14.4L10.4 14.4Z" stroke="url(#paint0_Onb_Icon_AtWork)" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_Onb_Icon_AtWork" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
