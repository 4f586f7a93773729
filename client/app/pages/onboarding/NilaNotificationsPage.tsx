import type { ReactElement } from 'react';
import { Button } from '@/components/generic/Button';
import { Page } from '../Page';
import { ColumnWithFooter } from './ColumnWithFooter';
import { nilaNotificationsPageSettings } from './guidePageSettings';
import { IosNotificationAlert } from './IosNotificationAlert';
import { sayNotNowToReminders, sayYesToReminders } from './reminderAnswers';

/** Asks whether reminders are welcome, before the system asks. */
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
