/** Returns the parameters in the URL. */
export const getQuery = (): URLSearchParams => new URLSearchParams(window.location.search);
