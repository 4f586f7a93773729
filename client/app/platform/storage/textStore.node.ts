export { memoryTextStore as textStore } from './memoryTextStore';
