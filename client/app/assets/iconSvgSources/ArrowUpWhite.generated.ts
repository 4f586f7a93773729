// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M11.74 18.59L11.74 4.89M4.89 11.74L11.74 4.89L18.59 11.74" stroke="#FFFFFF" stroke-width="2.34783" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
