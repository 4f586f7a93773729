import type { ReactElement } from 'react';
import type { AssetId } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { ColumnWithFooter } from '@/components/screen/ColumnWithFooter';
import { palette } from '@/layout/palette';
import type { TextId } from '@/texts/table';
import { createPage } from '../Page';
import { ContinueButton } from './ContinueButton';
import { nilaWhatYouAchievePageSettings } from './guidePageSettings';

interface Achievement {
  iconId: AssetId;
  iconSizeCW: number;
  headerId: TextId;
  subHeaderId: TextId;
  color: string;
}

const achievements: Achievement[] = [
  {
    iconId: 'TwoHands',
    iconSizeCW: 49.5,
    headerId: 'Sign with confidence',
    subHeaderId: 'Learn from Deaf native signers, built for real communication',
    color: '#E8743B',
  },
  {
    iconId: 'Books',
    iconSizeCW: 34,
    headerId: 'Grow your vocabulary',
    subHeaderId: 'Learn new signs and sentences through short, fun exercises',
    color: palette.blue.dark,
  },
  {
    iconId: 'TwoBooks',
    iconSizeCW: 36,
    headerId: 'Build a learning habit',
    subHeaderId: 'Practice with a sign dictionary, flashcards, and fingerspelling',
    color: '#2F8F6F',
  },
];

const whatYouAchieveParams = {
  distanceCW: 28,
  gapCW: 16,
  icon: { widthCW: 50, heightCW: 30 },
  header: { fontSizeFS: 19.5, boldLevel: 2.5, maxFontScale: 1.25 },
  subHeader: { fontSizeFS: 15, lineHeightFS: 19.5, maxFontScale: 1.25, color: '#474A4E', marginTopCW: 4 },
};

/** The last onboarding page: what the learner can achieve. */
export const NilaWhatYouAchievePage = createPage(
  'NilaWhatYouAchievePage',
  nilaWhatYouAchievePageSettings,
  () => (
    <ColumnWithFooter footer={<ContinueButton />}>
      <Div makeStandardWidth gapCW={whatYouAchieveParams.distanceCW} paddingVerticalCW={16}>
        {achievements.map((achievement) => (
          <AchievementRow key={achievement.iconId} {...achievement} />
        ))}
      </Div>
    </ColumnWithFooter>
  ),
);

function AchievementRow({ iconId, iconSizeCW, headerId, subHeaderId, color }: Achievement): ReactElement {
  const { gapCW, icon, header, subHeader } = whatYouAchieveParams;
  return (
    <Div flexDirection="row" gapCW={gapCW}>
      <Div {...icon} putContentCenter>
        <Div sourceId={iconId} sizeCW={iconSizeCW} />
      </Div>
      <Div extraStyleParams={{ flexShrink: 1 }}>
        <Div textId={headerId} color={color} {...header} />
        <Div textId={subHeaderId} {...subHeader} />
      </Div>
    </Div>
  );
}
