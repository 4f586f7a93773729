import { fireEvent, render, screen } from '@testing-library/react-native';
import { Div } from '@/components/generic/Div';
import { DropupBox } from '@/components/generic/overlay/DropupBox';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { ErrorWrapper } from './ErrorWrapper';

// It would go on for as long as the home page is shown
jest.mock('@/state/signs/ahead/luAssetLoader_homePage');

function Broken(): never {
  throw new Error('This sheet can not be drawn');
}

test.each(['HomePage', 'ProfilePage'])('who opens a broken sheet on %s gets home from there', (page) => {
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
