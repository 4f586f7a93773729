// Modules that are called through global entry points alone, so that nobody else imports them.
import '@/components/generic/setAlertDropup';
import '@/components/generic/trans2Lines';
import '@/layout/calculateSizeParams';
import '@/layout/conceptIllustrationParams';
import '@/layout/multiMatchLayout';
import '@/layout/normalizeTextOptionRows';
import '@/navFlow/sendPlaceFinishedLesson';
import '@/navFlow/sendPlaceFinishedRepetition';
import '@/state/content/moveModulesWithActivityToStart';
import '@/state/learnFlow/leaveActiveTask';
import '@/state/learnFlow/respondToTask';
import '@/state/logging/logToServer';
import '@/state/logging/report';
import '@/state/logging/reportLocal';
import '@/state/progress/getLUH';
