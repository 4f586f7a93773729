import type { ReactElement } from 'react';
import { Button } from '@/components/generic/Button';
import { Div } from '@/components/generic/Div';
import { goPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { pageNames } from '@/navFlow/pageNames';
import { getNextLesson } from '@/state/content/getNextLesson';
import { gState } from '@/state/core/gState';
import { Page } from '../Page';

const settings = new PageSettings({ path: '/' });

/** Stands in for the course map: the next lesson, and a way to every page. */
export class PlainHomePage extends Page {
  constructor(props: object) {
    super(props, 'HomePage', settings);
    gState.isInOnboarding = false;
  }

  render(): ReactElement {
    const lesson = getNextLesson();
    return (
      <Div makeNonNavbarSize makeScrollable paddingCW={24} alignItems="center">
        <Div sourceId="Illustration_Dog_Happy1" widthCW={140} marginTopCW={24} />
        {lesson && (
          <>
            <Div
              text={lesson.getTitle()}
              fontSizeFS={22}
              boldLevel={4}
              marginVerticalCW={16}
              textAlignCenter
            />
            <Button text="Start the lesson" onPress={() => globalThis.enterLesson?.(lesson)} />
          </>
        )}
        <Div text="All pages" fontSizeFS={14} color="#757575" marginTopCW={32} marginBottomCW={8} />
        {pageNames.map((name) => (
          <Div
            key={name}
            text={name}
            fontSizeFS={14}
            color="#0C8DAE"
            paddingVerticalCW={12}
            onPress={() => goPage(name)}
          />
        ))}
      </Div>
    );
  }
}
