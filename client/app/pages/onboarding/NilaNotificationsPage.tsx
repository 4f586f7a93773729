import { Button } from '@/components/generic/button/Button';
import { ColumnWithFooter } from '@/components/screen/ColumnWithFooter';
import { createPage } from '../Page';
import { nilaNotificationsPageSettings } from './guidePageSettings';
import { IosNotificationAlert } from './IosNotificationAlert';
import { sayNotNowToReminders, sayYesToReminders } from './reminderAnswers';

/** Asks whether the learner wants reminders, before the system's permission dialog. */
export const NilaNotificationsPage = createPage(
  'NilaNotificationsPage',
  nilaNotificationsPageSettings,
  () => {
    const button = (
      <Button textId="Remind me to practice" onPress={sayYesToReminders} setScreenBottomMargin />
    );
    return (
      <ColumnWithFooter footer={button}>
        <IosNotificationAlert onPressAllow={sayYesToReminders} onPressDontAllow={sayNotNowToReminders} />
      </ColumnWithFooter>
    );
  },
);
