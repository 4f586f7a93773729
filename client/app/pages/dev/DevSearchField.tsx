import { type ReactElement, useEffect, useRef, useState } from 'react';
import { TextInput } from 'react-native';
import { Div } from '@/components/generic/Div';
import { cw, fs, standardWidth } from '@/layout/units';

const params = {
  heightCW: 34,
  paddingCW: 8,
  color: '#23292C',
  borderColor: '#c4c9cc',
  borderColorFocused: '#69b6ff',
  /** Keeps the focus style for a moment, so that it doesn't flicker when a result is pressed. */
  blurDelayMs: 150,
};

interface DevSearchFieldProps {
  divId: string;
  placeholder: string;
  value: string;
  fontSizeFS: number;
  onChange: (text: string) => void;
  onEscape?: () => void;
  autoFocus?: boolean;
}

/** A search field for developer tools. */
export function DevSearchField({
  divId,
  placeholder,
  value,
  fontSizeFS,
  onChange,
  onEscape,
  autoFocus,
}: DevSearchFieldProps): ReactElement {
  const [isFocused, setIsFocused] = useState(false);
  const blurTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(blurTimer.current), []);
  return (
    <Div
      divId={divId}
      widthNum={standardWidth()}
      heightCW={params.heightCW}
      paddingHorizontalCW={params.paddingCW}
      putSelfCenterHorizontal
      justifyContent="center"
      backgroundColor="white"
      borderRadiusCW={6}
      borderWidthNum={1}
      borderColor={isFocused ? params.borderColorFocused : params.borderColor}
    >
      <TextInput
        aria-label={placeholder}
        placeholder={placeholder}
        value={value}
        onChangeText={onChange}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && onEscape?.()}
        autoFocus={autoFocus}
        onFocus={() => {
          clearTimeout(blurTimer.current);
          setIsFocused(true);
        }}
        onBlur={() => {
          blurTimer.current = setTimeout(() => setIsFocused(false), params.blurDelayMs);
        }}
        autoCapitalize="none"
        autoCorrect={false}
        style={{
          fontFamily: 'Regular',
          fontSize: fs(fontSizeFS),
          height: cw(params.heightCW),
          padding: 0,
          color: params.color,
          // The border shows the focus
          outlineWidth: 0,
        }}
      />
    </Div>
  );
}
