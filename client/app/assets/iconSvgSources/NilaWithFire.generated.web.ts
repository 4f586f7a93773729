export default require('./NilaWithFire.svg');
