export { BrowsePage } from '../collections/BrowsePage/BrowsePage';
export { CollectionEditPage } from '../collections/CollectionEditPage/CollectionEditPage';
export { CollectionPage } from '../collections/CollectionPage/CollectionPage';
