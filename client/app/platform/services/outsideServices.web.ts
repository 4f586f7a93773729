export { outsideServices } from './outsideServices.node';
