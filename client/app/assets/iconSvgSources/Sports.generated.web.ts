export default require('./Sports.svg');
