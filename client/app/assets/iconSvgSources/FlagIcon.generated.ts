// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M5.4 21.4L5.4 3.6" stroke="#949494" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M5.4 4.2C9 2.2 12 5.8 15.4 4.8C17.4 4.2 18.8 3.8 19.6 4.2L17.4 9L19.6 14C16 15.6 13 12.2 9.6 13.2C7.8 13.8 6.4 14 5.4 14Z" stroke="#949494" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
