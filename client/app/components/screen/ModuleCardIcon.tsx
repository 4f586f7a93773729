import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';

interface ModuleCardIconProps {
  iconId: string;
  heightCW: number;
  marginTopCW: number;
}

export function ModuleCardIcon({ iconId, heightCW, marginTopCW }: ModuleCardIconProps): ReactNode {
  if (!Object.hasOwn(collectionIcons, iconId)) return null;
  return (
    <Div source={collectionIcons[iconId]} sizeCW={heightCW} marginTopCW={marginTopCW} overflow="visible" />
  );
}
