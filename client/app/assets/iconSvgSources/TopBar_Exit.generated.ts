// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M5.6 5.6L18.4 18.4M18.4 5.6L5.6 18.4" stroke="#011E2B" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
