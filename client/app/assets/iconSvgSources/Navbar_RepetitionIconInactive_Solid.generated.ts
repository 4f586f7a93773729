// Written by `npm run make:pictures`.
export default `<svg width="100%" height="100%" viewBox="0 0 35 35" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M21.35 2.88L30.24 5.26C32.15 5.77 33.3 7.76 32.78 9.67L29.06 23.58C28.54 25.49 26.56 26.64 24.65 26.12L15.76 23.74C13.85 23.23 12.7 21.24 13.22 19.33L16.94 5.42C17.46 3.51 19.44 2.36 21.35 2.88Z" fill="#FFAC11" stroke="#FFFFFF" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M14.76 5.84L23.92 6.64C25.9 6.81 27.37 8.57 27.2 10.54L25.94 24.89C25.77 26.86 24.01 28.33 22.04 28.16L12.88 27.36C10.9 27.19 9.43 25.43 9.6 23.46L10.86 9.11C11.03 7.14 12.79 5.67 14.76 5.84Z" fill="#FFAC11" stroke="#FFFFFF" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M6.9 9.34L16.05 8.38C18.02 8.17 19.8 9.61 20 11.58L21.51 25.9C21.71 27.87 20.27 29.65 18.3 29.86L9.15 30.82C7.18 31.03 5.4 29.59 5.2 27.62L3.69 13.3C3.49 11.33 4.93 9.55 6.9 9.34Z" fill="#FFAC11" stroke="#FFFFFF" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
