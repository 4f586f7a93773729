import { type ModalOption, ModalOptionsObj } from '@/components/generic/overlay/ModalOptionsObj';
import { getDiagnosticParams } from '@/state/analytics/getDiagnosticParams';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import type { TextId } from '@/texts/table';
import { trans } from '@/texts/trans';
import { type ComplaintId, sendAutomatedFeedback } from './sendAutomatedFeedback';

type Complaint = [textId: TextId, complaintId: ComplaintId];

/** Opens the problem report, with options that fit the current screen. */
export function openFeedbackDialogue(): void {
  gState.modalOptionObj = new ModalOptionsObj(getComplaints().map(toOption));
  notify('Popup box was added or removed');
}

function toOption([textId, complaintId]: Complaint): ModalOption {
  return { text: trans(textId) as string, fun: () => sendAutomatedFeedback(complaintId) };
}

function getComplaints(): Complaint[] {
  const { luIdArr, luFlowCount, luId, taskWasSubmitted, answerNotCorrect } = getDiagnosticParams();
  const complaints: Complaint[] = [];
  if (luIdArr || Number(luFlowCount) >= 2) {
    complaints.push(
      ['There is a wrong sign.', 'Wrong sign (among multiple)'],
      ['A sign is not quite right.', 'Sign not quite right (among multiple)'],
    );
  } else if (luId) {
    complaints.push(
      ['The sign is wrong.', 'Wrong sign'],
      ['The sign is not quite right.', 'Sign not quite right'],
    );
  }
  if (taskWasSubmitted && answerNotCorrect) {
    complaints.push(['My answer should have been accepted.', 'Answer should be accepted']);
  }
  return [...complaints, ['Something else is wrong.', 'Something else']];
}

/** Handles the flag icon. Pages can replace what it does. */
export function onPressFlagIcon(): void {
  const handler = gState.activePageSettings?.getOnPressFlagIcon();
  if (handler) handler();
  else openFeedbackDialogue();
}
