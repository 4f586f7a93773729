import type { ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Picture } from './Picture';

export interface PictureStackProps {
  /** Image files with the same aspect ratio, the bottom one first. */
  sources: ImageSourcePropType[];
  width: number;
  height: number;
  top?: number;
}

/** Pictures on top of each other, positioned absolutely in their container. */
export function PictureStack({ sources, width, height, top = 0 }: PictureStackProps): ReactElement {
  const style = { position: 'absolute', top, left: 0, width, height } as const;
  return (
    <>
      {sources.map((source, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the place in the stack is what stays
        <Picture key={index} source={source} style={style} />
      ))}
    </>
  );
}
