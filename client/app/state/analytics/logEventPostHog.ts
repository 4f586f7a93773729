import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { logToLogPage } from '@/state/logging/logToLogPage';
import { libraryLoadQueue } from '@/state/logging/reportProblem';
import type { AnalyticsClient, Properties } from './AnalyticsClient';
import { convertToSnakeCase } from './convertToSnakeCase';
import { getIfEventIsOn } from './getIfEventIsOn';
import { getIfLearnerCouldKnow, getIfToTrackUserToPostHog } from './getIfToTrackUserToPostHog';

const MAX_HELD = 200;

/**
 * Sends an event to the statistics. Until their client has started, and the learner could know of them, it waits. Without
 * a key there are no statistics. Never throws.
 */
export function logEventPostHog(eventName: string, params: Properties = {}): void {
  try {
    if (settings.isInFastTestMode) return;
    if (!eventName) throw new Error('missing-eventName');
    if (!settings.posthogApiKey || !getIfEventIsOn(eventName)) return;
    if (!getIfToTrackUserToPostHog()) {
      log(['event', eventName], 'Not sent since !getIfToTrackUserToPostHog()', params);
      return;
    }
    const client = getReadyClient();
    if (!client) {
      hold(libraryLoadQueue.logEventPostHog, [eventName, params]);
      return;
    }
    client.capture(eventName, convertToSnakeCase(params));
    log(['event', eventName], 'Captured', params);
  } catch (error) {
    report('logEventPostHog', error);
  }
}

/** Tells the statistics who the learner is. */
export function identifyUserToPostHog(personProperties: Properties): void {
  if (!settings.posthogApiKey) return;
  if (!getIfToTrackUserToPostHog()) {
    log(['identify user'], 'Not sent since !getIfToTrackUserToPostHog()', personProperties);
    return;
  }
  const client = getReadyClient();
  if (!client) {
    hold(libraryLoadQueue.identifyUserToPostHog, [personProperties]);
    return;
  }
  if (!gState.userId || !gState.statsObject) return;
  const params = convertToSnakeCase(personProperties);
  client.identify(gState.userId, params);
  log(['identify user'], 'Identified', params);
}

/** Sends what has waited: first who it was, then what they did. */
export function onPostHogLoad(): void {
  const { identifyUserToPostHog: people, logEventPostHog: events } = libraryLoadQueue;
  libraryLoadQueue.identifyUserToPostHog = [];
  libraryLoadQueue.logEventPostHog = [];
  for (const [personProperties] of people) identifyUserToPostHog(personProperties as Properties);
  for (const [eventName, params] of events) logEventPostHog(eventName as string, params as Properties);
}

function getReadyClient(): AnalyticsClient | undefined {
  if (!globalThis.PostHog || !getIfLearnerCouldKnow()) return undefined;
  const { identifyUserToPostHog: people, logEventPostHog: events } = libraryLoadQueue;
  if (people.length || events.length) onPostHogLoad();
  return globalThis.PostHog;
}

function hold(queue: unknown[][], call: unknown[]): void {
  queue.push(call);
  if (queue.length > MAX_HELD) queue.shift();
}

function log(categoryLevels: string[], comment: string, params: Properties): void {
  logToLogPage({ categoryLevels: ['PostHog', ...categoryLevels], comment, params: { ...params } });
}

globalThis.logEventPostHog = logEventPostHog;
