import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { Div } from '@/components/generic/Div';
import type { PictureSource } from '@/components/generic/div/DivPicture';
import { cw } from '@/layout/units';
import { homePageLayoutParams } from '@/pages/home/homePageLayoutParams';
import type { PathIllustrationEntry } from './modulePathIllustrationsBase';

const pathIllustrationParams = {
  anchor: { position: 'absolute', top: '50%', left: '50%', width: 0, height: 0, zIndex: -1 },
  maskColor: 'white',
  maskColorTransparent: 'rgba(255,255,255,0)',
} as const;

interface PathIllustrationProps extends PathIllustrationEntry {
  /** Horizontal distance between the centers of tile and picture, in pixels. */
  xOffset: number;
  flip: boolean;
  shouldShowColor: boolean;
}

/** A picture beside the path, positioned absolutely and behind its tile. */
export function PathIllustration(props: PathIllustrationProps): ReactElement {
  const { asset, cwWidth, cwDown, xOffset, flip, rotation = 0, shouldShowColor } = props;
  const widthToHeight = useWidthToHeight(asset, props.widthToHeight);
  const width = cw(cwWidth);
  const height = width / (widthToHeight ?? 1);
  const isGrey = homePageLayoutParams.turnIllustrationsGrey && !shouldShowColor;
  const side = flip ? -1 : 1;
  return (
    <View aria-hidden style={{ ...pathIllustrationParams.anchor, pointerEvents: 'none' }}>
      <View
        style={{
          position: 'absolute',
          left: xOffset - width / 2,
          top: cw(cwDown) - height / 2,
          width,
          height,
          opacity: widthToHeight ? 1 : 0,
        }}
      >
        <View
          style={{
            transform: [{ scaleX: side }, { rotate: `${side * rotation * 360}deg` }],
            filter: isGrey ? 'grayscale(1)' : undefined,
          }}
        >
          <Div source={asset} widthNum={width} heightNum={height} />
        </View>
        <Masks {...props} />
      </View>
    </View>
  );
}

/** Returns the given aspect ratio, else the picture's. Undefined while the picture loads. */
function useWidthToHeight(asset: PictureSource, given?: number): number | undefined {
  const [learned, setLearned] = useState<number>();
  const { uri, width, height } = given ? {} : describe(asset);
  const known = given ?? (width && height ? width / height : undefined);
  const addressToAsk = known ? undefined : uri;
  useEffect(() => {
    setLearned(undefined);
    if (!addressToAsk) return;
    let isGone = false;
    const learn = (pictureWidth: number, pictureHeight: number) => {
      if (!isGone) setLearned(pictureWidth / pictureHeight);
    };
    // The picture stays invisible if its size can't be read
    Image.getSize(addressToAsk, learn, () => {});
    return () => {
      isGone = true;
    };
  }, [addressToAsk]);
  return known ?? learned;
}

interface PictureDescription {
  uri?: string;
  width?: number;
  height?: number;
}

function describe(asset: PictureSource): PictureDescription {
  if (typeof asset === 'string') return { uri: asset };
  if (typeof asset === 'number') return Image.resolveAssetSource(asset) ?? {};
  return asset as PictureDescription;
}

/** White covers over cropped edges of a picture, with a soft transition. */
function Masks({ offBottom, offLeft, offRight, cwCutGradient }: PathIllustrationEntry): ReactNode {
  return (
    <>
      <Mask side="bottom" inner="top" share={offBottom} fadeCW={cwCutGradient} />
      <Mask side="left" inner="right" share={offLeft} fadeCW={cwCutGradient} />
      <Mask side="right" inner="left" share={offRight} fadeCW={cwCutGradient} />
    </>
  );
}

type Side = 'top' | 'bottom' | 'left' | 'right';

function Mask(props: { side: Side; inner: Side; share?: number; fadeCW?: number }): ReactNode {
  const { side, inner, share, fadeCW } = props;
  if (!share) return null;
  const { maskColor, maskColorTransparent } = pathIllustrationParams;
  const colors = side === 'left' ? [maskColor, maskColorTransparent] : [maskColorTransparent, maskColor];
  const isRow = side === 'bottom';
  const area = { position: 'absolute', ...(isRow ? { left: 0, right: 0 } : { top: 0, bottom: 0 }) } as const;
  const size = { [isRow ? 'height' : 'width']: `${share * 100}%`, [side]: 0 };
  const fade = isRow
    ? { heightCW: fadeCW, topDownGradient: colors }
    : { widthCW: fadeCW, leftRightGradient: colors };
  return (
    <View style={{ ...area, ...size, backgroundColor: maskColor }}>
      {!!fadeCW && <Div {...fade} extraStyleParams={{ ...area, [inner]: -cw(fadeCW) }} />}
    </View>
  );
}
