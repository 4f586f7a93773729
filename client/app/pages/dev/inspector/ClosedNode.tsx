import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { consoleViewParams } from './consoleNode';

interface ClosedNodeProps {
  /** The ids of the box and of its two lines. */
  divIds: readonly [string, string, string];
  memberCount: number;
  kind: 'arr' | 'set' | 'obj';
  sf: number;
  onOpen: () => void;
}

/** A collapsed list, set or record with its size. A press expands it. */
export function ClosedNode({ divIds, memberCount, kind, sf, onOpen }: ClosedNodeProps): ReactElement {
  const { marginCW, fontSizeFS, fontSizeHintFS } = consoleViewParams;
  return (
    <Div divId={divIds[0]} marginCW={marginCW * sf} putContentCenter onPress={onOpen}>
      <Div
        divId={divIds[1]}
        text={memberCount > 0 ? `${memberCount}-item ${kind}` : `Empty ${kind}`}
        fontSizeFS={fontSizeFS * sf}
      />
      {memberCount > 0 && <Div divId={divIds[2]} text="(click to open)" fontSizeFS={fontSizeHintFS * sf} />}
    </Div>
  );
}
