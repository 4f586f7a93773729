import type { ReactElement } from 'react';
import Svg, { Path } from 'react-native-svg';

export interface VectorPathProps {
  /** SVG path data. */
  path: string;
  width: number;
  height: number;
  viewBox: string;
  fill: string;
  stroke: string;
  strokeWidth: number;
}

/** An SVG path whose stroke width doesn't scale with the view box. */
export function VectorPath({ path, width, height, viewBox, ...colors }: VectorPathProps): ReactElement {
  return (
    <Svg width={width} height={height} viewBox={viewBox}>
      <Path
        d={path}
        strokeLinecap="round"
        strokeLinejoin="miter"
        vectorEffect="non-scaling-stroke"
        {...colors}
      />
    </Svg>
  );
}
