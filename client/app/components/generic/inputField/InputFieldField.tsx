import type { ReactElement, ReactNode } from 'react';
import { TextInput, View } from 'react-native';
import type { AssetId } from '@/assets/assets';
import { buttonHeight } from '@/components/generic/button/buttonMeasures';
import { Div } from '@/components/generic/Div';
import { getDivStyle } from '@/components/generic/div/getDivStyle';
import { SubComponent } from '@/components/generic/SubComponent';
import { maxFontScaleDefault } from '@/layout/fontScale';
import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { buttonWidth, cw, fs } from '@/layout/units';
import { trans } from '@/texts/trans';
import type { InputFieldObj } from './InputFieldObj';
import { inputFieldParams } from './inputFieldParams';
import { textInputSettings } from './textInputSettings';

interface InputFieldFieldProps {
  obj: InputFieldObj;
  /** Pixels. */
  widthNum?: number;
  /** Width relative to a button's. */
  widthFraction?: number;
  marginTopCW?: number;
  marginBottomCW?: number;
}

const params = inputFieldParams.field;
/** Rendered texts can be a little wider than estimated. */
const SAFETY_FACTOR = 0.97;

/** The text input of a form field. Its border and icon show whether the value is valid. */
export class InputFieldField extends SubComponent<InputFieldFieldProps> {
  constructor(props: InputFieldFieldProps) {
    super(props);
    const id = props.obj.getId();
    // A rejected character changes only the error, and so the border
    this.subTo = [`Form-field ${id} was updated`, `Error-message for input-field ${id} was updated`];
  }

  private getBorderColor(): string {
    const { obj } = this.props;
    if (obj.showAsActiveSearch()) return params.borderColors.activeSearch;
    if (obj.showAsCorrect()) return params.borderColors.correct;
    if (obj.showAsWrong()) return params.borderColors.wrong;
    return obj.whetherSelected() ? params.borderColors.selected : params.borderColors.default;
  }

  private getIcon(): { id: AssetId; sizeCW: number } | null {
    const { obj } = this.props;
    const { searchIconSizeCW, stateIconSizeCW } = params;
    if (obj.getId() === 'search') return { id: 'SearchIconGradient', sizeCW: searchIconSizeCW };
    if (obj.showAsCorrect()) return { id: 'InputField_CheckIcon', sizeCW: stateIconSizeCW };
    return obj.showAsWrong() ? { id: 'InputField_ErrorIcon', sizeCW: stateIconSizeCW } : null;
  }

  private getWidth(): number {
    const { widthNum, widthFraction = 1 } = this.props;
    return widthNum || buttonWidth() * widthFraction;
  }

  /** Returns the font size. A placeholder shrinks until it fits; typed text keeps its size, because it scrolls. */
  private getSizeOfLetters(fontSize: number, hint: string, paddingsCW: number): number {
    if (this.props.obj.getValue()) return fontSize;
    const { boldLevel, fontSizeFS } = params.text;
    const room = (this.getWidth() - cw(paddingsCW + 2 * params.borderWidthCW)) * SAFETY_FACTOR;
    return fontSize * Math.min(1, room / getTextLengthEstimate(hint, boldLevel, fs(fontSizeFS)));
  }

  /** Fills the box, so that a press anywhere in it focuses the input. */
  private textInput(roomForIconCW: number): ReactElement {
    const { obj } = this.props;
    const entry = textInputSettings[obj.getId()];
    if (!entry) throw new Error(`keyboardType(), input-field ${obj.getId()} not supported`);
    const { placeholderColor, ...font } = params.text;
    const { lineHeight, fontSize, ...textStyle } = getDivStyle(font, true);
    const placeholder = trans(entry.placeholder) as string;
    const paddingRightCW = params.paddingHorizontalCW + roomForIconCW;
    return (
      <TextInput
        {...entry.settings}
        value={obj.getValue()}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor={placeholderColor}
        autoFocus={obj.whetherSelected()}
        blurOnSubmit={false}
        maxFontSizeMultiplier={maxFontScaleDefault}
        onChangeText={(text) => obj.onChangeText(text)}
        onFocus={() => obj.onFocus()}
        onBlur={() => obj.onBlur()}
        onSubmitEditing={() => obj.onSubmitEditing()}
        style={{
          ...textStyle,
          fontSize: this.getSizeOfLetters(
            fontSize!,
            placeholder,
            params.paddingHorizontalCW + paddingRightCW,
          ),
          width: '100%',
          height: '100%',
          paddingVertical: 0,
          paddingLeft: cw(params.paddingHorizontalCW),
          paddingRight: cw(paddingRightCW),
          outlineWidth: 0,
        }}
      />
    );
  }

  render(): ReactNode {
    const { marginTopCW, marginBottomCW } = this.props;
    const icon = this.getIcon();
    return (
      <View
        style={{
          width: this.getWidth(),
          height: buttonHeight() * params.heightToButtonHeight,
          marginTop: marginTopCW && cw(marginTopCW),
          marginBottom: marginBottomCW && cw(marginBottomCW),
          borderRadius: buttonHeight() * params.borderRadiusToButtonHeight,
          borderWidth: cw(params.borderWidthCW),
          borderColor: this.getBorderColor(),
          backgroundColor: params.backgroundColor,
          // Browsers color autofilled inputs, also outside of round corners
          overflow: 'hidden',
          justifyContent: 'center',
        }}
      >
        {this.textInput(icon ? icon.sizeCW + params.iconMarginLeftCW : 0)}
        {icon && (
          <Div
            sourceId={icon.id}
            sizeCW={icon.sizeCW}
            position="absolute"
            rightCW={params.paddingHorizontalCW}
            pointerEvents="none"
          />
        )}
      </View>
    );
  }
}
