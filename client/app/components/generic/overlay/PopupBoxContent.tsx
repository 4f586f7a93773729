import type { ReactElement, ReactNode } from 'react';
import { buttonHeight } from '@/components/generic/button/buttonMeasures';
import { InputFieldField } from '@/components/generic/inputField/InputFieldField';
import { buttonWidth } from '@/layout/units';
import { Div, type DivProps } from '../Div';
import type { PopupBoxObj, PopupButtonType } from './PopupBoxObj';

const params = {
  inputFieldToButtonWidth: 0.88,
  buttonToButtonWidth: 0.44,
  buttonToButtonHeight: 0.8,
};

const stylesByType: Record<PopupButtonType, DivProps> = {
  ORANGE: {
    backgroundColor: '#FFCC87',
    boxShadow: '0px 4px 4px rgba(255, 174, 115, 0.2), inset -2px -2px 2px rgba(0, 0, 0, 0.03)',
  },
  'SEE-THROUGH': { backgroundColor: '#FFFFFF', borderColor: '#D5D7DA', borderWidthCW: 1 },
};

/** A message with the guide dog, up to two buttons, and an optional text field. */
export function PopupBoxContent({ obj }: { obj: PopupBoxObj }): ReactElement {
  const hasFace = Boolean(obj.getFaceId());
  const extraStyleParams = { textAlign: obj.getTextAlign() };
  const isTerms = obj.getBoxId() === 'TOS';
  const field = obj.getInputFieldObj();
  return (
    <Div
      backgroundColor="#FFFFFF"
      makeButtonWidth
      borderRadiusCW={20}
      paddingCW={16}
      putContentCenter
      extraStyleParams={{ flexShrink: 1 }}
    >
      {hasFace && <Div sourceId="Illustration_DogHead_Curious" sizeCW={60} />}
      {obj.getHeaderText() && (
        <Div
          text={obj.getHeaderText()}
          fontSizeFS={15}
          boldLevel={5}
          marginTopCW={hasFace ? 10 : 0}
          putSelfCenterHorizontal
          extraStyleParams={extraStyleParams}
        />
      )}
      {obj.getText() && (
        // Scrolls if the text is too long, so that the buttons stay on screen
        <Div
          makeScrollable
          marginTopCW={isTerms ? 8 : 0}
          marginBottomCW={field ? 16 : 24}
          extraStyleParams={{ flexShrink: 1 }}
        >
          <Div
            text={obj.getText()}
            fontSizeFS={isTerms ? 14 : 15}
            boldLevel={2}
            extraStyleParams={extraStyleParams}
          />
        </Div>
      )}
      {field && (
        <InputFieldField obj={field} widthFraction={params.inputFieldToButtonWidth} marginBottomCW={16} />
      )}
      <Div flexDirection="row" justifyContent="center">
        {renderButton(obj.getButton1Text(), obj.getButton1Type(), obj.getButton1OnPress())}
        {renderButton(obj.getButton2Text(), obj.getButton2Type(), obj.getButton2OnPress(), 10)}
      </Div>
    </Div>
  );
}

function renderButton(
  text: string | undefined,
  type: PopupButtonType | undefined,
  onPress: (() => void) | undefined,
  marginLeftCW = 0,
): ReactNode {
  if (!text && !onPress && !type) return null;
  if (!type || !Object.hasOwn(stylesByType, type)) throw new Error('6caff65f45');
  if (!text) return null;
  const height = buttonHeight() * params.buttonToButtonHeight;
  return (
    <Div
      text={text}
      onPress={() => onPress?.()}
      hitSlop={6}
      widthNum={buttonWidth() * params.buttonToButtonWidth}
      minHeightNum={height}
      borderRadiusNum={height / 2}
      marginLeftCW={marginLeftCW}
      fontSizeFS={14}
      boldLevel={5}
      textAlignCenter
      putContentCenter
      {...stylesByType[type]}
    />
  );
}
