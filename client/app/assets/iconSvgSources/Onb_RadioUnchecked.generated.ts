// Written by `npm run make:pictures`.
export default `<svg width="26" height="26" viewBox="0 0 26 26" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M13 1C19.63 1 25 6.37 25 13C25 19.63 19.63 25 13 25C6.37 25 1 19.63 1 13C1 6.37 6.37 1 13 1Z" fill="#FFFFFF" stroke="#D5D7DA" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
