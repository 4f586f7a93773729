import { makeTables } from './makeTables';
import { Problems } from './source/Problems';
import { readCourseFile } from './source/readCourseFile';

const welcome = `
# Welcome_NEW: Welcome
icon: Bag

## NORMAL_Deaf
- Me / I = IX-1
  - I'm Deaf. = IX-1 DEAF
- You = IX-2
  - Are you Deaf? = IX-2 DEAF?
    - ? Who is meant? = You | Me | Mia
- Deaf = DEAF
- Hearing = HEARING
  - You're hearing. = IX-2 HEARING
`;

function make(source: string) {
  const problems = new Problems();
  const read = (name: string, text: string) => readCourseFile(name, text, problems.complain);
  const empty = read('empty.md', '# Empty');
  const files = { modules: [read('welcome.md', source)], collections: empty, alike: empty, pictures: empty };
  return { ...makeTables(files, problems), problems: [...problems.texts] };
}

test('a sign and its sentences become a lesson, linked signs and solvable tasks', () => {
  const { tables, problems } = make(welcome);
  expect(problems).toEqual([]);
  expect(tables.normalLessons['NORMAL_Deaf']?.luIds[1]).toEqual(['You', 'Are you Deaf?']);
  expect(tables.LUs['Me']).toMatchObject({ translations: ['Me', 'I'], gloss: 'IX-1', isWord: true });
  expect(tables.LUs['Are you Deaf?']?.glossLUs).toEqual({ 'IX-2': 'You', 'DEAF?': 'Deaf' });
  const material = tables.generatedTaskMaterial['NORMAL_Deaf']?.['Are you Deaf?'];
  expect(material?.glossHole).toContainEqual(expect.stringMatching(/^IX-2 \[DEAF\|.*HEARING.*\]\?$/));
  // "I'm Deaf" and "You're hearing" differ from it in a sign; a sentence with the same signs would not.
  expect(material?.textOptions?.slice().sort()).toEqual(["I'm Deaf", "You're hearing"]);
  const questions = tables.customQuestionTasks['NORMAL_Deaf']?.['Are you Deaf?'];
  expect(questions?.SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION).toMatchObject([{ customQuestionAnswer: 'You' }]);
});

test.each([
  ['a sign that nobody teaches', '- Cat = CAT\n  - My cat. = MINE CAT', 'teaches the sign MINE'],
  [
    'a sign that comes later',
    '- Hi = HI\n  - Hi, cat. = HI CAT\n## NORMAL_B\n- Cat = CAT',
    'before a lesson has taught CAT',
  ],
  ['a letter that comes later', '- Hi = HI\n  - Hi, Al. = HI A-L', 'before a lesson has taught A, L'],
  ['an entry without a gloss', '- Hi = HI\n  - Hi, cat.', '"Hi, cat." has no gloss'],
  ['two glosses for one entry', '- Hi = HI\n- Hi = HELLO', '"Hi" has another gloss'],
  ['two entries with the same signs', '- Fine = FINE\n- Well = FINE', '"Fine" has the same signs'],
])('tells the line of %s', (_, lines, message) => {
  const { problems } = make(`# Welcome_NEW: Welcome\n## NORMAL_A\n${lines}`);
  expect(problems).toContainEqual(expect.stringMatching(/^welcome\.md:\d+: /));
  expect(problems.join('\n')).toContain(message);
});

test('a clip keeps its name when only the English text changes', () => {
  const before = make(welcome).tables.LUs["I'm Deaf."]?.videoId;
  expect(make(welcome.replace("I'm Deaf.", 'I am Deaf.')).tables.LUs['I am Deaf.']?.videoId).toBe(before);
});

test('a dialogue offers no sign that comes later', () => {
  const { tables } = make(`${welcome}
## CONVO_1: Hello
- You: Are you Deaf?
- Mia: You're hearing.
## NORMAL_She
- She = IX-3
`);
  expect(tables.conversationLessons['CONVO_1']?.convoFlow[0]).toMatchObject({
    glossHole: '[IX-2|IX-1] DEAF?',
  });
});

test('a chat goes on below an answer, then after all answers', () => {
  const { tables } = make(`# Welcome_NEW: Welcome
## CHAT_Feedback: Feedback
- Web
  - Nila: How are you?
  - You
    - Fine
      - Nila happy: Good!
    - No answer
  - Nila: Shall we share?
  - You
    - Yes (opens share)
    - Never
      - Nila sad: Oh.
`);
  const flow = tables.chatLessons['CHAT_Feedback']?.chatFlow_Web;
  expect(
    flow?.map(({ options, jumpsAhead }) => options?.map((option) => option.jumpsAhead) ?? jumpsAhead),
  ).toEqual([undefined, [1, 2], undefined, undefined, [null, 1], null]);
});
