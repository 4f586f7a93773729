// Written by `npm run make:pictures`.
export default `<svg width="48" height="48" viewBox="0 0 48 48" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M24 1C36.7 1 47 11.3 47 24C47 36.7 36.7 47 24 47C11.3 47 1 36.7 1 24C1 11.3 11.3 1 24 1Z" fill="#E1E4E8"/>
<path d="M16.5 15.9C17.99 15.9 19.2 17.51 19.2 19.5C19.2 21.49 17.99 23.1 16.5 23.1C15.01 23.1 13.8 21.49 13.8 19.5C13.8 17.51 15.01 15.9 16.5 15.9Z" fill="#8B929B"/>
<path d="M31.5 15.9C32.99 15.9 34.2 17.51 34.2 19.5C34.2 21.49 32.99 23.1 31.5 23.1C30.01 23.1 28.8 21.49 28.8 19.5C28.8 17.51 30.01 15.9 31.5 15.9Z" fill="#8B929B"/>
<path d="M16 31.6C21 33 27 32.6 32 30.4" stroke="#8B929B" stroke-width="2.8" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
