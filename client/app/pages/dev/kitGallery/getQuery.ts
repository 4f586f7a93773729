/** What the address asks the gallery to show. */
export const getQuery = (): URLSearchParams => new URLSearchParams(window.location.search);
