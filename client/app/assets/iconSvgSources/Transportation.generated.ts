// Written by `npm run make:pictures`.
export default `<svg width="62" height="71" viewBox="0 0 62 71" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M14.5 1.5C7.32 1.5 1.5 7.32 1.5 14.5L1.5 46.5C1.5 51.31 4.11 55.51 8 57.76L8 64.5C8 67.26 10.24 69.5 13 69.5L15 69.5C17.76 69.5 20 67.26 20 64.5L20 59.5L42 59.5L42 64.5C42 67.26 44.24 69.5 47 69.5L49 69.5C51.76 69.5 54 67.26 54 64.5L54 57.76C57.89 55.51 60.5 51.31 60.5 46.5L60.5 14.5C60.5 7.32 54.68 1.5 47.5 1.5L14.5 1.5ZM15 12L47 12C50.31 12 53 14.69 53 18L53 26C53 29.31 50.31 32 47 32L15 32C11.69 32 9 29.31 9 26L9 18C9 14.69 11.69 12 15 12ZM14 42.8C15.77 42.8 17.2 44.23 17.2 46C17.2 47.77 15.77 49.2 14 49.2C12.23 49.2 10.8 47.77 10.8 46C10.8 44.23 12.23 42.8 14 42.8ZM51.2 46C51.2 47.77 49.77 49.2 48 49.2C46.23 49.2 44.8 47.77 44.8 46C44.8 44.23 46.23 42.8 48 42.8C49.77 42.8 51.2 44.23 51.2 46Z" fill="url(#paint0_linear_50_723)" stroke="white" stroke-width="3" stroke-linejoin="round"/>
<defs>
<linearGradient id="paint0_linear_50_723" x1="2" y1="34" x2="60" y2="38" gradientUnits="userSpaceOnUse">
<stop offset="0.0817308" stop-color="#FFAC11"/>
<stop offset="0.913462" stop-color="#FFCC66"/>
</linearGradient>
</defs>
</svg>`;
