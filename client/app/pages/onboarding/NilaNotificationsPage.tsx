import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { ColumnWithFooter } from '@/components/screen/ColumnWithFooter';
import { Page } from '../Page';
import { nilaNotificationsPageSettings } from './guidePageSettings';
import { IosNotificationAlert } from './IosNotificationAlert';
import { sayNotNowToReminders, sayYesToReminders } from './reminderAnswers';

/** Asks whether the learner wants reminders, before the system's permission dialog. */
export class NilaNotificationsPage extends Page {
  constructor(props: object) {
    super(props, 'NilaNotificationsPage', nilaNotificationsPageSettings);
  }

  render(): ReactElement {
    const button = (
      <Button textId="Remind me to practice" onPress={sayYesToReminders} setScreenBottomMargin />
    );
    return (
      <ColumnWithFooter footer={button}>
        <IosNotificationAlert onPressAllow={sayYesToReminders} onPressDontAllow={sayNotNowToReminders} />
      </ColumnWithFooter>
    );
  }
}
