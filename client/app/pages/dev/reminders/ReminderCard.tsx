import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { notificationTypeRegistry } from '@/state/notifications/types/notificationTypeRegistry';
import type { Notification } from '@/state/progress/records/Notification';
import { formatReminderTime } from './formatReminderTime';

const params = {
  card: {
    backgroundColor: 'white',
    borderWidthNum: 1,
    borderColor: '#dddddd',
    borderRadiusCW: 8,
    paddingCW: 10,
  },
  fontSizeFS: 13,
  errorColor: '#b00020',
};

export function ReminderCard({ notification }: { notification: Notification }): ReactElement {
  const type = notification.getType();
  const macroType = new Map(Object.entries(notificationTypeRegistry)).get(type)?.getMacroType();
  return (
    <Card title={type}>
      {macroType && <Field name="Macro-type" text={macroType} />}
      <Field name="Header" text={notification.getHeader()} />
      <Field name="Main content" text={notification.getSubHeader()} />
      <Field name="Scheduled" text={formatReminderTime(notification.getWhen())} />
    </Card>
  );
}

/** Shows the texts of a reminder type, whether or not it would be sent today. */
export function ReminderTypeCard({ type }: { type: string }): ReactElement {
  const entry = notificationTypeRegistry[type]!;
  return <Card title={entry.getInactive() ? `${type} (INACTIVE)` : type}>{preview()}</Card>;

  function preview(): ReactNode {
    try {
      const candidate = entry.candidateGenerator({ macroType: entry.getMacroType() });
      return (
        <>
          <Field name="Header" text={candidate.getHeader() ?? ''} />
          <Field name="Main content" text={candidate.getSubHeader() ?? candidate.getCantShowReason() ?? ''} />
        </>
      );
    } catch (error) {
      return <Div text={String(error)} fontSizeFS={params.fontSizeFS} color={params.errorColor} />;
    }
  }
}

function Card({ title, children }: { title: string; children: ReactNode }): ReactElement {
  return (
    <Div {...params.card} gapCW={4}>
      <Div text={title} fontSizeFS={params.fontSizeFS} makeBoldest />
      {children}
    </Div>
  );
}

function Field({ name, text }: { name: string; text: string }): ReactElement {
  return <Div text={`*${name}:* ${text}`} boldLevelHighlightedSegments={4} fontSizeFS={params.fontSizeFS} />;
}
