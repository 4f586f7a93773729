/**
 * Exports all developer tools. Import this only through `loadDevTools`, so that the web build puts them into a separate
 * file, which learners never download.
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
