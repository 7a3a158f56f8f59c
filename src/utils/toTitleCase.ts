/** "Delete Your Account", however the text is written. */
export const toTitleCase = (text: string): string =>
  text
    .toLowerCase()
    .replace(/(^|\s)(\S)/g, (_, before: string, letter: string) => before + letter.toUpperCase());
