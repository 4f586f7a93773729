// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M13.97 15.25C12.84 14.05 8.27 9.55 8.9 5.98C9.3 3.7 11.16 2.69 12.78 2.98C14.41 3.26 15.24 4.25 15.69 5.5C16.54 4.48 17.66 3.84 19.28 4.12C20.91 4.41 22.3 6 21.9 8.27C21.27 11.85 15.44 14.5 13.97 15.25Z" stroke="url(#paint0_Onb_Icon_FamilyMember)" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M9.66 20.43C8.15 19.66 2.14 16.92 1.49 13.24C1.08 10.89 2.51 9.26 4.19 8.96C5.86 8.67 7.02 9.33 7.89 10.38C8.35 9.09 9.21 8.08 10.89 7.78C12.56 7.49 14.47 8.53 14.88 10.88C15.53 14.56 10.82 19.19 9.66 20.43Z" fill="#FFFFFF" stroke="url(#paint1_Onb_Icon_FamilyMember)" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_Onb_Icon_FamilyMember" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Onb_Icon_FamilyMember" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
