import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import type { AssetId } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { cw, standardWidth } from '@/layout/units';
import { settings } from '@/state/core/settings';
import type { ActionRowParams } from '../paramsProfilePage';

interface ProfileActionCardProps {
  sourceId: AssetId;
  text: string;
  onPress: () => void;
  params: ActionRowParams;
}

/** A bar that sinks into its edge while it is pressed. */
export function ProfileActionCard({ sourceId, text, onPress, params }: ProfileActionCardProps): ReactElement {
  const [isPressedIn, setIsPressedIn] = useState(false);
  const { heightCW, depthCW, borderRadiusCW, borderColor } = params;
  return (
    <View style={{ paddingTop: isPressedIn ? cw(depthCW) : 0, paddingBottom: isPressedIn ? 0 : cw(depthCW) }}>
      <Div
        label={`Profile-action ${text}`}
        widthNum={standardWidth()}
        minHeightCW={heightCW}
        paddingHorizontalCW={params.paddingHorizontalCW}
        gapCW={params.gapCW}
        flexDirection="row"
        alignItems="center"
        backgroundColor={params.backgroundColor}
        borderRadiusCW={borderRadiusCW}
        borderWidthCW={1}
        borderColor={borderColor}
        boxShadow={isPressedIn ? undefined : `0px ${cw(depthCW)}px 0px ${borderColor}`}
        activeOpacity={1}
        haptic={settings.hapticProfileItem}
        onPress={onPress}
        onPressIn={() => setIsPressedIn(true)}
        onPressOut={() => setIsPressedIn(false)}
      >
        <Div sourceId={sourceId} sizeCW={params.sizeIconCW} />
        <Div
          text={text}
          fontSizeFS={params.fontSizeFS}
          color={params.textColor}
          makeBold
          flexGrow
          extraStyleParams={{ flexShrink: 1 }}
        />
        <Div sourceId="CharetRight" sizeCW={params.sizeIconCW} />
      </Div>
    </View>
  );
}
