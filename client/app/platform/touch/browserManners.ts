/** What browsers need to be told once, for the whole page. Phones need nothing. */
export {};
