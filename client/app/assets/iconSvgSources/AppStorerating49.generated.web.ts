export default require('./AppStorerating49.svg');
