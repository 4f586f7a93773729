import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { getLU, getLUFromVideoId, resetLanguageUnits } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import type { ContentData, NormalLessonRecord, StaticLessonRecord } from './contentRecords';
import { applyServerPatches, serverPatchFuns } from './serverPatches';

let content: ContentData;
beforeEach(() => {
  content = getFixtureCourse();
  gState.contentData = content;
  resetLanguageUnits();
  globalThis.report = jest.fn(async () => {});
});

const getReports = () => jest.mocked(globalThis.report).mock.calls.map(([message]) => message);
const apply = (patches: Record<string, unknown>) => applyServerPatches(patches, { contentData: content });

test('units get another id, first video, gloss and translation', () => {
  const coffee = getLU('Coffee')!;
  const firstVideoId = coffee.getVideoId()!;
  apply({
    luGlossOverride: [{ luId: 'Espresso', gloss: 'STRONG COFFEE', glossLUs: {} }],
    luTransOverride: [
      { luId: 'Espresso', value: ' Espresso. ' },
      { luId: 'Espresso', locale: 'NorwegianNN', value: 'kaffi' },
    ],
    luPrimaryVideo: [{ videoId: firstVideoId, newVideoId: 'NEW_0001[1s]' }],
    luRekey: [{ luId: 'Coffee', newLuId: 'Espresso' }],
  });
  expect(getReports()).toEqual([]);
  expect(coffee).toMatchObject({ id: 'Espresso', glossLUs: null, translationNorwegianNN: 'kaffi' });
  expect([coffee.getTranslation(), coffee.getGlossButtonTexts()]).toEqual(['Espresso', ['STRONG', 'COFFEE']]);
  expect(coffee.getVideoIds()).toEqual(['NEW_0001[1s]', firstVideoId]);
  expect([getLU('Espresso'), getLU('Coffee'), getLUFromVideoId('NEW_0001[1s]')]).toEqual([
    coffee,
    undefined,
    coffee,
  ]);
});

test.each([
  ['the same gloss', { gloss: 'ME WANT COFFEE' }, true],
  ['another gloss', { gloss: 'COFFEE ME WANT' }, false],
  ['another gloss of the same signs', { gloss: 'COFFEE ME WANT', preserveGlossLUs: true }, true],
])('%s: the signs of the sentence stay %s', (_name, fields, staysKnown) => {
  apply({ luGlossOverride: [{ luId: 'I want coffee.', ...fields }] });
  expect(!!getLU('I want coffee.')!.getGlossLUs()).toBe(staysKnown);
});

test('an interface text changes in one language, also one that was unknown', () => {
  apply({ transOverride: [{ key: 'Brand-new text', locale: 'Norwegian', value: 'Ny tekst' }] });
  gState.contentData = content;
  expect(globalThis.evalsObj.standardArgs.transObj).toMatchObject({
    'Brand-new text': { Norwegian: 'Ny tekst' },
  });
});

test('lessons are disabled, replaced and lose signs', () => {
  const drinks = content.lessons.NORMAL_Drinks as NormalLessonRecord;
  const welcome = content.lessons.STATICS_Welcome as StaticLessonRecord;
  content.modules.Friends_NEW!.lessonIds.push('CONVO_1');
  apply({
    disableLesson: [{ lessonId: 'CONVO_1' }],
    luRemoveFromLesson: [{ lessonId: 'NORMAL_Drinks', luId: 'I want coffee.' }],
    luRemoveFromAllLessons: [{ luId: 'Tea' }],
    replaceLesson: [{ lessonId: 'CHAT_Feedback', newLesson: { title: 'New' } }],
  });
  expect(getReports()).toEqual([]);
  expect(content.modules.Friends_NEW!.lessonIds).toEqual(['NORMAL_Friends']);
  expect(drinks.luIds).toEqual([['Coffee'], ['Milk', 'Do you want milk?'], ['Water', 'Do you like water?']]);
  expect(welcome.staticFlow.map((step) => step.typeOfThing)).toEqual([
    'INSTRUCTION',
    'LESSON_INFO_SCREEN',
    'TASK',
  ]);
  expect(content.lessons.CHAT_Feedback).toEqual({ title: 'New' });
});

test.each([
  ['an unknown type', { makeCoffee: [{}, {}] }, 'server-fun unknown-patch-type'],
  [
    'a lesson that does not exist',
    { disableLesson: [{ lessonId: 'constructor' }] },
    'server-fun patch-target-missing',
  ],
  ['something that is no correction', { luRekey: ['Coffee'] }, 'server-fun patch-target-missing'],
  [
    'a sign of a conversation',
    { luRemoveFromLesson: [{ lessonId: 'CONVO_1', luId: 'Tea' }] },
    'server-fun patch-target-missing',
  ],
  [
    'a video that has gone',
    { luTransOverride: [{ videoId: 'OLD[1s]', luId: 'Tea', value: 'Chai' }] },
    'server-fun videoId-stale',
  ],
  [
    'a video of another sign',
    { luTransOverride: [{ videoId: 'FIX_0003[8s]', luId: 'Tea', value: 'Mocha' }] },
    'server-fun lu-id-mismatch',
  ],
])('%s is reported once, unless the server wants no report', (_name, patches, message) => {
  apply(patches);
  expect(getReports()).toEqual([message]);
  apply({ ...patches, noReport: true });
  expect(getReports()).toHaveLength(1);
});

test('a correction that fails stops no other, and hook code can add types', () => {
  serverPatchFuns.explode = () => {
    throw new Error('boom');
  };
  apply({ explode: [{}, { noReport: true }], luTransOverride: [{ luId: 'Tea', value: 'Chai' }] });
  delete serverPatchFuns.explode;
  expect(getReports()).toEqual(['server-fun patch-applier-threw']);
  expect(getLU('Tea')!.getTranslation()).toBe('Chai');
});
