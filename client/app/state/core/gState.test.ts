import { gState, initialState, ResetOnLogout, State } from './gState';

test('a record of initial values shares no list or map with another, at any depth', () => {
  const first = new State();
  first.buttonPressHistory.push('press');
  first.userSearches.found['a@example.org'] = true;
  first.assetDownloadStateObjects['SIGN-MP4-VIDEO']!.hello = {};
  const untouched = { buttonPressHistory: [], userSearches: { found: {} } };
  expect(new State()).toMatchObject(untouched);
  expect(initialState).toMatchObject(untouched);
  expect(gState.assetDownloadStateObjects['SIGN-MP4-VIDEO']).toEqual({});
});

test('the log-out keeps pages and content, and nothing of the user', () => {
  expect(Object.keys(new ResetOnLogout())).toEqual(
    expect.arrayContaining(['authToken', 'statsObject', 'userEmail']),
  );
  for (const kept of ['activePage', 'pageHistory', 'contentData', 'assetDownloadStateObjects']) {
    expect(new ResetOnLogout()).not.toHaveProperty(kept);
  }
});
