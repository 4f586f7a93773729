import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { Div } from '@/components/generic/Div';
import { DropupBox } from '@/components/generic/overlay/DropupBox';
import { FlashMessage } from '@/components/generic/overlay/FlashMessage';
import { PopupBox } from '@/components/generic/overlay/PopupBox';
import { Animations } from './Animations';
import { Boxes } from './Boxes';
import { Bubbles } from './Bubbles';
import { Buttons } from './Buttons';
import { Fields } from './Fields';
import { Mounting } from './Mounting';
import { Overlays } from './Overlays';
import { PageTemplate } from './PageTemplate';
import { Tasks } from './Tasks';
import { Texts } from './Texts';

const families: Record<string, () => ReactNode> = {
  Buttons,
  Texts,
  Boxes,
  Bubbles,
  Fields,
  Overlays,
  Animations,
  PageTemplate,
  Mounting,
  Tasks,
};

/** They bring their own frame. */
const wholePages = ['PageTemplate', 'Tasks'];

/** Every component of the kit in every state, one family at a time. */
export function Gallery({ family = 'Buttons' }: { family?: string }): ReactElement {
  const Family = families[family]!;
  return (
    <View style={{ flex: 1, overflow: 'hidden' }}>
      {wholePages.includes(family) ? (
        <Family />
      ) : (
        <Div makeScrollable flexGrow backgroundColor="#FBFBFB" paddingVerticalNum={16} alignItems="center">
          <Family />
        </Div>
      )}
      <FlashMessage />
      <PopupBox />
      <DropupBox />
    </View>
  );
}
