// Written by `npm run make:pictures`.
import iconAlert from './collectionIconSources/Alert.generated';
import iconApple from './collectionIconSources/Apple.generated';
import iconBag from './collectionIconSources/Bag.generated';
import iconBall from './collectionIconSources/Ball.generated';
import iconBasket from './collectionIconSources/Basket.generated';
import iconBear from './collectionIconSources/Bear.generated';
import iconBlueCar from './collectionIconSources/BlueCar.generated';
import iconBlueHands from './collectionIconSources/BlueHands.generated';
import iconBox from './collectionIconSources/Box.generated';
import iconCamera from './collectionIconSources/Camera.generated';
import iconCards from './collectionIconSources/Cards.generated';
import iconChemistry from './collectionIconSources/Chemistry.generated';
import iconChores from './collectionIconSources/Chores.generated';
import iconCinema from './collectionIconSources/Cinema.generated';
import iconCroissant from './collectionIconSources/Croissant.generated';
import iconDoughnut from './collectionIconSources/Doughnut.generated';
import iconEnvelope from './collectionIconSources/Envelope.generated';
import iconExercise from './collectionIconSources/Exercise.generated';
import iconFire from './collectionIconSources/Fire.generated';
import iconFish from './collectionIconSources/Fish.generated';
import iconFrame from './collectionIconSources/Frame.generated';
import iconFunction from './collectionIconSources/Function.generated';
import iconGhost from './collectionIconSources/Ghost.generated';
import iconGraduationHat from './collectionIconSources/GraduationHat.generated';
import iconHearts from './collectionIconSources/Hearts.generated';
import iconHome from './collectionIconSources/Home.generated';
import iconHome2 from './collectionIconSources/Home2.generated';
import iconHorsey from './collectionIconSources/Horsey.generated';
import iconHotelService from './collectionIconSources/HotelService.generated';
import iconHouseHill from './collectionIconSources/HouseHill.generated';
import iconHug from './collectionIconSources/Hug.generated';
import iconInkpen from './collectionIconSources/Inkpen.generated';
import iconJuly4 from './collectionIconSources/July4.generated';
import iconLeaf from './collectionIconSources/Leaf.generated';
import iconLongDistance from './collectionIconSources/LongDistance.generated';
import iconMirror from './collectionIconSources/Mirror.generated';
import iconMoon from './collectionIconSources/Moon.generated';
import iconMoustache from './collectionIconSources/Moustache.generated';
import iconMovie from './collectionIconSources/Movie.generated';
import iconPaper from './collectionIconSources/Paper.generated';
import iconParty from './collectionIconSources/Party.generated';
import iconPawprint from './collectionIconSources/Pawprint.generated';
import iconPeach from './collectionIconSources/Peach.generated';
import iconPencil from './collectionIconSources/Pencil.generated';
import iconPills from './collectionIconSources/Pills.generated';
import iconPin from './collectionIconSources/Pin.generated';
import iconPinkCar from './collectionIconSources/PinkCar.generated';
import iconPinkHands from './collectionIconSources/PinkHands.generated';
import iconPinkHouse from './collectionIconSources/PinkHouse.generated';
import iconPinkPalette from './collectionIconSources/PinkPalette.generated';
import iconPinkWaving from './collectionIconSources/PinkWaving.generated';
import iconPot from './collectionIconSources/Pot.generated';
import iconPrescription from './collectionIconSources/Prescription.generated';
import iconQuestion from './collectionIconSources/Question.generated';
import iconRain from './collectionIconSources/Rain.generated';
import iconShapes from './collectionIconSources/Shapes.generated';
import iconSnow from './collectionIconSources/Snow.generated';
import iconSuit from './collectionIconSources/Suit.generated';
import iconSuitcase from './collectionIconSources/Suitcase.generated';
import iconSun from './collectionIconSources/Sun.generated';
import iconTag from './collectionIconSources/Tag.generated';
import iconTent from './collectionIconSources/Tent.generated';
import iconToast from './collectionIconSources/Toast.generated';
import iconTomato from './collectionIconSources/Tomato.generated';
import iconTree from './collectionIconSources/Tree.generated';
import iconVase from './collectionIconSources/Vase.generated';
import iconWind from './collectionIconSources/Wind.generated';
import iconWork from './collectionIconSources/Work.generated';
import iconYellowBus from './collectionIconSources/YellowBus.generated';
import iconYellowCar from './collectionIconSources/YellowCar.generated';
import iconYellowHouse from './collectionIconSources/YellowHouse.generated';
import iconYellowWaving from './collectionIconSources/YellowWaving.generated';

export const drawnIcons = {
  Alert: iconAlert,
  Apple: iconApple,
  Bag: iconBag,
  Ball: iconBall,
  Basket: iconBasket,
  Bear: iconBear,
  BlueCar: iconBlueCar,
  BlueHands: iconBlueHands,
  Box: iconBox,
  Camera: iconCamera,
  Cards: iconCards,
  Chemistry: iconChemistry,
  Chores: iconChores,
  Cinema: iconCinema,
  Croissant: iconCroissant,
  Doughnut: iconDoughnut,
  Envelope: iconEnvelope,
  Exercise: iconExercise,
  Fire: iconFire,
  Fish: iconFish,
  Frame: iconFrame,
  Function: iconFunction,
  Ghost: iconGhost,
  GraduationHat: iconGraduationHat,
  Hearts: iconHearts,
  Home: iconHome,
  Home2: iconHome2,
  Horsey: iconHorsey,
  HotelService: iconHotelService,
  HouseHill: iconHouseHill,
  Hug: iconHug,
  Inkpen: iconInkpen,
  July4: iconJuly4,
  Leaf: iconLeaf,
  LongDistance: iconLongDistance,
  Mirror: iconMirror,
  Moon: iconMoon,
  Moustache: iconMoustache,
  Movie: iconMovie,
  Paper: iconPaper,
  Party: iconParty,
  Pawprint: iconPawprint,
  Peach: iconPeach,
  Pencil: iconPencil,
  Pills: iconPills,
  Pin: iconPin,
  PinkCar: iconPinkCar,
  PinkHands: iconPinkHands,
  PinkHouse: iconPinkHouse,
  PinkPalette: iconPinkPalette,
  PinkWaving: iconPinkWaving,
  Pot: iconPot,
  Prescription: iconPrescription,
  Question: iconQuestion,
  Rain: iconRain,
  Shapes: iconShapes,
  Snow: iconSnow,
  Suit: iconSuit,
  Suitcase: iconSuitcase,
  Sun: iconSun,
  Tag: iconTag,
  Tent: iconTent,
  Toast: iconToast,
  Tomato: iconTomato,
  Tree: iconTree,
  Vase: iconVase,
  Wind: iconWind,
  Work: iconWork,
  YellowBus: iconYellowBus,
  YellowCar: iconYellowCar,
  YellowHouse: iconYellowHouse,
  YellowWaving: iconYellowWaving,
};
