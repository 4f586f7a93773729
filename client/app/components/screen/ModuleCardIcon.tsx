import type { ReactNode } from 'react';
import { collectionIcons } from '@/assets/collectionIcons';
import { Div } from '@/components/generic/Div';

interface ModuleCardIconProps {
  iconId: string;
  heightCW: number;
  marginTopCW: number;
}

export function ModuleCardIcon({ iconId, heightCW, marginTopCW }: ModuleCardIconProps): ReactNode {
  if (!Object.hasOwn(collectionIcons, iconId)) return null;
  const source = collectionIcons[iconId as keyof typeof collectionIcons];
  return <Div source={source} sizeCW={heightCW} marginTopCW={marginTopCW} overflow="visible" />;
}
