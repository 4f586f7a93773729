import { Component, createRef, type ReactElement } from 'react';
import { Checkbox } from '@/components/generic/button/Checkbox';
import { Div } from '@/components/generic/Div';
import { cw } from '@/layout/units';
import { showAlert } from '@/platform/touch/alert';
import { SentenceBuilder } from './SentenceBuilder';

const CORRECT_ORDER = ['MY', 'SIGN', 'NAME'];
const WRONG_ORDER = ['SIGN', 'HELLO', 'NAME'];

const params = {
  correctionDelayMs: 2000,
  testCorrectionDelayMs: 500,
  text: { fontSizeFS: 14, color: '#011E2B' },
  /** Space for the label of the upper row. */
  roomAboveRows: 30,
  button: {
    backgroundColor: '#0066CC',
    marginTopCW: 40,
    paddingHorizontalCW: 40,
    paddingVerticalCW: 12,
    color: 'white',
    fontSizeFS: 16,
    fontWeight: '600',
  },
  banner: { backgroundColor: '#808080', heightNum: 150, paddingHorizontalNum: 20, gapNum: 20 },
  bannerText: { fontSizeNum: 20, fontFamily: 'SemiBold', color: 'white' },
  dogHeight: 120,
} as const;

interface State {
  animateClickMovement: boolean;
  showBanner: boolean;
}

/** Asks for a sentence. After a wrong answer, animates the words to the right one. */
export class SentenceBuilderExercise extends Component<object, State> {
  state: State = { animateClickMovement: false, showBanner: false };
  private readonly builder = createRef<SentenceBuilder>();
  private correctionTimer?: ReturnType<typeof setTimeout>;

  componentDidMount(): void {
    globalThis.testWrongAnswer = this.testWrongAnswer;
    globalThis.testCorrection = this.testCorrection;
  }

  componentWillUnmount(): void {
    clearTimeout(this.correctionTimer);
    globalThis.testWrongAnswer = undefined;
    globalThis.testCorrection = undefined;
  }

  componentDidUpdate(_: object, previous: State): void {
    if (!this.state.showBanner || previous.showBanner) return;
    clearTimeout(this.correctionTimer);
    this.correctionTimer = setTimeout(this.correct, params.correctionDelayMs);
  }

  private readonly correct = () => this.builder.current?.animateToCorrectAnswer(CORRECT_ORDER);

  // Commands for the console

  private readonly testWrongAnswer = (labels = WRONG_ORDER) => {
    this.builder.current?.setAnswer(labels);
    console.log('Test: Set wrong answer:', labels);
  };

  private readonly testCorrection = (labels = WRONG_ORDER) => {
    this.testWrongAnswer(labels);
    clearTimeout(this.correctionTimer);
    this.correctionTimer = setTimeout(async () => {
      await this.correct();
      console.log('Test: Correction animation complete');
    }, params.testCorrectionDelayMs);
  };

  private readonly handleCheckAnswer = () => {
    const answer = this.builder.current!.getCurrentAnswer();
    const isCorrect = answer.join() === CORRECT_ORDER.join();
    this.setState({ showBanner: answer.length > 0 && !isCorrect });
    if (answer.length === 0) {
      showAlert('Please place some words in the ordering section before checking your answer.');
    } else if (isCorrect) {
      showAlert(`🎉 Correct! The answer is: ${CORRECT_ORDER.join(' ')}`);
    }
  };

  private readonly toggleAnimation = () =>
    this.setState(({ animateClickMovement }) => ({ animateClickMovement: !animateClickMovement }));

  render(): ReactElement {
    const { animateClickMovement, showBanner } = this.state;
    return (
      <Div flexGrow alignItems="center">
        <Div flexGrow />
        <AnimateClickCheckbox isChecked={animateClickMovement} onToggle={this.toggleAnimation} />
        <Div
          text={`The correct sequence is: ${CORRECT_ORDER.join(' ')}`}
          {...params.text}
          marginBottomCW={30}
        />
        <Div heightNum={params.roomAboveRows} />
        <SentenceBuilder ref={this.builder} animateClickMovement={animateClickMovement} />
        <Div text="Check Answer" onPress={this.handleCheckAnswer} {...params.button} />
        <Div flexGrow />
        <WrongAnswerBanner visible={showBanner} />
      </Div>
    );
  }
}

function AnimateClickCheckbox({ isChecked, onToggle }: { isChecked: boolean; onToggle: () => void }) {
  return (
    <Div
      flexDirection
      alignItems="center"
      role="checkbox"
      aria-checked={isChecked}
      onPress={onToggle}
      marginTopCW={20}
      marginBottomCW={15}
    >
      <Checkbox isSelected={isChecked} marginLeft={0} marginRight={cw(10)} />
      <Div text="Animate click movement" {...params.text} />
    </Div>
  );
}

/** Reserves its height while hidden, so that the layout doesn't move. */
function WrongAnswerBanner({ visible }: { visible: boolean }): ReactElement {
  const { heightNum, ...look } = params.banner;
  if (!visible) return <Div makeScreenWidth heightNum={heightNum} />;
  return (
    <Div makeScreenWidth heightNum={heightNum} {...look} flexDirection putContentCenter>
      <Div sourceId="Illustration_Dog_Happy1" heightNum={params.dogHeight} />
      <Div text="Let's fix this up a bit!" {...params.bannerText} />
    </Div>
  );
}
