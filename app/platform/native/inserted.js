/** Puts code into a file that others wrote, or ends the build where they have changed the place. */
module.exports = function inserted(text, place, code, file) {
  if (!text.includes(place)) throw new Error(`${file} has changed: there is no "${place}" any more`);
  return text.replace(place, () => code);
};
