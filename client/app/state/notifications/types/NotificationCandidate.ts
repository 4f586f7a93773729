import type { MacroType } from './NotificationType';

interface CandidateFields {
  type: string;
  macroType: MacroType;
  header?: string;
  subHeader?: string;
  cantShowReason?: string;
  error?: unknown;
}

/** The text of one type of reminder for a slot, or why it has none. */
export class NotificationCandidate {
  constructor(private readonly fields: CandidateFields) {}

  getType(): string {
    return this.fields.type;
  }

  getMacroType(): MacroType {
    return this.fields.macroType;
  }

  getHeader(): string | undefined {
    return this.fields.header;
  }

  getSubHeader(): string | undefined {
    return this.fields.subHeader;
  }

  getCantShowReason(): string | undefined {
    return this.fields.cantShowReason ?? (this.fields.error ? 'Error' : undefined);
  }

  getIfCanShow(): boolean {
    return !this.getCantShowReason();
  }
}
