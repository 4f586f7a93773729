import { fireEvent, render, screen } from '@testing-library/react-native';
import { Div } from '@/components/generic/Div';
import { DropupBox } from '@/components/generic/overlay/DropupBox';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { ErrorWrapper } from './ErrorWrapper';

// Stub: the loader would run as long as the home page is open
jest.mock('@/state/signs/ahead/luAssetLoader_homePage');

function Broken(): never {
  throw new Error('This sheet can not be drawn');
}

test.each(['HomePage', 'ProfilePage'])('a broken sheet on %s still offers the way home', (page) => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  globalThis.report = async () => {};
  Object.assign(gState, {
    activePage: page,
    activePageSettings: new PageSettings({}),
    dropupContent: <Broken />,
  });
  render(
    <ErrorWrapper page={page}>
      <Div text="The page" />
      <DropupBox />
    </ErrorWrapper>,
  );
  expect(screen.queryByText('The page')).toBeNull();
  fireEvent.press(screen.getByText('Go home'));
  screen.getByText('The page');
  expect([gState.activePage, gState.dropupContent]).toEqual(['HomePage', null]);
});
