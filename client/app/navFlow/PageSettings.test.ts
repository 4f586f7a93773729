import { ButtonSettings } from './ButtonSettings';
import { PageSettings } from './PageSettings';

test('functions in the settings are called at every read, and a text id wins over a plain text', () => {
  let count = 0;
  const settings = new PageSettings({
    topBar: { centerText: () => `${++count}`, showBackIcon: () => count > 1 },
    headerTextId: 'Go home',
    headerText: 'Plain',
    subHeaderText: 'Plain too',
    button1: new ButtonSettings({ text: 'A', hide: true }),
  });
  expect([settings.getTopBarCenterText(), settings.getIfToShowBackIcon()]).toEqual(['1', false]);
  expect([settings.getTopBarCenterText(), settings.getIfToShowBackIcon()]).toEqual(['2', true]);
  expect([settings.getHeaderText(), settings.getSubHeaderText()]).toEqual(['Go home', 'Plain too']);
  expect(settings.getButton1()).toBeUndefined();
});

test("one handler serves the left icon: the page's own before the top bar's", () => {
  const [back, exit, flag] = [jest.fn(), jest.fn(), jest.fn()];
  const inBar = { onPressBackIcon: back, onPressFlagIcon: flag };
  expect(new PageSettings({ topBar: inBar }).getOnPressBackOrExitIcon()).toBe(back);
  const settings = new PageSettings({ topBar: inBar, onPressExitIcon: exit });
  expect([settings.getOnPressBackOrExitIcon(), settings.getOnPressFlagIcon()]).toEqual([exit, flag]);
  expect(new PageSettings({}).getIfTopBarIsIncluded()).toBe(false);
});
