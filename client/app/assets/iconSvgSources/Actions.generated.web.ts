export default require('./Actions.svg');
