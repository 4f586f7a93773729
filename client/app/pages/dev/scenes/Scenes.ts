/**
 * What brings the app into a state that is worth looking at. `openStage` puts everything back. The function that it may
 * give does the rest, as soon as the page is there.
 */
export type SetUp = () => unknown;

/** The modes of a page by their labels. */
export type Scenes = Record<string, SetUp>;
