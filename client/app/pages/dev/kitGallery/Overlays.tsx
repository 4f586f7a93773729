import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { ModalOptionsObj } from '@/components/generic/overlay/ModalOptionsObj';
import { PopupBoxObj } from '@/components/generic/overlay/PopupBoxObj';
import { setAlertDropup } from '@/components/generic/overlay/setAlertDropup';
import { TextInputDropup } from '@/components/generic/overlay/TextInputDropup';
import { TextOptionsDropup } from '@/components/generic/overlay/TextOptionsDropup';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { setFlashMessage } from '@/state/core/setFlashMessage';

const long =
  'This is a long message that somebody wrote with a lot of *patience* for those who read it. '.repeat(14);

function openSheet(content: ReactElement): void {
  gState.dropupContent = content;
  notify('dropupBox');
}

function openPopup(popup: PopupBoxObj): void {
  gState.popupBoxObj = popup;
  notify('Popup box was added or removed');
}

function closePopup(): void {
  gState.popupBoxObj = null;
  notify('Popup box was added or removed');
}

function openModalOptions(): void {
  const choose = (text: string) => {
    gState.modalOptionObj = null;
    notify('Popup box was added or removed');
    setFlashMessage(`Chose ${text}`);
  };
  const texts = [
    'The video does not play',
    'The sign is wrong',
    'Something else that takes more than one line to say',
  ];
  gState.modalOptionObj = new ModalOptionsObj(texts.map((text) => ({ text, fun: () => choose(text) })));
  notify('Popup box was added or removed');
}

const openers: Record<string, () => void> = {
  Alert: () => setAlertDropup('Your friend has *not* answered yet.'),
  'Long alert': () => setAlertDropup(long),
  Question: () =>
    openSheet(
      <TextOptionsDropup
        headerText="Delete collection"
        bodyText="Do you want to delete this collection?"
        onPressYes={() => setAlertDropup('It is gone.')}
        onPressNo={() => setFlashMessage('Kept')}
      />,
    ),
  'Text input': () =>
    openSheet(
      <TextInputDropup buttonTextId="Create" onSubmit={(title) => setFlashMessage(`Created "${title}"`)} />,
    ),
  'Pop-up box': () =>
    openPopup(
      new PopupBoxObj({
        headerText: "It's time for you to try now!",
        text: 'Show the sign in front of a mirror, and take your time.',
        textAlign: 'center',
        button1Text: 'Not now',
        button1Type: 'SEE-THROUGH',
        button1OnPress: closePopup,
        button2Text: 'OK',
        button2Type: 'ORANGE',
        button2OnPress: closePopup,
      }),
    ),
  'Pop-up with a field': () =>
    openPopup(
      new PopupBoxObj({
        headerText: 'How shall we call it?',
        text: long,
        inputFieldObj: new InputFieldObj({ id: 'collection-title' }),
        button1Text: 'OK',
        button1Type: 'ORANGE',
        button1OnPress: closePopup,
        closableOnClickOutside: true,
        backdropId: 'DARK',
      }),
    ),
  'Modal options': openModalOptions,
  'Flash message': () => setFlashMessage('Something went wrong'),
  'Green flash message': () => setFlashMessage('Issue successfully reported!', 4000, { makeGreen: true }),
  'Blue flash message': () => setFlashMessage('A short note', 4000, { makeBlue: true }),
  'Long flash message': () => setFlashMessage(long),
};

export function Overlays(): ReactElement {
  return (
    <>
      {Object.entries(openers).map(([name, open]) => (
        <Button key={name} text={name} onPress={open} marginBottom={12} />
      ))}
    </>
  );
}
