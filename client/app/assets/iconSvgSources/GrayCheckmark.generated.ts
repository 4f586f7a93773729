// Written by `npm run make:pictures`.
export default `<svg width="16" height="12" viewBox="0 0 16 12" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M1.6 6.4L5.8 10.4L14.4 1.6" stroke="#949494" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
