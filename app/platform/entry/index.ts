/** Loads what the first screen needs. Nothing on phones, as only the browser has to load it separately. */
export {};
