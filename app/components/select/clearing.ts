/** What may be empty can be emptied again, by `onClear`; a field that has to stay filled says so. */
export type Clearing = { required: true; onClear?: () => void } | { required?: true; onClear: () => void };
