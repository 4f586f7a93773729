// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M9.6 4.800000000000001C11.32 10.648 12.352 11.68 18.2 13.4C12.352 15.120000000000001 11.32 16.152 9.6 22C7.88 16.152 6.847999999999999 15.120000000000001 1 13.4C6.847999999999999 11.68 7.88 10.648 9.6 4.800000000000001Z" fill="url(#paint0_Onb_Icon_ForFun)"/>
<path d="M18.4 1.4000000000000004C19.32 4.5280000000000005 19.872 5.08 23 6C19.872 6.92 19.32 7.4719999999999995 18.4 10.6C17.479999999999997 7.4719999999999995 16.927999999999997 6.92 13.799999999999999 6C16.927999999999997 5.08 17.479999999999997 4.5280000000000005 18.4 1.4000000000000004Z" fill="url(#paint1_Onb_Icon_ForFun)"/>
<path d="M19 14.799999999999999C19.72 17.247999999999998 20.152 17.68 22.6 18.4C20.152 19.119999999999997 19.72 19.552 19 22C18.28 19.552 17.848 19.119999999999997 15.4 18.4C17.848 17.68 18.28 17.247999999999998 19 14.799999999999999Z" fill="url(#paint2_Onb_Icon_ForFun)"/>
<defs>
<linearGradient id="paint0_Onb_Icon_ForFun" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_Onb_Icon_ForFun" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0769231" stop-color="#FF6B9C"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint2_Onb_Icon_ForFun" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
