export default require('./Weights.svg');
