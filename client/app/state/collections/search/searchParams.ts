/** Lengths of the prefixes that the search index contains. */
export const PRE_CACHE_PREFIX_LENGTHS = [1, 2];

/** Number of signs to index between two checks of the clock. */
export const PRE_BUILD_TIME_CHECK_INTERVAL = 20;
