/** Of photos as they go up, those that weren't among the ones stored before: the others would be there twice. */
export const notSent = <P extends object>(photos: readonly P[], sent: readonly P[] = [], content: keyof P) =>
  photos.filter(photo => !sent.some(other => other[content] === photo[content]));
