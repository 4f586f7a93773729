import { PageSettings } from '@/navFlow/PageSettings';

/** Of the pages on which learners practise. */
export const repetitionPageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  onLeaveForNewPage: (nextPage) => {
    if (nextPage !== 'FinishedRepetitionPage') globalThis.logActivityLeave?.('Leaving page');
  },
});
