export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M8.4 10.8L15.8 6.6M8.4 13.2L15.8 17.4" stroke="#4BC7E6" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M18 1.6C20.1 1.6 21.8 3.3 21.8 5.4C21.8 7.5 20.1 9.2 18 9.2C15.9 9.2 14.2 7.5 14.2 5.4C14.2 3.3 15.9 1.6 18 1.6ZM6 8.2C8.1 8.2 9.8 9.9 9.8 12C9.8 14.1 8.1 15.8 6 15.8C3.9 15.8 2.2 14.1 2.2 12C2.2 9.9 3.9 8.2 6 8.2ZM21.8 18.6C21.8 16.5 20.1 14.8 18 14.8C15.9 14.8 14.2 16.5 14.2 18.6C14.2 20.7 15.9 22.4 18 22.4C20.1 22.4 21.8 20.7 21.8 18.6Z" fill="url(#paint0_Share)"/>
<defs>
<linearGradient id="paint0_Share" x1="2.88" y1="2.4000000000000004" x2="21.12" y2="22.080000000000002" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="#4BC7E6"/>
<stop offset="0.587626" stop-color="#A5CAA6"/>
<stop offset="0.91277" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
