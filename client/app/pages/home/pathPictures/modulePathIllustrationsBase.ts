import { assets } from '@/assets/assets';
import { pathPictures } from '@/assets/pathPictures.generated';
import type { PictureSource } from '@/components/generic/div/DivPicture';

/** A picture beside the path, across from an outermost tile. */
export interface PathIllustrationEntry {
  asset: PictureSource;
  /** Defaults to the picture's aspect ratio. */
  widthToHeight?: number;
  cwWidth: number;
  /** Vertical distance between the centers of tile and picture. */
  cwDown: number;
  /** Distance from the outer edge of the path. */
  cwFromEdge?: number;
  /** Whether the picture is mirrored. By default, pictures on the right are. */
  flip?: boolean;
  /** Clockwise rotation; 1 is a full turn. */
  rotation?: number;
  /** Shares of the picture covered with white, and the width of their soft edge. */
  offBottom?: number;
  offLeft?: number;
  offRight?: number;
  cwCutGradient?: number;
}

type Placement = Omit<PathIllustrationEntry, 'asset' | 'widthToHeight'>;

const place = (name: keyof typeof pathPictures, placement: Placement): PathIllustrationEntry => ({
  ...pathPictures[name],
  ...placement,
});

const FIGURE_HEIGHT_CW = 150;

/** Places a figure in the middle of the free space beside the path. */
function stand(name: keyof typeof pathPictures, placement?: Partial<Placement>): PathIllustrationEntry {
  const cwWidth = FIGURE_HEIGHT_CW * pathPictures[name].widthToHeight;
  return place(name, { cwWidth, cwDown: 0, cwFromEdge: Math.min(12, (95 - cwWidth) / 2), ...placement });
}

/** Places an object beside the path. */
function lie(name: keyof typeof pathPictures, placement?: Partial<Placement>): PathIllustrationEntry {
  return place(name, { cwWidth: 92, cwDown: 0, cwFromEdge: 2, ...placement });
}

/** The pictures of each module, from top to bottom. Each outermost tile gets the next picture. */
export const modulePathIllustrationsBase: Record<string, PathIllustrationEntry[]> = {
  Welcome_NEW: [
    place('Ottel_with_butterfly', { cwWidth: 105, cwDown: 5.425, cwFromEdge: 3, flip: true }),
    place('Module_butterflies', { cwWidth: 137.375, cwDown: -81.1125, cwFromEdge: -20 }),
  ],
  Introduction_NEW: [
    place('Ottel_with_tea', { cwWidth: 122.5, cwDown: -20.825, cwFromEdge: -7.3, flip: true }),
    place('Module_teacup', { cwWidth: 87.5, cwDown: -3.15, cwFromEdge: 15, flip: true, rotation: 0.015 }),
  ],
  Small_talk_NEW: [
    place('Ottel_small_talk_with_friend', { cwWidth: 126.875, cwDown: -26.25, cwFromEdge: 0, flip: false }),
  ],
  Languages_NEW: [place('Ottel_with_flag', { cwWidth: 131.25, cwDown: 75.5125, cwFromEdge: -28.3 })],
  Family_NEW: [stand('Ottel_with_grandma', { cwWidth: 132 }), lie('Yarn')],
  Shopping_NEW: [stand('Ottel_shoes')],
  Class_NEW: [stand('Ottel_reading')],
  Home_NEW: [stand('Ottel_monstera')],
  Introduction_2_NEW: [stand('OttelWithButterfly')],
  Family_2_NEW: [stand('Ottel_grandma_brother', { cwWidth: 136 }), lie('Hearts')],
  Food_NEW: [stand('Ottel_with_salad'), lie('Salad')],
  Weather_NEW: [stand('Ottel_with_umbrella')],
  Pets_NEW: [stand('Ottel_with_turtle'), lie('Turtle')],
  Health_NEW: [stand('Ottel_with_firstaid_kit')],
  Appearance_NEW: [stand('Ottel_braid')],
  Grocery_store_NEW: [stand('Ottel_with_groceries')],
  Family_3_NEW: [lie('Hearts')],
  Weekend_NEW: [stand('Ottel_with_iceskates')],
  Routine_NEW: [stand('Ottel_brushing_hair'), lie('Hairbrush', { rotation: 0.03 })],
  Home_2_NEW: [lie('Monstera')],
  Chores_NEW: [stand('Ottel_ironing')],
  Weather_2_NEW: [lie('Warm_clothes', { cwWidth: 78 })],
  Cafe_NEW: [stand('Ottel_with_coffee')],
  Cooking_NEW: [stand('Ottel_with_fruit'), lie('Pears')],
  Doctor_NEW: [lie('Vitamins')],
  Party_NEW: [stand('Ottel_party')],
  School_NEW: [stand('Ottel_backpack')],
  Errands_NEW: [lie('Letters')],
  Travel_NEW: [stand('Ottel_in_a_hat'), lie('Umbrella_glasses')],
  Date_NEW: [stand('Ottel_flowers')],
  Appearance_2_NEW: [lie('Shoes')],
  Work_NEW: [lie('Pencil')],
  Commute_NEW: [stand('Ottel_ticket_commute')],
  Nature_NEW: [lie('Dandilion')],
  Moving_NEW: [lie('Moving_boxes', { cwWidth: 104 })],
  Baby_routine_NEW: [stand('Ottel_baby')],
  Graduation_NEW: [stand('Ottel_graduation_hat')],
  Identities_NEW: [lie('Hearts')],
  Fourth_of_July_NEW: [stand('Ottel_with_flag')],
  Shopping2_NEW: [lie('Shoes')],
  Exercise_NEW: [stand('Ottel_yoga', { cwWidth: 112 })],
  Drivers_License_NEW: [stand('Ottel_license')],
  Up_Late_NEW: [stand('Ottel_sleep', { cwWidth: 120 })],
  Lost_Phone_NEW: [stand('Ottel_ticket_commute'), lie('Notepad', { cwWidth: 78 })],
  ASL_Class_NEW: [lie('Notebook_with_pens')],
  Wedding_NEW: [lie('Proposal_ring', { cwWidth: 78 }), lie('Wedding_bands')],
  Call_911_NEW: [stand('Ottel_with_firstaid_kit')],
  Hobbies2_NEW: [lie('Module_chess')],
  School2_NEW: [
    place('Ottel_backpack', { cwWidth: 94.5, cwDown: 65.8, cwFromEdge: -4.2 }),
    {
      asset: assets.get('School_subjects'),
      widthToHeight: 51 / 65,
      cwWidth: 91,
      cwDown: -63.9625,
      cwFromEdge: -1.1,
    },
  ],
  Restaurant_NEW: [place('Dinner', { cwWidth: 110.25, cwDown: -19.1625, cwFromEdge: 11.1 })],
  Museum_NEW: [stand('Ottel_reading')],
  Weather3_NEW: [lie('Snowflake')],
  Neighborhood_NEW: [place('Ottel_cookies', { cwWidth: 231.875, cwDown: 60.55, cwFromEdge: -72 })],
  GRWM_NEW: [lie('Hairbrush')],
  Halloween_NEW: [stand('Ottel_party')],
  Hospital_NEW: [lie('Stetascope')],
  Holidays_NEW: [],
  Job_interview_NEW: [lie('Notepad', { cwWidth: 78 })],
  Camping_NEW: [lie('Dandilion')],
  Vet_NEW: [lie('Turtle')],
  Buy_a_car_NEW: [],
  Long_Distance_NEW: [lie('Letters')],
  Lecture_NEW: [],
  Bedtime_story_NEW: [],
  DPN_NEW: [],
  Fish_Tale_NEW: [],
  Cinema_NEW: [],
  Picnic_NEW: [lie('Salad')],
  New_Years_Eve_NEW: [],
  Firefighter_NEW: [lie('Hose')],
  Sale_NEW: [],
  Science_NEW: [],
  Food_3_NEW: [],
  Kindergarten_NEW: [stand('Ottel_reading')],
  Family_Picture_NEW: [stand('Ottel_grandma_brother', { cwWidth: 136 })],
  Zoo_NEW: [lie('Module_butterflies', { cwWidth: 110 })],
};
