// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M13.6 2.4L5.2 13.2C4.7 13.8 5.1 14.6 5.9 14.6L10.8 14.6L9.6 21C9.5 21.8 10.4 22.2 10.9 21.6L18.9 10.9C19.4 10.3 18.9 9.4 18.2 9.4L13.6 9.4L14.9 3.1C15 2.2 14.1 1.8 13.6 2.4Z" fill="url(#paint0_UserStats_LightningBolt)" stroke="url(#paint1_UserStats_LightningBolt)" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_UserStats_LightningBolt" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
<linearGradient id="paint1_UserStats_LightningBolt" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FF7853"/>
<stop offset="0.540638" stop-color="#FFA25D"/>
<stop offset="0.985188" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
