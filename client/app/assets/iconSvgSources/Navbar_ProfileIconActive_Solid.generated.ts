// Written by `npm run make:pictures`.
export default `<svg width="100%" height="100%" preserveAspectRatio="none" viewBox="0 0 31 35" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M1.4 33C1 24.6 7 19.8 15.5 19.8C24 19.8 30 24.6 29.6 33C29.5 34 28.9 34.4 28 34.4L3 34.4C2.1 34.4 1.5 34 1.4 33Z" fill="#4BC7E6" stroke="#FFFFFF" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M15.5 1.2C20.25 1.2 24.1 5.05 24.1 9.8C24.1 14.55 20.25 18.4 15.5 18.4C10.75 18.4 6.9 14.55 6.9 9.8C6.9 5.05 10.75 1.2 15.5 1.2Z" fill="#4BC7E6" stroke="#FFFFFF" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
