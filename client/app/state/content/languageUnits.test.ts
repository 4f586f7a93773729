import { gState } from '@/state/core/gState';
import { type Settings, settings } from '@/state/core/settings';
import type { LuRecord } from './data/contentRecords';
import { getFixtureCourse } from './fixtureCourse';
import { LanguageUnit } from './LanguageUnit';
import { getLU, getLUFromVideoId, getLUsAsArr, registerLuAlias, resetLanguageUnits } from './languageUnits';

const earlierLanguage = settings.language;

function useUnits(records: Record<string, LuRecord>): void {
  gState.contentData = { ...getFixtureCourse(), LUs: records };
  resetLanguageUnits();
}

function makeUnit(record: LuRecord): LanguageUnit {
  return new LanguageUnit({ id: 'Good night.', ...record });
}

beforeEach(() => {
  globalThis.report = jest.fn(async () => {});
});
afterEach(() => {
  settings.language = earlierLanguage;
});

describe('texts of a unit', () => {
  test('the id is the translation, and the translation in capitals the gloss', () => {
    const lu = makeUnit({});
    expect([lu.getTranslation(), lu.getGloss(), lu.getCustomGloss()]).toEqual([
      'Good night',
      'GOOD NIGHT',
      null,
    ]);
  });

  test('other languages have their own translations, and two of them no gloss', () => {
    const lu = makeUnit({ translationNorwegianNN: 'god natt', translationRussian: [], gloss: 'GOOD NIGHT' });
    settings.language = 'NorwegianNN' as Settings['language'];
    expect(lu.getTranslation()).toBe('God natt');
    settings.language = 'Russian' as Settings['language'];
    expect([lu.getTranslation(), lu.getGloss()]).toEqual(['Good night', null]);
  });

  test('a gloss can differ from video to video', () => {
    const lu = makeUnit({
      videoIds: ['A[1s]', 'B[2s]'],
      gloss: { 'A[1s]': ' NIGHT ', 'B[2s]': 'GOOD NIGHT' },
    });
    expect([lu.getGloss(), lu.getGloss('B[2s]'), lu.getGloss('C[3s]')]).toEqual([
      'NIGHT',
      'GOOD NIGHT',
      undefined,
    ]);
  });

  test('buttons are the words of the gloss', () => {
    expect(makeUnit({ gloss: 'YES, ME DEAF ?' }).getGlossButtonTexts()).toEqual(['YES,', 'ME', 'DEAF ?']);
    const derived = makeUnit({ gloss: 'YES, ME DEAF?', addGlossButtons: true });
    expect(derived.getGlossButtonTexts()).toEqual(['YES', 'ME', 'DEAF']);
  });

  test('every accepted answer is listed once', () => {
    const lu = makeUnit({ translations: ['mom', 'mother'], alsoDeemedCorrect: ['Mom', 'mum'] });
    expect(lu.getAllAnswersDeemedCorrect()).toEqual(['mom', 'mother', 'mum']);
  });
});

test.each<[string, LuRecord, isWord: boolean, isSentence: boolean]>([
  ['one word', { translation: 'House' }, true, false],
  ['two words', { translation: 'Good night' }, true, false],
  ['a spelled name', { translation: 'M-I-A' }, false, false],
  ['a long gloss', { translation: 'I want to sleep', gloss: 'ME WANT SLEEP' }, false, true],
  ['a short gloss', { translation: 'I want to', gloss: 'ME WANT' }, false, false],
  [
    'a short gloss of known signs',
    { translation: 'I want to', gloss: 'ME WANT', glossLUs: { ME: 'Me' } },
    false,
    true,
  ],
  ['a record that says so', { translation: 'I want to', isWord: true }, true, false],
])('%s makes the right kind of unit', (_name, record, isWord, isSentence) => {
  const lu = makeUnit(record);
  expect([lu.getIfWord(), lu.getIfSentence()]).toEqual([isWord, isSentence]);
});

test.each<[string, LuRecord, inDictionary: boolean, asAlternative: boolean]>([
  ['without a tag', {}, true, true],
  ['that nobody should use', { useTag: "Don't use" }, false, false],
  ['whose videos have tags of their own', { useTag: "Don't use", useTagByVideoId: {} }, true, true],
  ['that describes a classifier', { translation: 'CL: a car passes' }, false, true],
  ['without its video', { videoId: 'A[1s]', missingVideos: 'A[1s]' }, false, true],
  ['with a missing second video', { videoIds: ['A[1s]', 'B[1s]'], missingVideos: ['B[1s]'] }, true, true],
])('a sign %s: dictionary %s, wrong answer %s', (_name, record, inDictionary, asAlternative) => {
  const lu = makeUnit(record);
  expect(lu.getIfToAvoidInDictionary()).toBe(!inDictionary);
  expect(lu.getIfToAvoidAsTaskAlternative()).toBe(!asAlternative);
});

test.each([
  [{ id: '' }, '1abe43173e'],
  [{ translation: 'a', translations: ['b'] }, 'cc410f9d0d'],
  [{ videoId: 'A[1s]', videoIds: [] }, '3b6a281fb9, A[1s]'],
  [{ avoid: 7 }, 'f566022ce2, 7, Good night.'],
  [{ addGlossButtons: true }, '2d7482db33'],
])('the record %j is refused', (record, message) => {
  expect(() => makeUnit(record as unknown as LuRecord)).toThrow(message);
});

describe('finding a unit', () => {
  beforeEach(() => {
    gState.contentData = { ...getFixtureCourse(), oldLuIds: { Cofee: 'Coffee' } };
    resetLanguageUnits();
  });

  test.each([
    ['its id', 'Coffee', 'Coffee'],
    ['the id that it had before', 'Cofee', 'Coffee'],
    ['its id in an address', 'Thank%20you', 'Thank you'],
    ['an id with a full stop too many', 'Coffee.', 'Coffee'],
    ['an id with two full stops', 'Cof.fee.', undefined],
    ['a malformed address', '100%', undefined],
    ['the name of a method', 'constructor', undefined],
    ['a unit without a sign', 'Good luck!', 'Good luck!'],
  ])('by %s', (_name, id, expected) => {
    expect(getLU(id)?.getId()).toBe(expected);
  });

  test('by its video, unless only the exact id counts, and by its translation where that is wanted', () => {
    const coffee = getLU('Coffee')!;
    const videoId = coffee.getVideoId()!;
    expect([getLU(videoId), getLUFromVideoId(encodeURIComponent(videoId)), getLU(coffee)]).toEqual([
      coffee,
      coffee,
      coffee,
    ]);
    expect([getLU(videoId, true), getLU('Mia'), getLU('Mia', false, true)?.id]).toEqual([
      undefined,
      undefined,
      'M-I-A',
    ]);
  });

  test.each([
    ['', 'nbYOnY, '],
    [null, 'nbYOnY, null'],
    [0, 'Ht5u2qy, number, not array, 0'],
    [['Coffee'], 'Ht5u2qy, object, array, Coffee'],
  ])('%j is no id', (id, message) => {
    expect(() => getLU(id as string)).toThrow(message);
  });

  test('a unit with a second id is listed once', () => {
    const count = Object.keys(getFixtureCourse().LUs).length;
    registerLuAlias('Java', getLU('Coffee')!);
    expect(getLUsAsArr()).toHaveLength(count);
  });
});

test('sentences know the signs that they are made of', () => {
  useUnits({
    Me: {},
    'Me-CHI': {},
    Sleep: {},
    'I sleep': { signSequence: ['Me', null, 'Sleep'], glossLUs: { ME: 'Me', SLEEP: 'Slumber' } },
    'I dream': { signSequence: ['Me', 'Dream'] },
  });
  const sentence = getLU('I sleep')!;
  expect(sentence.getSignSequence()).toEqual([getLU('Me-CHI'), getLU('Sleep')]);
  expect(sentence.getGlossLUs()).toEqual({ ME: getLU('Me'), SLEEP: 'Slumber' });
  expect(getLU('I dream')!.containsSequenceOfSigns()).toBe(false);
  expect(getLU('I dream')!.signSequenceIds).toEqual(['Me', 'Dream']);
});

test('broken records are skipped, and listed in one report', () => {
  useUnits({
    Me: {},
    Broken: { translation: 'a', translations: ['b'] },
    Empty: null as unknown as LuRecord,
    'I sleep': { signSequence: [] },
  });
  expect(getLUsAsArr().map((lu) => lu.id)).toEqual(['Me', 'I sleep']);
  expect(globalThis.report).toHaveBeenCalledTimes(1);
  expect(globalThis.report).toHaveBeenCalledWith(
    'getLanguageUnits',
    new Error('Broken: cc410f9d0d\nEmpty: !objKeysm Empty\nI sleep: ed178f1ab1'),
  );
});

test('a video of two units belongs to the later one, unless it is missing there', () => {
  useUnits({
    First: { videoIds: ['A[1s]', 'B[1s]'] },
    Second: { videoId: 'B[1s]' },
    Third: { missingVideos: ['A[1s]', 'C[1s]'] },
  });
  expect(['A[1s]', 'B[1s]', 'C[1s]'].map((videoId) => getLUFromVideoId(videoId)?.id)).toEqual([
    'First',
    'Second',
    'Third',
  ]);
});
