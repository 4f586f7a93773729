import { taskTypeIds } from '@/state/tasks/taskTypes';
import { closeApp, smallPhone } from './app';
import { openGallery } from './openGallery';

afterAll(closeApp);

/**
 * Runs in the page. Returns texts that are cut off, and answers that scrolling can't move out from under the bottom
 * bar.
 */
function findWhatIsCut(): string[] {
  const texts = [...document.querySelectorAll<HTMLElement>('div[dir="auto"]')].filter((text) => {
    const { left, right } = text.getBoundingClientRect();
    return text.scrollWidth > text.clientWidth + 1 || left < -1 || right > window.innerWidth + 1;
  });
  const buttons = [...document.querySelectorAll<HTMLElement>('[role=button]')];
  const { top: topOfBar } = buttons.pop()!.getBoundingClientRect();
  for (let element = buttons[0]!.parentElement; element; element = element.parentElement) {
    element.scrollTop = element.scrollHeight;
  }
  const hidden = buttons.filter((button) => button.getBoundingClientRect().bottom > topOfBar + 2);
  return [...texts, ...hidden].map((element) => element.ariaLabel ?? element.textContent!);
}

test.each(taskTypeIds)('%s has room on a small phone for large texts', async (taskType) => {
  const query = `sample&task=${taskType}`;
  const page = await openGallery('Tasks', { size: smallPhone, fontScale: 2, query });
  await page.getByRole('heading').waitFor();
  expect(await page.evaluate(findWhatIsCut)).toEqual([]);
  await page.close();
});

test('a task can be answered without a mouse, and says what was picked', async () => {
  const page = await openGallery('Tasks', { query: 'sample&task=SPELL_FROM_VIDEO' });
  for (const letter of 'EMMA') {
    await page.getByRole('button', { name: letter, exact: true }).first().focus();
    await page.keyboard.press('Space');
  }
  expect(await page.evaluate(() => (gState.activeTask as { currentAnswer?: string }).currentAnswer)).toBe(
    'EMMA',
  );
});
