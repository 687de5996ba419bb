/** A field needs `onClear`, which empties it again, or `required`, if it has to stay filled. */
export type Clearing = { required: true; onClear?: () => void } | { required?: true; onClear: () => void };
