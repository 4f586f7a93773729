import { getTruncatedText } from './getTruncatedText';

const fontSize = 12;

test.each([
  ['Family', 100, 1, 'Family'],
  ['', 100, 2, ''],
  ['Greetings & manners', 75, 2, 'Greetings &\nmanners'],
  ['Emotions & feelings', 95, 1, 'Emotions & feeli...'],
  ['Emotions & feelings', 80, 1, 'Emotion...'],
  ['Overwhelmingness of it all', 60, 2, 'Overwhe...'],
  ['Time of my lives', 38, 1, 'T...'],
])('"%s" within %i pixels and %i rows is %j', (text, maxLength, maxRows, shown) => {
  expect(getTruncatedText({ text, maxLength, maxRows, fontSize, boldLevel: 2 })).toBe(shown);
});
