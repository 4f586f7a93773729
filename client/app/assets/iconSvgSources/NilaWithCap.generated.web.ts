export default require('./NilaWithCap.svg');
