// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M20 12L4.5 12M11 5.5L4.5 12L11 18.5" stroke="#011E2B" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
