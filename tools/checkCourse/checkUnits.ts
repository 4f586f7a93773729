import type { LuRecord, UseTag } from '@/state/content/data/contentRecords';
import { ensureArr } from '@/state/content/data/ensureArr';
import { taskTypeIds } from '@/state/tasks/taskTypes';
import type { Complain, CourseBook } from './CourseBook';
import { getRepeated, quoteAll } from './sameMeaning';

const VIDEO_ID = /^[A-Za-z0-9_-]+\[(\d+m)?\d+(\.\d+)?s\]$/;
const useTags = {
  'Make primary': true,
  "Don't make primary": true,
  "Don't use": true,
  'Exclude from dictionary+tasks': true,
} satisfies Record<UseTag, true>;
const avoidable = new Set<string>([...taskTypeIds, 'Captions']);

export function checkVideoId(videoId: string, complain: Complain): void {
  if (VIDEO_ID.test(videoId)) return;
  complain(`has the video id "${videoId}". It must be a recording and a time in it, like "ABC_0123[1m5s]".`);
}

export function checkUnits(book: CourseBook): void {
  const recordings = new Set(Object.values(book.tables.sourceVidCategories).flat());
  for (const [id, record] of Object.entries(book.tables.LUs)) {
    const complain = book.at('LUs', id);
    if (!record) continue;
    if (!id || id.endsWith(']')) complain('needs another id: it is empty, or ends with "]" like a video id.');
    checkTexts(record, complain);
    checkVideos(id, record, recordings, book, complain);
    checkGloss(id, record, book, complain);
    checkTags(record, complain);
  }
  for (const id of Object.keys(book.tables.nonSignLUs)) {
    if (book.signs[id]) book.at('nonSignLUs', id)('is also a sign. Only one of the two can be found.');
  }
}

function checkTexts(record: LuRecord, complain: Complain): void {
  const texts = record.translations ?? ensureArr(record.translation);
  if (record.translations?.length === 0 || texts.some((text) => !text?.trim()))
    complain('has an empty translation.');
  const repeated = getRepeated(texts);
  if (repeated.length > 0) complain(`has the translation ${quoteAll(repeated)} twice.`);
}

function checkVideos(
  id: string,
  record: LuRecord,
  recordings: Set<string>,
  book: CourseBook,
  complain: Complain,
): void {
  const videoIds = record.videoIds ?? ensureArr(record.videoId);
  if (videoIds.length === 0 && !record.videoSource) complain('has no video.');
  for (const videoId of videoIds) {
    checkVideoId(videoId, complain);
    const others = book.ownersByVideoId.get(videoId)?.filter((other) => other !== id) ?? [];
    if (others.length > 0) complain(`has the same video as ${quoteAll(others)}: ${videoId}.`);
  }
  const recording = videoIds[0]?.split('[')[0];
  if (recording && !recordings.has(recording)) {
    complain(`shows the recording "${recording}", which has no signer in sourceVidCategories.`);
  }
}

function checkGloss(id: string, record: LuRecord, book: CourseBook, complain: Complain): void {
  const { gloss, glossLUs, signSequence } = record;
  if (gloss && typeof gloss === 'object') {
    const missing = book.signs[id]?.getVideoIds().filter((videoId) => !gloss[videoId]) ?? [];
    if (missing.length > 0) complain(`has no gloss for ${quoteAll(missing)}.`);
  }
  if (record.addGlossButtons && typeof gloss !== 'string') complain('needs one gloss to make buttons of.');
  const glosses = ensureArr(gloss && typeof gloss === 'object' ? Object.values(gloss) : gloss);
  for (const [token, luId] of Object.entries(glossLUs ?? {})) {
    if (!glosses.some((text) => text.includes(token))) {
      complain(`explains the sign ${token}, which its gloss does not have.`);
    }
    if (luId === id) complain(`explains ${token} by itself.`);
    else book.need(luId, complain, `explains ${token} by`);
  }
  if (signSequence?.length === 0) complain('has an empty sequence of signs.');
  for (const luId of signSequence ?? []) if (luId) book.need(luId, complain, 'is made of');
}

function checkTags(record: LuRecord, complain: Complain): void {
  const tags = [...ensureArr(record.useTag), ...Object.values(record.useTagByVideoId ?? {})];
  const unknownTags = tags.filter((tag) => !Object.hasOwn(useTags, tag));
  if (unknownTags.length > 0) complain(`has the unknown use tag ${quoteAll(unknownTags)}.`);
  const unknownTypes = ensureArr(record.avoid).filter((key) => !avoidable.has(key));
  if (unknownTypes.length > 0) complain(`avoids ${quoteAll(unknownTypes)}, which is no task type.`);
}
