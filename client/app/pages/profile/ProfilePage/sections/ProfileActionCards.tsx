import type { ReactElement } from 'react';
import type { AssetId } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { SinkingCard } from '@/components/generic/SinkingCard';
import { standardWidth } from '@/layout/units';
import { settings } from '@/state/core/settings';
import type { TextId } from '@/texts/table';
import { trans } from '@/texts/trans';
import type { ActionRowParams } from '../paramsProfilePage';

interface ProfileActionCardProps {
  sourceId: AssetId;
  text: string;
  onPress: () => void;
  params: ActionRowParams;
}

/** A pressable card for one action. */
function ProfileActionCard({ sourceId, text, onPress, params }: ProfileActionCardProps): ReactElement {
  const { borderColor } = params;
  return (
    <SinkingCard
      label={`Profile-action ${text}`}
      widthNum={standardWidth()}
      depthCW={params.depthCW}
      edgeColor={borderColor}
      borderRadiusCW={params.borderRadiusCW}
      face={{
        minHeightCW: params.heightCW,
        paddingHorizontalCW: params.paddingHorizontalCW,
        gapCW: params.gapCW,
        flexDirection: 'row',
        alignItems: 'center',
        backgroundColor: params.backgroundColor,
        borderWidthCW: 1,
        borderColor,
      }}
      haptic={settings.hapticProfileItem}
      onPress={onPress}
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
    </SinkingCard>
  );
}

interface ProfileActionCardsProps<Id extends string> {
  params: {
    gapCW: number;
    row: ActionRowParams;
    items: readonly { id: Id; sourceId: AssetId; textId: TextId }[];
  };
  onPress: (id: Id) => void;
}

/** A list of action cards. */
export function ProfileActionCards<Id extends string>(props: ProfileActionCardsProps<Id>): ReactElement {
  const { gapCW, row, items } = props.params;
  return (
    <Div gapCW={gapCW}>
      {items.map(({ id, sourceId, textId }) => (
        <ProfileActionCard
          key={id}
          sourceId={sourceId}
          text={trans(textId) as string}
          onPress={() => props.onPress(id)}
          params={row}
        />
      ))}
    </Div>
  );
}
