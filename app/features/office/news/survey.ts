/** The chosen options of a question with several choices, in the order in which they were ticked. */
export const chosenOf = (answer: string) => answer.split(',').filter(Boolean);

/** The answer once an option was ticked, or its tick taken away. */
export function toggled(answer: string, option: number): string {
  const chosen = chosenOf(answer);
  const id = String(option);
  return (chosen.includes(id) ? chosen.filter(other => other !== id) : [...chosen, id]).join(',');
}
