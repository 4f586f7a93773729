import { TaskResponse, type TaskResponseFields } from './TaskResponse';

const when = new Date('2026-05-01T10:20:30.456Z');
const taskType = 'SEE_TRANSLATION_ANSWER_YES_OR_NO';

test('stored records omit empty fields, and can be restored', () => {
  const response = new TaskResponse({
    when,
    taskType,
    answerWasCorrect: false,
    lessonId: '',
    answerWasYes: false,
    answerWasNo: true,
    languageUnitIdOfAnswer: 'Tea',
    stringArrAnswer: [],
    numberOfFailedAttempts: 0,
    matchCount: 3,
  } as TaskResponseFields);
  const stored = JSON.parse(JSON.stringify(response));
  expect(stored).toEqual({
    when: '2026-05-01T10:20:30.456Z',
    taskType,
    answerWasCorrect: false,
    answerWasNo: true,
    luIdOfAnswer: 'Tea',
    stringArrAnswer: [],
    objectType: 'TaskResponse',
  });
  expect(new TaskResponse(stored)).toEqual(response);
});

test.each([
  [{ answerWasCorrect: true }, { points: 10, wrong: false, skipped: false }],
  [{ answerWasCorrect: false }, { points: 0, wrong: true, skipped: false }],
  [{ taskWasSkipped: true }, { points: 0, wrong: false, skipped: true }],
])('%j earns %j', (fields, { points, wrong, skipped }) => {
  const response = new TaskResponse({ when, taskType, ...fields });
  expect(response.getPointsEarned()).toBe(points);
  expect(response.getIfAnswerWasWrong()).toBe(wrong);
  expect(response.getIfTaskWasSkipped()).toBe(skipped);
});

test.each([
  [{ when: undefined }, '6a7493f123'],
  [{ when: 'yesterday' }, 'No time: yesterday'],
  [{ taskType: 7 }, '7ba08813c7'],
  [{ stringAnswer: 7 }, '055c182669'],
  [{ luIdOfAnswer: 7 }, 'aae90ed0a3'],
  [{ answerWasYes: 'yes' }, 'ddc7940513'],
  [{ answerWasNo: 'no' }, '4d971e7ff5'],
  [{ stringArrAnswer: 'Tea' }, 'c4792164fd'],
  [{ stringArrAnswer: [7] }, 'af49e82ae4'],
  [{ wordArrFromAnswer: 'Tea' }, '92ad76d17a'],
])('a damaged record is refused: %j', (damage, errorCode) => {
  const fields = { when, taskType, answerWasCorrect: true, ...damage } as unknown as TaskResponseFields;
  expect(() => new TaskResponse(fields)).toThrow(errorCode);
});
