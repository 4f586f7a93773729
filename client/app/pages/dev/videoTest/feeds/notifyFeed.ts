import { addNotifyHook, type NotifyHook, removeNotifyHook } from '@/state/core/notify';
import type { Topic } from '@/state/core/topics';

const topics: Topic[] = [];
let isRecording = false;

const record: NotifyHook = (topic) => {
  topics.push(topic);
};

/** Starts to record every topic, also those without subscribers. */
export function startNotifyFeed(): void {
  if (!isRecording) addNotifyHook(record);
  isRecording = true;
}

export function stopNotifyFeed(): void {
  if (isRecording) removeNotifyHook(record);
  isRecording = false;
}

/** Returns the recorded topics, the oldest first. */
export function getNotifyFeed(): Topic[] {
  return topics;
}
