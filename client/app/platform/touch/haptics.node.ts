export { haptics } from './haptics.web';
