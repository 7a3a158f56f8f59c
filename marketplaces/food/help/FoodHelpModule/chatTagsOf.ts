import { snakeCase } from "../../../../src/utils/snakeCase";

interface Asker {
  screenTitle: string;
  isVip?: boolean;
  isAlpha?: boolean;
}

/** "Drink'sMissing2" has three words: "drinks", "missing" and "2". */
const wordsOf = (title: string): string =>
  title.replace(/['’]/g, "").replace(/(\p{Ll})(?=\p{Lu})|(\p{L})(?=\p{N})|(\p{N})(?=\p{L})/gu, "$& ");

/** What the agents of the chat are told of who asks, and where. */
export function chatTagsOf({ screenTitle, isVip, isAlpha }: Asker): string[] | undefined {
  if (!screenTitle) return undefined;
  const tags = [snakeCase(wordsOf(screenTitle)), isVip && "is_vip", isAlpha && "alpha", "decision_tree_chat"];
  return tags.filter((tag): tag is string => Boolean(tag));
}
