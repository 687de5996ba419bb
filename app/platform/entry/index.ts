/** What must be in place before the first screen. Phones bring it all along. */
export {};
