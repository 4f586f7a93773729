import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';

const params = {
  heightCW: 30,
  paddingHorizontalCW: 8,
  borderRadiusCW: 8,
  fontSizeFS: 12,
  color: '#1d3746',
  activeColor: '#d1edff',
};

interface ToolButtonProps {
  text: string;
  /** Spoken label, for texts that are only symbols. */
  name?: string;
  isActive?: boolean;
  onPress: () => void;
}

/** A small button of the developer tools. */
export function ToolButton({ text, name = text, isActive, onPress }: ToolButtonProps): ReactElement {
  const { activeColor, ...look } = params;
  return (
    <Div
      {...look}
      text={text}
      aria-label={name}
      onPress={onPress}
      putContentCenter
      backgroundColor={isActive ? activeColor : undefined}
      makeBoldest
      noWrap
    />
  );
}
