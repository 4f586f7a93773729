import type {
  ChatAvatar,
  ChatLessonRecord,
  ChatStepRecord,
  LessonId,
} from '@/state/content/data/contentRecords';
import { resolveChatFlowForPlatform } from '@/state/content/resolveChatFlowForPlatform';
import type { CourseBook } from './CourseBook';

const avatars = {
  Ottel: true,
  'Ottel happy': true,
  'Ottel sad': true,
  Nila: true,
  'Nila happy': true,
  'Nila sad': true,
} satisfies Record<ChatAvatar, true>;

export function checkChat(id: LessonId, lesson: ChatLessonRecord, book: CourseBook): void {
  for (const targetPlatform of ['web', 'native'] as const) {
    const flow = resolveChatFlowForPlatform({ lesson, targetPlatform });
    if (flow?.length) checkFlow(id, targetPlatform, flow, book);
    else book.at('chatLessons', id)(`has no steps for the ${targetPlatform} app.`);
  }
}

function checkFlow(lessonId: LessonId, platform: string, flow: ChatStepRecord[], book: CourseBook): void {
  const ids = flow.map((step, index) => step.id ?? index + 1);
  const reached = new Set([ids[0]]);
  for (const [index, step] of flow.entries()) {
    const complain = book.at('chatLessons', lessonId, `${platform} step ${index + 1}`);
    const id = ids[index]!;
    if (!reached.has(id)) complain('is never reached.');
    if (step.who !== 'USER' && step.who !== 'OTHER_PERSON') complain(`is said by "${step.who}".`);
    if (step.who === 'OTHER_PERSON' && !Object.hasOwn(avatars, step.avatar ?? '')) {
      complain(`has the unknown picture "${step.avatar}".`);
    }
    if (!step.text && !step.options && !step.lu && !step.videoId) complain('shows nothing.');
    if (step.options?.length === 0) complain('has an empty list of answers.');
    for (const luId of [step.lu, step.videoId]) if (luId) book.need(luId, complain, 'shows');

    const goTo = (target: number | null | undefined, what: string): void => {
      if (target === null) return;
      if (target !== undefined && target > id && ids.includes(target)) reached.add(target);
      else complain(`${what} leads to step ${target}, which is no later step.`);
    };
    for (const option of step.options ?? []) {
      const name = `has the answer "${option.text ?? option.luId}", which`;
      if (!option.text && !option.luId && !option.opensShare) complain('has an answer without a text.');
      if (option.luId) book.need(option.luId, complain, 'offers');
      goTo(option.jumpsAhead ? id + option.jumpsAhead : (option.jumpsAhead ?? option.leadsTo), name);
    }
    if (step.options) continue;
    if (step.jumpsAhead) goTo(ids[index + step.jumpsAhead], 'wrongly');
    else if (step.jumpsAhead === undefined && index < flow.length - 1)
      goTo(step.leadsTo ?? ids[index + 1], 'wrongly');
  }
}
