// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M9 5.4L15.6 12L9 18.6" stroke="#494949" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
