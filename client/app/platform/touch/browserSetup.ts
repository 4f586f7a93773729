/** Global styles and event listeners for browsers. Phones need none. */
export {};
