import { type ReactNode, useState } from 'react';
import { Div } from '@/components/generic/Div';
import type { VideoId } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { variantPickerParams } from './collectionEditParams';

interface VariantPickerProps {
  lu: LanguageUnit;
  initialVariant?: VideoId | null;
  onVariantChange: (videoId: VideoId) => void;
  type?: 'IN-LIST';
}

/** Numbered buttons for the variants of a sign. */
export function VariantPicker({ lu, initialVariant, onVariantChange, type }: VariantPickerProps): ReactNode {
  const [ownChoice, setOwnChoice] = useState<VideoId | null>(null);
  const variants = lu.getVariants() ?? [];
  if (variants.length < 2) return null;
  const chosen = ownChoice ?? initialVariant ?? variants[0];
  const { chosenColor, color, borderRadiusCW, box, gapCW, fontSizeFS } =
    variantPickerParams[type ?? 'default'];
  return (
    <Div flexDirection="row" gapCW={gapCW} role="radiogroup">
      {variants.map((variant, index) => (
        <Div
          key={variant}
          role="radio"
          aria-checked={variant === chosen}
          text={String(index + 1)}
          {...box}
          fontSizeFS={fontSizeFS}
          borderRadiusCW={borderRadiusCW}
          backgroundColor={variant === chosen ? chosenColor : color}
          hitSlop={12}
          onPress={() => {
            setOwnChoice(variant);
            onVariantChange(variant);
          }}
        />
      ))}
    </Div>
  );
}
