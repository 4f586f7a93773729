export { requestStoreReview } from './storeReview.web';
