import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { palette } from '@/layout/palette';
import { gState } from '@/state/core/gState';
import type { TextId } from '@/texts/table';

const headerWithIconParams = {
  box: { minHeightCW: 36, marginTopCW: 16 },
  text: { boldLevel: 3, fontSizeFS: 16, color: palette.headline },
};

function getTextId(): TextId {
  switch (gState.activePage) {
    case 'LogInPage':
      return gState.isInOnboarding || gState.isRegistering ? 'Good to see you!' : 'Good to see you again!';
    case 'AuthCodePage':
      return 'Access Code';
    case 'GiveNamePage':
      return 'What is your first name?';
    default:
      throw new Error('47a145882e');
  }
}

/** The heading above the input field of a log-in page. */
export function HeaderWithIcon(): ReactElement {
  const { box, text } = headerWithIconParams;
  return (
    <Div {...box} makeButtonWidth putContentCenter>
      <Div textId={getTextId()} {...text} role="heading" textAlignCenter />
    </Div>
  );
}
