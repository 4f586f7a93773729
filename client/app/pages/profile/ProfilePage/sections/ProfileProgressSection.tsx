import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { getFontScale } from '@/layout/fontScale';
import { cw, standardWidth } from '@/layout/units';
import { getLUHs } from '@/state/progress/getLUH';
import { getNumberOfPoints } from '@/state/progress/howFar/getNumberOfPoints';
import { getStreakCount, getStreakCountRecord } from '@/state/streaks/getStreakCount';
import { trans } from '@/texts/trans';
import { type paramsProfilePage, profilePageStyleParams, type SectionParams } from '../paramsProfilePage';

import { ProfileSectionHeader } from './ProfileSectionHeader';
import { ProfileStreakWeekRow } from './ProfileStreakWeekRow';

type Params = SectionParams<'progressSection'>;

export function ProfileProgressSection({ params }: { params: Params }): ReactElement {
  return (
    <Div alignItems="center">
      <ProfileSectionHeader text={trans('Your progress')} params={params.header} />
      <Div alignItems="center" gapCW={profilePageStyleParams.gapProgressSectionCW}>
        {getStreakCount() > 0 && <WeekStreakBox params={params.weekStreakBox} />}
        <StatsRow params={params.statsRow} />
        <ProfileTotalSignsCard params={params.totalSignsCard} />
      </Div>
    </Div>
  );
}

function WeekStreakBox({ params }: { params: Params['weekStreakBox'] }): ReactElement {
  const { streakWeekRow, paddingVerticalCW, paddingVerticalWithPillCW, ...box } = params;
  const hasPill = getStreakCount() >= streakWeekRow.daysForPill;
  return (
    <Div
      {...box}
      borderGradient={[...box.borderGradient]}
      paddingVerticalCW={hasPill ? paddingVerticalWithPillCW : paddingVerticalCW}
      makeStandardWidth
      backgroundColor="white"
    >
      <ProfileStreakWeekRow params={streakWeekRow} />
    </Div>
  );
}

function StatsRow({ params }: { params: Params['statsRow'] }): ReactElement {
  const room = standardWidth() - cw(params.gapCW);
  const widthTotalPoints = (room * params.totalPointsWidthPercent) / 100;
  return (
    <Div makeStandardWidth flexDirection="row" gapCW={params.gapCW}>
      <ProfileStatBox
        label={trans('Total points')}
        value={String(getNumberOfPoints() ?? 0)}
        widthNum={widthTotalPoints}
        params={params}
      />
      <ProfileRecordStreakBox widthNum={room - widthTotalPoints} params={params} />
    </Div>
  );
}

interface ProfileStatBoxProps {
  label: string;
  value: string;
  widthNum: number;
  params: Params['statsRow'];
}

function ProfileStatBox({ label, value, widthNum, params }: ProfileStatBoxProps): ReactElement {
  const { heightCW, borderWidthCW, borderRadiusCW, totalPointsBox, cardText } = params;
  return (
    <Div
      widthNum={widthNum}
      minHeightCW={heightCW}
      {...{ borderWidthCW, borderRadiusCW }}
      borderGradient={[...totalPointsBox.borderGradient]}
      backgroundColor="white"
      putContentCenter
    >
      <LabelAndValue label={label} value={value} params={cardText} />
    </Div>
  );
}

interface ProfileRecordStreakBoxProps {
  widthNum: number;
  params: Params['statsRow'];
}

function ProfileRecordStreakBox({ widthNum, params }: ProfileRecordStreakBoxProps): ReactElement {
  const { heightCW, borderWidthCW, borderRadiusCW, recordStreakBox, cardText } = params;
  const { textWidthCW, textMarginLeftCW, fontScaleWithoutPicture, picture } = recordStreakBox;
  const days = getStreakCountRecord();
  const text = (
    <LabelAndValue
      label={trans('Record streak')}
      value={days === 1 ? trans('1 day') : trans('[n] days (more than one)', days)}
      params={cardText}
    />
  );
  const hasPicture = getFontScale() < fontScaleWithoutPicture;
  return (
    <Div
      widthNum={widthNum}
      minHeightCW={heightCW}
      {...{ borderWidthCW, borderRadiusCW }}
      borderGradient={[...recordStreakBox.borderGradient]}
      backgroundColor="white"
      flexDirection="row"
      alignItems="center"
      justifyContent={hasPicture ? 'space-between' : 'center'}
    >
      {hasPicture ? (
        <>
          <Div widthCW={textWidthCW} marginLeftCW={textMarginLeftCW}>
            {text}
          </Div>
          <Div {...picture} />
        </>
      ) : (
        text
      )}
    </Div>
  );
}

function ProfileTotalSignsCard({ params }: { params: Params['totalSignsCard'] }): ReactElement {
  const { heightCW, picture, cardText, ...box } = params;
  const signs = getLUHs().length;
  return (
    <Div
      {...box}
      borderGradient={[...box.borderGradient]}
      makeStandardWidth
      minHeightCW={heightCW}
      backgroundColor="white"
      flexDirection="row"
      alignItems="center"
    >
      <Div {...picture} />
      <Div flexGrow extraStyleParams={{ flexShrink: 1 }}>
        <LabelAndValue
          label={trans('Total signs learned')}
          value={signs === 1 ? trans('1 sign') : trans('[n] signs (more than one)', signs)}
          params={cardText}
        />
      </Div>
      <Div widthCW={picture.sizeCW + picture.marginRightCW} />
    </Div>
  );
}

interface LabelAndValueProps {
  label: string;
  value: string;
  params: typeof paramsProfilePage.progressSection.statsRow.cardText;
}

function LabelAndValue({ label, value, params }: LabelAndValueProps): ReactElement {
  const { label: labelStyle, value: valueStyle, ...box } = params;
  return (
    <Div alignItems="center" {...box}>
      <Div text={label} {...labelStyle} textAlignCenter />
      <Div text={value} {...valueStyle} textAlignCenter />
    </Div>
  );
}
