import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { PageSettings } from '@/navFlow/PageSettings';
import { build } from '@/platform/device/build';
import { createPage } from '../../Page';
import { FontCards } from './FontCards';
import { GradientLab } from './GradientLab';
import { ProgressBarMocks } from './ProgressBarMocks';
import { Divider } from './Samples';

const params = { backgroundColor: '#F7F7F7', paddingNum: 16, titleSize: 22, subtitleSize: 14 };

const PLATFORM = build.isIos ? 'iOS' : 'non-iOS';

/** Samples that devices may render differently: gradients, clipped corners, fonts. */
export const DevTempPage = createPage('DevTempPage', new PageSettings({}), () => (
  <Div makeScreenSize makeScrollable backgroundColor={params.backgroundColor}>
    <Div paddingNum={params.paddingNum}>
      <Section
        title="Progress Bar Mocks (40% progress)"
        subtitle={`Testing progress bar gradient rendering. Platform: ${PLATFORM}`}
      >
        <ProgressBarMocks />
      </Section>
      <Divider />
      <Section title="Gradient lab" subtitle={`Testing \`Div\` gradient rendering. Platform: ${PLATFORM}`}>
        <GradientLab />
      </Section>
      <Divider />
      <Section
        title="Font width permutations"
        subtitle="Each card is a (fontFamily × fontWeight) combo. Width is measured on the sample text (single line, horizontally scrollable)."
      >
        <FontCards />
      </Section>
    </Div>
  </Div>
));

interface SectionProps {
  title: string;
  subtitle: string;
  children: ReactNode;
}

function Section({ title, subtitle, children }: SectionProps): ReactElement {
  return (
    <>
      <Div text={title} makeBold fontSizeNum={params.titleSize} marginTopNum={params.paddingNum} />
      <Div text={subtitle} fontSizeNum={params.subtitleSize} />
      {children}
    </>
  );
}
