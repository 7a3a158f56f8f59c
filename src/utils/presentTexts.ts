/** The texts of a list from outside. Anything else in it counts for nothing, and so does what is no list. */
export const presentTexts = (list: unknown): string[] =>
  Array.isArray(list) ? list.filter((entry) => typeof entry === "string") : [];
