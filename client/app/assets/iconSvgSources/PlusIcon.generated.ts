export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M12 1C18.08 1 23 5.92 23 12C23 18.08 18.08 23 12 23C5.92 23 1 18.08 1 12C1 5.92 5.92 1 12 1Z" fill="url(#paint0_PlusIcon)"/>
<path d="M12 7L12 17M7 12L17 12" stroke="#FFFFFF" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_PlusIcon" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
