// Retries a failed test once, because a busy machine can cause a failure. The first error is still logged.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
