/** The colours of the app: `main` for surfaces, `dark` for text and lower edges, `light` behind such text. */
export const palette = {
  blue: { main: '#4BC7E6', dark: '#0C8DAE', light: '#D4F6FF' },
  green: { main: '#43BB96', dark: '#128D67', light: '#E3F7F1' },
  coral: { main: '#FF7853', dark: '#DA5029', light: '#FFECE5' },
  yellow: { main: '#FFCC66', dark: '#FFAC11' },
  pink: { main: '#FF6B9C', dark: '#F14F84' },
  headline: '#011E2B',
  text: '#494949',
  line: '#ECECEC',
};

/** Colours of an answer that is picked, right or wrong. */
export const answerHues = { selected: palette.blue, correct: palette.green, wrong: palette.coral };

type AnswerLook = { borderColor: string; textColor: string; backgroundColor: string };
type AnswerLooks = Record<'default' | keyof typeof answerHues, AnswerLook>;

const { selected, correct, wrong } = answerHues;

export const answerLooks: AnswerLooks = {
  default: { borderColor: palette.line, textColor: palette.text, backgroundColor: 'white' },
  selected: { borderColor: selected.main, textColor: selected.dark, backgroundColor: 'white' },
  correct: { borderColor: 'transparent', textColor: correct.dark, backgroundColor: correct.light },
  wrong: { borderColor: 'transparent', textColor: wrong.dark, backgroundColor: wrong.light },
};

/** Chips and matching game: transparent until checked, stronger red when wrong. */
export const chipLooks: AnswerLooks = {
  default: { ...answerLooks.default, backgroundColor: 'transparent' },
  selected: { borderColor: selected.main, textColor: '#0A9DC2', backgroundColor: 'transparent' },
  correct: answerLooks.correct,
  wrong: { borderColor: 'transparent', textColor: '#B55536', backgroundColor: '#FFD9CF' },
};
