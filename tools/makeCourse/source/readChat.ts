import type {
  ChatAvatar,
  ChatLessonRecord,
  ChatOptionRecord,
  ChatStepRecord,
} from '@/state/content/data/contentRecords';
import { type Line, type Section, splitAt } from './readCourseFile';

/** Reads a chat with Nila or Ottel. Answers are below "You", and the steps that follow an answer below it. */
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

function makeFlow(lines: Line[]): ChatStepRecord[] {
  const flow = makeSteps(lines);
  redirectEnd(flow, null);
  // The next step is the default
  for (const step of flow) if (step.jumpsAhead === 1) delete step.jumpsAhead;
  return flow;
}

/** Redirects the steps that lead to the end of this list. null ends the chat there. */
function redirectEnd(steps: ChatStepRecord[], by: number | null): void {
  for (const [index, step] of steps.entries()) {
    for (const thing of step.options ?? [step]) {
      const ahead = thing.jumpsAhead!;
      if (index + ahead === steps.length) thing.jumpsAhead = by === null ? null : ahead + by;
    }
  }
}

/** Creates the steps. Each answer leads to the steps below it, and from there past the steps of all answers. */
function makeSteps(lines: Line[]): ChatStepRecord[] {
  return lines.flatMap((line): ChatStepRecord[] => {
    // A misspelled picture stays unread, so that it is reported
    if (/^(You$|(Nila|Ottel)( happy| sad)?: )/.test(line.text)) line.read();
    if (line.text !== 'You') {
      const [avatar, text] = splitAt(line.text, ':');
      return [{ who: 'OTHER_PERSON', avatar: avatar as ChatAvatar, text, jumpsAhead: 1 }];
    }
    const branches = line.lines.map((below) => makeSteps(below.lines));
    let [ahead, rest] = [1, branches.flat().length];
    const options = line.lines.map((below, index) => {
      const branch = branches[index]!;
      const jumpsAhead = branch.length > 0 ? ahead : ahead + rest;
      ahead += branch.length;
      rest -= branch.length;
      redirectEnd(branch, rest);
      return { ...readOption(below.read()), jumpsAhead };
    });
    return [{ who: 'USER', options }, ...branches.flat()];
  });
}

/** Reads an answer such as "Share app (opens share)". */
function readOption(text: string): ChatOptionRecord {
  if (text.endsWith(' (opens share)')) {
    return { text: text.replace(' (opens share)', ''), opensShare: true, addShareIcon: true };
  }
  if (text.endsWith(' (opens rating)'))
    return { text: text.replace(' (opens rating)', ''), opensRating: true };
  return { text };
}
