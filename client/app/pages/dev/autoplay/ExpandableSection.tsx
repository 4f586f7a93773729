import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { copyTextToClipboard } from '@/platform/outside/clipboard';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { autoPlayResultsParams as params } from './autoPlayResultsParams';

const MS_FLASH = 1500;

/** Whether each section is open. Outlives the page. */
const expanded = { grandTour: true, errors: true, reports: false, pages: false };

export type SectionId = keyof typeof expanded;

interface ExpandableSectionProps {
  id: SectionId;
  title: string;
  textToCopy?: string;
  onToggle: () => void;
  children: ReactNode;
}

export function ExpandableSection({
  id,
  title,
  textToCopy,
  onToggle,
  children,
}: ExpandableSectionProps): ReactElement {
  const isExpanded = expanded[id];
  const toggle = () => {
    expanded[id] = !isExpanded;
    onToggle();
  };
  return (
    <Div {...params.box}>
      <Div {...params.row} backgroundColor={isExpanded ? params.colors.active : undefined} borderRadiusCW={8}>
        <Div
          text={`${isExpanded ? '▼' : '▶'} ${title}`}
          aria-expanded={isExpanded}
          {...params.boldText}
          minHeightNum={44}
          justifyContent="center"
          flexGrow
          onPress={toggle}
        />
        {textToCopy && <CopyButton text={textToCopy} />}
      </Div>
      {isExpanded && children}
    </Div>
  );
}

export function CopyButton({ text }: { text: string }): ReactElement {
  const copy = async () => {
    if (await copyTextToClipboard(text)) setFlashMessage('Copied 📋', MS_FLASH);
  };
  return <Div text="📋" aria-label="Copy" {...params.link} onPress={copy} />;
}
