// Written by `npm run make:pictures`.
export default require('./PracticeHome_DogPeeking.svg');
