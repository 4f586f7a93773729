import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { pressAnswer } from '@/components/signBox/pressAnswer';
import { buttonWidth, cw } from '@/layout/units';
import { doHaptic } from '@/state/core/doHaptic';
import { gState } from '@/state/core/gState';
import { updateStatsObjWhyQuestionaireStepUpdate } from './answerQuestion';
import type { QuestionaireStep } from './QuestionaireStep';
import type { OptionContentType, QuestionaireStepOption } from './QuestionaireStepOption';
import { questionOptionParams as params } from './questionOptionParams';

interface NilaQuestionOptionProps {
  question: QuestionaireStep;
  option: QuestionaireStepOption;
  /** Set when two options share the width. */
  isInGrid?: boolean;
}

/** An answer as a card that sinks while pressed. A coloured border marks a chosen answer. */
export class NilaQuestionOption extends SubComponent<NilaQuestionOptionProps, { isPressed: boolean }> {
  subTo = 'Option was clicked' as const;
  state = { isPressed: false };

  private readonly press = () => pressAnswer(this, this.props.option.getIfSelected());

  click(): void {
    const { question, option } = this.props;
    gState.buttonPressHistory.push(`QStO - ${option.getId()} < ${gState.activePage} >`);
    doHaptic();
    question.optionWasClicked(option);
    updateStatsObjWhyQuestionaireStepUpdate();
  }

  private getGradient(): readonly [string, string] {
    const { question } = this.props;
    const start = question.getOptionBorderGradientStart();
    const end = question.getOptionBorderGradientEnd();
    return start && end ? [start, end] : this.getTheme().gradient;
  }

  private getTheme() {
    return params.themes[this.props.option.getColor() ?? 'skyBlue'];
  }

  /** Returns whether the option is chosen and not pressed. */
  private getIfLooksChosen(): boolean {
    return this.props.option.getIfSelected() && !this.state.isPressed;
  }

  render(): ReactElement {
    const { option, question, isInGrid } = this.props;
    const { heightFaceCW, depthCW, radiusCW, greyColor, distanceCW } = params;
    const looksChosen = this.getIfLooksChosen();
    return (
      <Div
        widthNum={isInGrid ? (buttonWidth() - cw(distanceCW)) / 2 : buttonWidth()}
        heightCW={heightFaceCW + depthCW}
        borderRadiusCW={radiusCW}
        backgroundColor={this.state.isPressed ? undefined : greyColor}
        label={`NilaOption ${option.getText()}`}
        role={question.getIfMultipleChoice() ? 'checkbox' : 'radio'}
        aria-checked={option.getIfSelected()}
        activeOpacity={1}
        onPress={this.press}
        onPressIn={() => this.setState({ isPressed: true })}
        onPressOut={() => this.setState({ isPressed: false })}
      >
        {/* The face is another element while it is pressed, and a mouse has to find again what it has pressed */}
        <Div pointerEvents="none">
          <Div
            heightCW={looksChosen ? heightFaceCW + depthCW : heightFaceCW}
            marginTopCW={this.state.isPressed ? depthCW : 0}
            borderRadiusCW={radiusCW}
            backgroundColor={params.faceColor}
            {...this.getBorder()}
          >
            <Div
              flexDirection="row"
              alignItems="center"
              flexGrow
              gapCW={params.gapCW}
              // A thicker border moves nothing
              paddingHorizontalNum={cw(params.paddingHorizontalCW) - this.getBorderWidth()}
            >
              {this.content()}
            </Div>
          </Div>
        </Div>
      </Div>
    );
  }

  /** Returns whole pixels. */
  private getBorderWidth(): number {
    const { borderWidthCW, borderWidthSelectedCW } = params;
    return Math.max(1, Math.round(cw(this.getIfLooksChosen() ? borderWidthSelectedCW : borderWidthCW)));
  }

  private getBorder() {
    const borderWidthNum = this.getBorderWidth();
    if (!this.getIfLooksChosen()) return { borderWidthNum, borderColor: params.greyColor };
    return {
      borderWidthNum,
      borderGradient: [...this.getGradient()],
      gradientAngle: this.props.question.getOptionBorderGradientAngle() ?? params.gradientAngle,
    };
  }

  private getContentType(): OptionContentType {
    const { option } = this.props;
    const usualType = option.getLevel() ? 'levelIconText' : 'textSubtext';
    return option.getContentType() ?? (option.getIcon() || option.getIconId() ? 'iconTextRadio' : usualType);
  }

  private content(): ReactElement {
    const type = this.getContentType();
    return (
      <>
        {type === 'iconTextRadio' && this.icon()}
        {type === 'levelIconText' && this.levelIcon()}
        <Div text={this.props.option.getText()} {...params.text} extraStyleParams={{ flex: 1 }} />
        {type === 'iconTextRadio' && this.radio()}
        {type === 'textSubtext' && this.subtext()}
      </>
    );
  }

  private icon(): ReactNode {
    const { option } = this.props;
    const iconId = option.getIconId();
    const sourceId = iconId
      ? params.assetByIconId.get(iconId)
      : params.assetByIcon.get(option.getIcon() ?? '');
    return sourceId && <Div sourceId={sourceId} sizeCW={params.iconSizeCW} />;
  }

  private radio(): ReactElement {
    const size = { sizeCW: params.iconSizeCW };
    if (this.getIfLooksChosen()) return <Div sourceId={this.getTheme().radio} {...size} />;
    if (!this.props.question.getIfMultipleChoice()) return <Div sourceId={params.radioUnchecked} {...size} />;
    return <Div {...size} makeRound backgroundColor={params.greyColor} />;
  }

  private subtext(): ReactNode {
    const subtext = this.props.option.getSubtext();
    return subtext && <Div text={subtext} {...params.subtext} extraStyleParams={{ textAlign: 'right' }} />;
  }

  /** Renders a bar chart of the level. */
  private levelIcon(): ReactElement {
    const { bars, widthCW, heightCW, gapCW } = params.levelIcon;
    const level = this.props.option.getLevel() ?? 1;
    const { light, dark } = this.getIfLooksChosen() ? this.getTheme() : params.themes.skyBlue;
    const levels = Array.from({ length: bars }, (_, index) => bars - index);
    return (
      <Div gapCW={gapCW}>
        {levels.map((bar) => (
          <Div
            key={bar}
            widthCW={widthCW}
            heightCW={heightCW}
            backgroundColor={bar <= level ? dark : light}
          />
        ))}
      </Div>
    );
  }
}
