import type { ReactNode } from 'react';

export function TaskInConversation(): ReactNode {
  return null;
}
