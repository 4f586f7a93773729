// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M6 11.4L6 16C6 18 8.6 19.4 12 19.4C15.4 19.4 18 18 18 16L18 11.4Z" fill="url(#paint0_Onb_Icon_Education)"/>
<path d="M11.39 3.89C11.78 3.71 12.22 3.71 12.61 3.89L20.58 7.74C21.64 8.25 21.64 9.75 20.58 10.26L12.61 14.11C12.22 14.29 11.78 14.29 11.39 14.11L3.42 10.26C2.36 9.75 2.36 8.25 3.42 7.74Z" fill="url(#paint1_Onb_Icon_Education)" stroke="#FFFFFF" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M20.4 10.4L20.4 16.6" stroke="#FFCC66" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M20.4 16C21.28 16 22 16.72 22 17.6C22 18.48 21.28 19.2 20.4 19.2C19.52 19.2 18.8 18.48 18.8 17.6C18.8 16.72 19.52 16 20.4 16Z" fill="#FFCC66"/>
<defs>
<linearGradient id="paint0_Onb_Icon_Education" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Onb_Icon_Education" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
