export default require('./PracticeHome_DogPeeking.svg');
