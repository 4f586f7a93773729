// Written by `npm run make:pictures`.
export default `<svg width="26" height="26" viewBox="0 0 26 26" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M13 0C20.18 0 26 5.82 26 13C26 20.18 20.18 26 13 26C5.82 26 0 20.18 0 13C0 5.82 5.82 0 13 0Z" fill="#43BB96"/>
<path d="M7.6 13.4L11.6 17.2L18.6 9.6" stroke="#FFFFFF" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
