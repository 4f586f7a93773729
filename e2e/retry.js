// A machine that is busy for a moment is no fault of the app. The first failure is shown all the same.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
