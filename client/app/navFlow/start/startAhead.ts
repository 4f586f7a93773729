import { build } from '@/platform/device/build';
import { askServerAhead } from '@/state/content/data/fetchAndSaveContentData';
import { getCourse } from '@/state/content/getCourse';
import { prodWrap } from '@/state/core/prodWrap';
import { prepareSigns } from '@/state/signs/ahead/prepareNextSigns';
import { getIfSomethingIsStored } from './initShared';

/**
 * In a browser, before the app draws anything: what the first page has to wait for is on its way meanwhile. On phones the
 * store may have to be carried over first.
 */
export function startAhead(): void {
  if (!build.isWeb) return;
  prodWrap(askServerAhead, 'askServerAhead');
  // Somebody new sees the first sign of the course in a moment
  if (!getIfSomethingIsStored()) prodWrap(prepareFirstSign, 'prepareFirstSign');
}

function prepareFirstSign(): void {
  const [videoId] = getCourse().getLessons()[0]?.getVideoIdsForSignsInLesson() ?? [];
  if (videoId) prepareSigns([videoId]);
}
