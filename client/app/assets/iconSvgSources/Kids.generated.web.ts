export default require('./Kids.svg');
