// Written by `npm run make:pictures`.
export default `<svg width="65" height="38" viewBox="0 0 65 38" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M8 25C3 25 1.8 28 3.4 30C7 31.4 12 30.6 16 28Z" fill="#FFFFFF" stroke="#949494" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M15 30C15 27.79 16.79 26 19 26L20.4 26C22.61 26 24.4 27.79 24.4 30L24.4 32C24.4 34.21 22.61 36 20.4 36L19 36C16.79 36 15 34.21 15 32Z" fill="#FFFFFF" stroke="#949494" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M37 30C37 27.79 38.79 26 41 26L42.4 26C44.61 26 46.4 27.79 46.4 30L46.4 32C46.4 34.21 44.61 36 42.4 36L41 36C38.79 36 37 34.21 37 32Z" fill="#FFFFFF" stroke="#949494" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M44 27C47 22 47 16 50 12.4C53.4 8.6 61 9.4 62.6 14.4C64 19 60.6 22 57 22.4C54 27 50 31 44 31Z" fill="#FFFFFF" stroke="#949494" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M8 28.6C8 13 17 2 29.4 2C41 2 49 13 50 28.6C50 30.6 48.6 31.4 47 31.4L11 31.4C9.4 31.4 8 30.6 8 28.6Z" fill="#FFFFFF" stroke="#949494" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M56.6 13.4C57.48 13.4 58.2 14.12 58.2 15C58.2 15.88 57.48 16.6 56.6 16.6C55.72 16.6 55 15.88 55 15C55 14.12 55.72 13.4 56.6 13.4Z" fill="#949494"/>
</svg>`;
