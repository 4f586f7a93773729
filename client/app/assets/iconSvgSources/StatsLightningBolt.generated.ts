// Written by `npm run make:pictures`.
export default `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M13.6 2.4L5.2 13.2C4.7 13.8 5.1 14.6 5.9 14.6L10.8 14.6L9.6 21C9.5 21.8 10.4 22.2 10.9 21.6L18.9 10.9C19.4 10.3 18.9 9.4 18.2 9.4L13.6 9.4L14.9 3.1C15 2.2 14.1 1.8 13.6 2.4Z" fill="#FF7853"/>
</svg>`;
