// Written by `npm run make:pictures`.
export default `<svg width="14" height="16" viewBox="0 0 14 16" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M3.6 7.6L3.6 4.6C3.6 2.4 5 1 7 1C9 1 10.4 2.4 10.4 4.6L10.4 7.6" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M3.4 6.8C2.07 6.8 1 7.87 1 9.2L1 13.6C1 14.93 2.07 16 3.4 16L10.6 16C11.93 16 13 14.93 13 13.6L13 9.2C13 7.87 11.93 6.8 10.6 6.8L3.4 6.8ZM8.4 11.4C8.4 12.17 7.77 12.8 7 12.8C6.23 12.8 5.6 12.17 5.6 11.4C5.6 10.63 6.23 10 7 10C7.77 10 8.4 10.63 8.4 11.4Z" fill="#FFFFFF"/>
</svg>`;
