import type { ImageHandle } from './assetEntry';
import { drawnIcons } from './drawnIcons.generated';
import Actions from './iconSvgSources/Actions.generated';
import Alphabet_one_handed from './iconSvgSources/Alphabet_one_handed.generated';
import Colors from './iconSvgSources/Colors.generated';
import Furniture from './iconSvgSources/Furniture.generated';
import Numbers from './iconSvgSources/Numbers.generated';
import School_subjects from './iconSvgSources/School_subjects.generated';
import Shopping from './iconSvgSources/Shopping.generated';
import Time from './iconSvgSources/Time.generated';

/** A picture as the UI kit accepts it: an SVG document or an image file. */
export type PictureSource = string | ImageHandle;

/** Pictures of collections and course modules, by the icon name in their records. */
export const collectionIcons = {
  ...drawnIcons,
  Alphabet: Alphabet_one_handed,
  BluePalette: Colors,
  Butterfly: require('./unitAssets/Module_onebutterfly.webp') as ImageHandle,
  Chess: require('./unitAssets/Module_chess.webp') as ImageHandle,
  Clip: School_subjects,
  Clock: Time,
  Furniture,
  Numbers,
  Shop: Shopping,
  ShoppingCart: Shopping,
  Spiral: Actions,
  Teacup: require('./unitAssets/Module_teacup_L.webp') as ImageHandle,
} satisfies Record<string, PictureSource>;
