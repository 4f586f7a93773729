// Written by `npm run make:pictures`.
export default require('./AppStorerating49.svg');
