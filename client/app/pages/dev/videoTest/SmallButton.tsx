import type { ReactElement, ReactNode } from 'react';
import { wrapInA } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { cw, fs } from '@/layout/units';
import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { build } from '@/platform/device/build';
import type { HapticId } from '@/platform/touch/haptics';
import { doHaptic } from '@/state/core/doHaptic';
import { gState } from '@/state/core/gState';
import { logButtonPressToState } from '@/state/logging/logButtonPressToState';
import type { TextId } from '@/texts/table';
import type { TransResult } from '@/texts/table/entries';
import { trans } from '@/texts/trans';

interface SmallButtonProps {
  text?: string;
  textId?: TextId;
  /** Name for logs and bots. Defaults to the text. */
  buttonId?: string;
  /** null: a label without a press. */
  onPress?: (() => void) | null;
  goTo?: PageName;
  /** Makes the button a link in browsers. */
  url?: string;
  target?: string;
  /** null: no haptic feedback. */
  haptic?: HapticId | null;
  backgroundColor?: string;
  color?: string;
  borderColor?: string;
  borderWidth?: number;
  makeSmaller?: boolean;
  /** Margins are in pixels. */
  marginTop?: number;
  marginLeft?: number;
  marginRight?: number;
}

export const smallButtonParams = {
  smaller: { box: 0.7, text: 0.8 },
  usual: { box: 1, text: 1 },
  paddingCW: 10,
  paddingHorizontalCW: 16,
  borderRadiusOfWidth: 0.15,
  minWidthCW: 95,
  backgroundColor: '#FFCC87',
  text: { boldLevel: 5, fontSizeFS: 13, marginTopFS: -1, color: '#011E2B' },
  shadowUnitOfWidth: 0.003,
  innerShadowColor: 'rgba(0, 0, 0, 0.03)',
  /** Shadow colours by button colour. Other buttons have no shadow. */
  shadowColors: new Map([
    ['#FFCC87', 'rgba(255, 174, 115, 0.2)'],
    ['#BDF2F6', 'rgba(189, 242, 246, 0.2)'],
  ]),
};

/** A compact button for crowded pages. */
export function SmallButton(props: SmallButtonProps): ReactNode {
  const text = getText(props);
  if (!text) return null;
  const style = getBoxStyle(props);
  const label = <Label text={text} color={props.color} makeSmaller={props.makeSmaller} />;
  const { url, target, onPress } = props;
  if (build.isWeb && url) return wrapInA({ content: label, url, style, target });
  const press = onPress === null ? undefined : () => handlePress(props);
  return (
    <Div
      label={press && `SmallButton ${getButtonId(props)}`}
      onPress={press}
      putContentCenter
      extraStyleParams={style}
    >
      {label}
    </Div>
  );
}

function getText({ text, textId }: SmallButtonProps): TransResult | undefined {
  if (text) return text;
  if (textId) return trans(textId);
  report('a860146cde');
  return undefined;
}

const getButtonId = ({ buttonId, textId, text }: SmallButtonProps) => buttonId ?? textId ?? text ?? '';

interface LabelProps extends Pick<SmallButtonProps, 'color' | 'makeSmaller'> {
  text: TransResult;
}

function Label({ text, color, makeSmaller }: LabelProps): ReactElement {
  const { fontSizeFS, marginTopFS, ...textParams } = smallButtonParams.text;
  const factor = smallButtonParams[makeSmaller ? 'smaller' : 'usual'].text;
  return (
    <Div
      text={text}
      {...textParams}
      fontSizeNum={fs(fontSizeFS) * factor}
      marginTopNum={fs(marginTopFS) * factor}
      color={color ?? textParams.color}
    />
  );
}

function getBoxStyle(props: SmallButtonProps) {
  const { backgroundColor = smallButtonParams.backgroundColor, makeSmaller } = props;
  const { marginTop, marginLeft, marginRight, borderColor, borderWidth } = props;
  const factor = smallButtonParams[makeSmaller ? 'smaller' : 'usual'].box;
  return {
    marginTop,
    marginLeft,
    marginRight,
    borderColor,
    borderWidth,
    backgroundColor,
    padding: cw(smallButtonParams.paddingCW) * factor,
    paddingHorizontal: cw(smallButtonParams.paddingHorizontalCW) * factor,
    borderRadius: cw() * smallButtonParams.borderRadiusOfWidth * factor,
    minWidth: cw(smallButtonParams.minWidthCW) * factor,
    boxShadow: getShadow(backgroundColor, cw() * smallButtonParams.shadowUnitOfWidth * factor),
  };
}

function getShadow(backgroundColor: string, unit: number): string | undefined {
  const color = smallButtonParams.shadowColors.get(backgroundColor);
  if (!color) return undefined;
  const [near, far] = [2 * unit, 4 * unit];
  const inner = `inset ${-near}px ${-near}px ${near}px ${smallButtonParams.innerShadowColor}`;
  return `0px ${far}px ${far}px ${color}, ${inner}`;
}

function handlePress(props: SmallButtonProps): void {
  const { haptic, onPress, goTo, url } = props;
  if (haptic !== null) doHaptic(haptic);
  const buttonId = getButtonId(props);
  logButtonPressToState(buttonId, 'Standard button');
  gState.buttonPressHistory.push(`SB-${buttonId} <${gState.activePage}>`);
  if (onPress) onPress();
  else if (goTo) goPage(goTo);
  else if (!url) throw new Error(`7dd7ff6b8d, ${buttonId}`);
}
