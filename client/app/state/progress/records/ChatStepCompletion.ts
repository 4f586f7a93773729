import { ensureDateClass } from '@/state/time/time';
import type { StoredRecord } from './storedRecord';

/** A completed step of a chat. */
export class ChatStepCompletion {
  when: Date;
  chatStepId: number;
  textOfChosenOption?: string;
  luIdOfChosenOption?: string;
  idOfNextChatStep?: number;

  constructor(stored: StoredRecord) {
    if (!stored.when) throw new Error('f057535177');
    if (!stored.chatStepId) throw new Error('1731193a4a');
    this.when = ensureDateClass(stored.when);
    this.chatStepId = stored.chatStepId;
    if (stored.textOfChosenOption) this.textOfChosenOption = stored.textOfChosenOption;
    if (stored.luIdOfChosenOption) this.luIdOfChosenOption = stored.luIdOfChosenOption;
    if (stored.idOfNextChatStep) this.idOfNextChatStep = stored.idOfNextChatStep;
  }

  getWhen(): Date {
    return this.when;
  }

  getChatStepId(): number {
    return this.chatStepId;
  }

  getTextOfChosenOption(): string | undefined {
    return this.textOfChosenOption;
  }

  getLuIdOfChosenOption(): string | undefined {
    return this.luIdOfChosenOption;
  }

  getIdOfNextChatStep(): number | undefined {
    return this.idOfNextChatStep;
  }
}
