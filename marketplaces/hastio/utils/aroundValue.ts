import { I18n } from "../../../src/i18n/I18n";

/** What stands before and after the `value` of a text, for a value that has a look of its own. */
export const aroundValue = (key: string): string[] => I18n.t(key, { value: "\n" }).split("\n");
