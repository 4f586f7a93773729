import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import type { TaskResponse } from '@/state/tasks/TaskResponse';
import type { FlashCardResponse } from './completions';
import { ensureTimes, restoreList } from './conversions';
import { deleteLegacyLuhData, type LegacyResponse, refactorLuhToFixedParams } from './legacyLuhData';
import {
  getParam,
  type LuhKey,
  type LuhParam,
  luhParamRegistry,
  removeFutureTimes,
  setParam,
  updateParamsOnCorrectResponse,
  updateParamsOnExposure,
  updateParamsOnIndirectMistake,
  updateParamsOnWrongResponse,
} from './luhParams';
import {
  calculateRecallScore,
  getRecentRepetitionScore,
  type RecallScore,
  toRecallBucket,
} from './recallScore';
import type { StoredRecord } from './storedRecord';

/** Histories of signs that were only shown or mistaken for others. The next save includes them. */
const changedInPassing = new Set<LanguageUnitHistory>();

export function takeUnsavedHistories(): LanguageUnitHistory[] {
  const histories = [...changedInPassing];
  changedInPassing.clear();
  return histories.filter((luh) => gState.languageUnitHistoriesByLuId[luh.luId] === luh);
}

type Params = Partial<Record<LuhKey, number>>;

/** The learner's history with one sign (LUH): how often and when they answered, mistook and saw it. */
export interface LanguageUnitHistory extends Params {}
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: all of these fields are optional
export class LanguageUnitHistory {
  luId: string;
  objectType = 'LanguageUnitHistory' as const;
  /** All answers, as stored by older apps. */
  taskResponsesAndFlashCardResponses?: LegacyResponse[];
  timesGivenWronglyAsAnswer?: Date[];
  cachedId?: string;

  constructor(stored: StoredRecord = {}) {
    const luId = stored.languageUnit?.getId() ?? stored.luId ?? stored.languageUnitId;
    if (!luId) throw new Error('6NfRI');
    this.luId = luId;
    this.taskResponsesAndFlashCardResponses = restoreList(stored.taskResponsesAndFlashCardResponses);
    this.timesGivenWronglyAsAnswer = ensureTimes(stored.timesGivenWronglyAsAnswer);
    const hasLegacyData = refactorLuhToFixedParams(this, true);
    if (settings.deleteLegacyLuhData) deleteLegacyLuhData(this);
    if (hasLegacyData) return;
    for (const { key } of Object.values(luhParamRegistry)) if (key in stored) this[key] = stored[key];
    removeFutureTimes(this);
  }

  getId(): string {
    this.cachedId ??= `LUH_${this.luId}`;
    return this.cachedId;
  }

  getLuId(): string {
    return this.luId;
  }

  getLanguageUnitId(): string {
    return this.luId;
  }

  getLU(): LanguageUnit | null | undefined {
    return getLU(this.luId);
  }

  getParam(name: LuhParam): number | undefined {
    return getParam(this, name);
  }

  setParam(name: LuhParam, value?: number | null): void {
    setParam(this, name, value);
  }

  userRespondedToTask(taskResponse: TaskResponse): void {
    if (taskResponse?.objectType !== 'TaskResponse') throw new Error('8fb268cfe6');
    if (taskResponse.getIfAnswerWasCorrect()) updateParamsOnCorrectResponse(this);
    else updateParamsOnWrongResponse(this);
  }

  userRespondedToFlashCard(response: FlashCardResponse): void {
    updateParamsOnExposure(this);
    if (response.whetherUserClaimedToRememberWell()) updateParamsOnCorrectResponse(this);
    else updateParamsOnWrongResponse(this);
  }

  wasShownInTask(): void {
    updateParamsOnExposure(this);
    changedInPassing.add(this);
  }

  userWronglyGaveThisLuAsAnswer(): void {
    updateParamsOnIndirectMistake(this);
    changedInPassing.add(this);
  }

  hasNewParams(): boolean {
    return 's' in this;
  }

  getWhenLastMistake(): Date | null {
    const ms = Math.max(getParam(this, 'lastMistake') ?? 0, getParam(this, 'lastIndMistake') ?? 0);
    return ms ? new Date(ms) : null;
  }

  getWhenLastSeen(): Date | null {
    const ms = getParam(this, 'lastSeen');
    return ms ? new Date(ms) : null;
  }

  getMsSinceLastShown(now?: Date): number {
    const ms = getParam(this, 'lastSeen');
    if (!ms) return Number.MAX_SAFE_INTEGER;
    return (now instanceof Date ? now.getTime() : Date.now()) - ms;
  }

  getMostRecentActivityMs(): number {
    const times = ['lastSeen', 'lastSuccess', 'lastMistake', 'lastIndSuccess', 'lastIndMistake'] as const;
    return Math.max(...times.map((name) => getParam(this, name) ?? 0));
  }

  respondedToMoreRecentlyThan(other: LanguageUnitHistory): boolean {
    if (!other) throw new Error('otherLuh not provided');
    const activityOfOther = other.getMostRecentActivityMs?.() ?? 0;
    if (activityOfOther === 0) return false;
    const activity = this.getMostRecentActivityMs();
    return activity === 0 || activity > activityOfOther;
  }

  /** Converts the list of answers of an older app into counts. */
  refactor(force = false): boolean {
    return refactorLuhToFixedParams(this, force);
  }

  deleteLegacy(): void {
    deleteLegacyLuhData(this);
  }

  getRecallScore(): RecallScore {
    return toRecallBucket(this.getRecallScoreFloat());
  }

  getRecallScoreFloat(): number {
    return calculateRecallScore(this);
  }

  userIsAssumedToRemember(): boolean {
    return this.getRecallScoreFloat() >= settings.recallScoreToReach;
  }

  getMuchRecentRepetitionWithUserRecallScore(now?: Date): number {
    return getRecentRepetitionScore(this, now);
  }
}
