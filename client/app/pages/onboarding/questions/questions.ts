import { palette } from '@/layout/palette';
import type { QuestionRecord } from './QuestionaireStep';

export const whyHereQuestion: QuestionRecord = {
  id: 'why-here',
  headerId: 'Why are you learning ASL?',
  multipleChoice: true,
  color: 'sunrise',
  optionBorderGradientStart: palette.yellow.main,
  optionBorderGradientEnd: palette.coral.main,
  optionBorderGradientAngle: 135,
  options: [
    {
      textId: 'Signing with family',
      responseId: "Let's chat with loved ones!",
      iconId: 'WhyHere_Family',
    },
    { textId: 'Signing at work', responseId: "Let's boost your career!", iconId: 'WhyHere_Work' },
    {
      textId: 'Supporting my education',
      responseId: "Let's ace those tests!",
      iconId: 'WhyHere_Education',
    },
    { textId: "I'm Deaf myself", responseId: 'ASL is so fun!', iconId: 'WhyHere_DeafMyself' },
    {
      textId: 'Connecting with people',
      responseId: "Let's make the world a bit more inclusive!",
      iconId: 'WhyHere_Connect',
    },
    { textId: 'For fun!', responseId: "You're in the right place!", iconId: 'WhyHere_Fun' },
  ],
};

export const learningGoalQuestion: QuestionRecord = {
  id: 'learning-goal',
  headerId: "What's your daily learning goal?",
  multipleChoice: false,
  optionBorderGradientStart: '#FACB67',
  optionBorderGradientEnd: '#4FBC93',
  optionBorderGradientAngle: 135,
  options: [
    {
      textId: '5 minutes / day',
      responseId: "That's *25 signs* in your first week!",
      greyTextId: 'Casual',
    },
    {
      textId: '10 minutes / day',
      responseId: "That's *50 signs* in your first week!",
      greyTextId: 'Regular',
    },
    {
      textId: '15 minutes / day',
      responseId: "That's *75 signs* in your first week!",
      greyTextId: 'Serious',
    },
    {
      textId: '20 minutes / day',
      responseId: "That's *100 signs* in your first week!",
      greyTextId: 'Intense',
    },
  ],
};

export const streakGoalQuestion: QuestionRecord = {
  id: 'streak-goal',
  headerId: "Let's set a learning goal",
  multipleChoice: false,
  optionBorderGradientStart: palette.blue.main,
  optionBorderGradientEnd: palette.yellow.main,
  optionBorderGradientAngle: 135,
  options: [
    { textId: '7 day streak', responseId: 'You can do it!', greyTextId: 'Strong start' },
    {
      textId: '14 day streak',
      responseId: 'Slow and steady wins the race!',
      greyTextId: 'Clearly committed',
    },
    { textId: '30 day streak', responseId: "Think of all you'll learn!", greyTextId: 'Unstoppable streak' },
    {
      textId: '50 day streak',
      responseId: "With dedication like this you'll get far!",
      greyTextId: 'Incredible dedication',
    },
  ],
};
