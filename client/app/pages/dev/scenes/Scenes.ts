/**
 * Sets up the app's state for a developer scene. If it returns a function, that is called once the page has rendered.
 */
export type SetUp = () => unknown;

/** The scenes of a page or task type, by label. */
export type Scenes = Record<string, SetUp>;
