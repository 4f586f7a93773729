// Written by `npm run make:pictures`.
export default require('./NilaWithCap.svg');
