// Written by `npm run make:pictures`.
export default `<svg width="100%" height="100%" viewBox="0 0 35 35" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M2.4 6.2C2.4 4.76 3.56 3.6 5 3.6L8.4 3.6C9.84 3.6 11 4.76 11 6.2L11 29C11 30.44 9.84 31.6 8.4 31.6L5 31.6C3.56 31.6 2.4 30.44 2.4 29Z" fill="#43BB96" stroke="#FFFFFF" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M12.4 10C12.4 8.56 13.56 7.4 15 7.4L17.8 7.4C19.24 7.4 20.4 8.56 20.4 10L20.4 29C20.4 30.44 19.24 31.6 17.8 31.6L15 31.6C13.56 31.6 12.4 30.44 12.4 29Z" fill="#43BB96" stroke="#FFFFFF" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M20.85 10.16C20.53 8.75 21.4 7.36 22.8 7.04L25.53 6.41C26.93 6.08 28.32 6.95 28.65 8.36L33.15 27.84C33.47 29.25 32.6 30.64 31.2 30.96L28.47 31.59C27.07 31.92 25.68 31.05 25.35 29.64L20.85 10.16Z" fill="#43BB96" stroke="#FFFFFF" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
