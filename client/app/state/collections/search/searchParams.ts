/** The first letters under which signs are filed ahead. */
export const PRE_CACHE_PREFIX_LENGTHS = [1, 2];

/** Filing ahead looks at the clock after so many signs. */
export const PRE_BUILD_TIME_CHECK_INTERVAL = 20;
