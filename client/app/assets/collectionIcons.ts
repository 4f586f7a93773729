import type { ImageHandle } from './assetEntry';
import Alert from './collectionIconSources/Alert.generated';
import Apple from './collectionIconSources/Apple.generated';
import Bag from './collectionIconSources/Bag.generated';
import Ball from './collectionIconSources/Ball.generated';
import Basket from './collectionIconSources/Basket.generated';
import Bear from './collectionIconSources/Bear.generated';
import BlueCar from './collectionIconSources/BlueCar.generated';
import BlueHands from './collectionIconSources/BlueHands.generated';
import Box from './collectionIconSources/Box.generated';
import Camera from './collectionIconSources/Camera.generated';
import Cards from './collectionIconSources/Cards.generated';
import Chemistry from './collectionIconSources/Chemistry.generated';
import Chores from './collectionIconSources/Chores.generated';
import Cinema from './collectionIconSources/Cinema.generated';
import Croissant from './collectionIconSources/Croissant.generated';
import Doughnut from './collectionIconSources/Doughnut.generated';
import Envelope from './collectionIconSources/Envelope.generated';
import Exercise from './collectionIconSources/Exercise.generated';
import Fire from './collectionIconSources/Fire.generated';
import Fish from './collectionIconSources/Fish.generated';
import Frame from './collectionIconSources/Frame.generated';
import functionSign from './collectionIconSources/Function.generated';
import Ghost from './collectionIconSources/Ghost.generated';
import GraduationHat from './collectionIconSources/GraduationHat.generated';
import Hearts from './collectionIconSources/Hearts.generated';
import Home from './collectionIconSources/Home.generated';
import Home2 from './collectionIconSources/Home2.generated';
import Horsey from './collectionIconSources/Horsey.generated';
import HotelService from './collectionIconSources/HotelService.generated';
import HouseHill from './collectionIconSources/HouseHill.generated';
import Hug from './collectionIconSources/Hug.generated';
import Inkpen from './collectionIconSources/Inkpen.generated';
import July4 from './collectionIconSources/July4.generated';
import Leaf from './collectionIconSources/Leaf.generated';
import LongDistance from './collectionIconSources/LongDistance.generated';
import Mirror from './collectionIconSources/Mirror.generated';
import Moon from './collectionIconSources/Moon.generated';
import Moustache from './collectionIconSources/Moustache.generated';
import Movie from './collectionIconSources/Movie.generated';
import Paper from './collectionIconSources/Paper.generated';
import Party from './collectionIconSources/Party.generated';
import Pawprint from './collectionIconSources/Pawprint.generated';
import Peach from './collectionIconSources/Peach.generated';
import Pencil from './collectionIconSources/Pencil.generated';
import Pills from './collectionIconSources/Pills.generated';
import Pin from './collectionIconSources/Pin.generated';
import PinkCar from './collectionIconSources/PinkCar.generated';
import PinkHands from './collectionIconSources/PinkHands.generated';
import PinkHouse from './collectionIconSources/PinkHouse.generated';
import PinkPalette from './collectionIconSources/PinkPalette.generated';
import PinkWaving from './collectionIconSources/PinkWaving.generated';
import Pot from './collectionIconSources/Pot.generated';
import Prescription from './collectionIconSources/Prescription.generated';
import Question from './collectionIconSources/Question.generated';
import Rain from './collectionIconSources/Rain.generated';
import Shapes from './collectionIconSources/Shapes.generated';
import Snow from './collectionIconSources/Snow.generated';
import Suit from './collectionIconSources/Suit.generated';
import Suitcase from './collectionIconSources/Suitcase.generated';
import Sun from './collectionIconSources/Sun.generated';
import Tag from './collectionIconSources/Tag.generated';
import Tent from './collectionIconSources/Tent.generated';
import Toast from './collectionIconSources/Toast.generated';
import Tomato from './collectionIconSources/Tomato.generated';
import Tree from './collectionIconSources/Tree.generated';
import Vase from './collectionIconSources/Vase.generated';
import Wind from './collectionIconSources/Wind.generated';
import Work from './collectionIconSources/Work.generated';
import YellowBus from './collectionIconSources/YellowBus.generated';
import YellowCar from './collectionIconSources/YellowCar.generated';
import YellowHouse from './collectionIconSources/YellowHouse.generated';
import YellowWaving from './collectionIconSources/YellowWaving.generated';
import ActionsTopic from './iconSvgSources/Actions.generated';
import Alphabet_one_handedTopic from './iconSvgSources/Alphabet_one_handed.generated';
import ColorsTopic from './iconSvgSources/Colors.generated';
import FurnitureTopic from './iconSvgSources/Furniture.generated';
import NumbersTopic from './iconSvgSources/Numbers.generated';
import School_subjectsTopic from './iconSvgSources/School_subjects.generated';
import ShoppingTopic from './iconSvgSources/Shopping.generated';
import TimeTopic from './iconSvgSources/Time.generated';

/** A picture as the UI kit accepts it: an SVG document or an image file. */
export type PictureSource = string | ImageHandle;

/** Pictures of collections and course modules, by the icon name in their records. */
export const collectionIcons = {
  Alert,
  Alphabet: Alphabet_one_handedTopic,
  Apple,
  Bag,
  Ball,
  Basket,
  Bear,
  BlueCar,
  BlueHands,
  BluePalette: ColorsTopic,
  Box,
  Butterfly: require('./unitAssets/Module_onebutterfly.webp') as ImageHandle,
  Camera,
  Cards,
  Chemistry,
  Chess: require('./unitAssets/Module_chess.webp') as ImageHandle,
  Chores,
  Cinema,
  Clip: School_subjectsTopic,
  Clock: TimeTopic,
  Croissant,
  Doughnut,
  Envelope,
  Exercise,
  Fire,
  Fish,
  Frame,
  Function: functionSign,
  Furniture: FurnitureTopic,
  Ghost,
  GraduationHat,
  Hearts,
  Home,
  Home2,
  Horsey,
  HotelService,
  HouseHill,
  Hug,
  Inkpen,
  July4,
  Leaf,
  LongDistance,
  Mirror,
  Moon,
  Moustache,
  Movie,
  Numbers: NumbersTopic,
  Paper,
  Party,
  Pawprint,
  Peach,
  Pencil,
  Pills,
  Pin,
  PinkCar,
  PinkHands,
  PinkHouse,
  PinkPalette,
  PinkWaving,
  Pot,
  Prescription,
  Question,
  Rain,
  Shapes,
  Shop: ShoppingTopic,
  ShoppingCart: ShoppingTopic,
  Snow,
  Spiral: ActionsTopic,
  Suit,
  Suitcase,
  Sun,
  Tag,
  Teacup: require('./unitAssets/Module_teacup_L.webp') as ImageHandle,
  Tent,
  Toast,
  Tomato,
  Tree,
  Vase,
  Wind,
  Work,
  YellowBus,
  YellowCar,
  YellowHouse,
  YellowWaving,
} satisfies Record<string, PictureSource>;
