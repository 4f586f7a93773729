import type { ReactElement } from 'react';
import type { VectorPathProps } from './VectorPath';

export function VectorPath({ path, width, height, viewBox, ...colors }: VectorPathProps): ReactElement {
  return (
    <svg width={width} height={height} viewBox={viewBox} aria-hidden="true" style={{ display: 'block' }}>
      <path
        d={path}
        strokeLinecap="round"
        strokeLinejoin="miter"
        vectorEffect="non-scaling-stroke"
        {...colors}
      />
    </svg>
  );
}
