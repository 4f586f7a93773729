/**
 * All code that only developers use. Import it through `loadDevTools`, when a developer needs it: the web
 * build then keeps the developers' code in one file of its own, which no learner's browser fetches.
 */
import './commands/goToNextPageTesting';
import './commands/hardReset';
import './playPages/getLogStrParamsPrintout';
import './popup/getDevSignPress';
import './screenCycle/installScreenCycle';

export * from '@/playthrough/bots';
export { AnimationTestPage } from './animationTest/AnimationTestPage';
export { AutoPlayResultsPage } from './autoplay/AutoPlayResultsPage';
export { SwoopPage } from './autoplay/SwoopPage';
export { doFullReset } from './commands/doFullReset';
export { runCommand } from './commands/runCommand';
export { DataPage } from './data/DataPage';
export { Gallery } from './kitGallery/Gallery';
export { LogPage } from './log/LogPage';
export { DevUserThingie } from './panel/DevUserThingie';
export { closeDevPopup, openDevPopup } from './popup/devPopup';
export { NotificationsDevPage } from './reminders/NotificationsDevPage';
export { DevTempPage } from './samples/DevTempPage';
export { DevPage } from './tryOut/DevPage';
export { VideoTestPage } from './videoTest/VideoTestPage';
