// Written by `npm run make:pictures`.
export default `<svg width="100%" height="100%" preserveAspectRatio="none" viewBox="0 0 34 32" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M3 14C3 6 9 2 17 2C25 2 31 6 31 14L31 20C31 26 25 30 17 30C9 30 3 26 3 20Z" fill="#FFFFFF" stroke="#1F2B3A" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M13.4 29L13.4 21.6M22 29L22 21.6" stroke="#1F2B3A" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
