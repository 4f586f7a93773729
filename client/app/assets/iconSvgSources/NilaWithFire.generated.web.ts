// Written by `npm run make:pictures`.
export default require('./NilaWithFire.svg');
