import type {
  ChatAvatar,
  ChatLessonRecord,
  ChatOptionRecord,
  ChatStepRecord,
} from '@/state/content/data/contentRecords';
import { type Line, type Section, splitAt } from './readCourseFile';

/**
 * A chat with Nila or Ottel. Below "You" stand the answers, below an answer what follows it. After that the chat goes
 * on with the next line beside "You", or ends where there is none.
 */
export function readChat(section: Section): ChatLessonRecord {
  const getFlow = (platform: string): ChatStepRecord[] | undefined => {
    const line = section.lines.find(({ text }) => text === platform);
    line?.read();
    return line && makeFlow(line.lines);
  };
  return {
    title: section.title,
    subTitle: section.readFact('subtitle'),
    chatFlow_Web: getFlow('Web'),
    chatFlow_Native: getFlow('Native'),
  };
}

/** Where an answer or a step leads: a place in the flow, or the end. */
type Target = number | null;

function makeFlow(lines: Line[]): ChatStepRecord[] {
  const flow: ChatStepRecord[] = [];
  const leadsTo = new Map<ChatStepRecord | ChatOptionRecord, Target>();
  addSteps(lines, flow, leadsTo);
  for (const [index, step] of flow.entries()) {
    for (const thing of step.options ?? [step]) {
      const target = leadsTo.get(thing) ?? null;
      thing.jumpsAhead = target === null ? null : target - index;
    }
    // The next step follows by itself.
    if (step.jumpsAhead === 1) delete step.jumpsAhead;
  }
  return flow;
}

/** Adds the steps of one branch. Answers with the places that stay open: what comes after the branch follows them. */
function addSteps(
  lines: Line[],
  flow: ChatStepRecord[],
  leadsTo: Map<ChatStepRecord | ChatOptionRecord, Target>,
): (ChatStepRecord | ChatOptionRecord)[] {
  let open: (ChatStepRecord | ChatOptionRecord)[] = [];
  for (const line of lines) {
    for (const thing of open) leadsTo.set(thing, flow.length);
    const said = line.read();
    if (said !== 'You') {
      const [avatar, text] = splitAt(said, ':');
      const step: ChatStepRecord = { who: 'OTHER_PERSON', avatar: avatar as ChatAvatar, text };
      flow.push(step);
      open = [step];
      continue;
    }
    const options = line.lines.map((below) => readOption(below.read()));
    flow.push({ who: 'USER', options });
    open = options.flatMap((option, index) => {
      const branch = line.lines[index]!.lines;
      if (!branch.length) return [option];
      leadsTo.set(option, flow.length);
      return addSteps(branch, flow, leadsTo);
    });
  }
  for (const thing of open) leadsTo.set(thing, null);
  return open;
}

/** "Share app (opens share)" */
function readOption(text: string): ChatOptionRecord {
  if (text.endsWith(' (opens share)')) {
    return { text: text.replace(' (opens share)', ''), opensShare: true, addShareIcon: true };
  }
  if (text.endsWith(' (opens rating)'))
    return { text: text.replace(' (opens rating)', ''), opensRating: true };
  return { text };
}
