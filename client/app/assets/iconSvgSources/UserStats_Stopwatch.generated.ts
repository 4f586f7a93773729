// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="url(#paint0_UserStats_Stopwatch)" xmlns="http://www.w3.org/2000/svg">
<path d="M10.1 1C9.49 1 9 1.49 9 2.1L9 2.3C9 2.91 9.49 3.4 10.1 3.4L11 3.4L11 4.86C6.61 5.35 3.2 9.08 3.2 13.6C3.2 18.46 7.14 22.4 12 22.4C16.86 22.4 20.8 18.46 20.8 13.6C20.8 9.08 17.39 5.35 13 4.86L13 3.4L13.9 3.4C14.51 3.4 15 2.91 15 2.3L15 2.1C15 1.49 14.51 1 13.9 1L10.1 1ZM19.09 7.71L17.69 6.31C17.3 5.92 17.3 5.28 17.69 4.89C18.08 4.5 18.72 4.5 19.11 4.89L20.51 6.29C20.9 6.68 20.9 7.32 20.51 7.71C20.12 8.1 19.48 8.1 19.09 7.71ZM18.7 13.6C18.7 17.3 15.7 20.3 12 20.3C8.3 20.3 5.3 17.3 5.3 13.6C5.3 9.9 8.3 6.9 12 6.9C15.7 6.9 18.7 9.9 18.7 13.6ZM12.78 14.22L15.78 10.42C16.13 9.99 16.05 9.36 15.62 9.02C15.19 8.67 14.56 8.75 14.22 9.18L11.22 12.98C10.87 13.41 10.95 14.04 11.38 14.38C11.81 14.73 12.44 14.65 12.78 14.22Z"/>
<defs>
<linearGradient id="paint0_UserStats_Stopwatch" x1="3" y1="2" x2="21" y2="22" gradientUnits="userSpaceOnUse">
<stop offset="0.136431" stop-color="#43BB96"/>
<stop offset="0.396784" stop-color="#A1C47E"/>
<stop offset="1" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
