import { I18n } from "./I18n";

/** Texts one after another, with the language's own comma; what is missing is left out. */
export const joinWords = (words: readonly (string | null | undefined | false | 0)[] = []): string =>
  words.filter(Boolean).join(I18n.isRTL() ? "، " : ", ");
