export interface FuzzyHit<Entry> {
  item: Entry;
  /** 0 is a perfect match. */
  score: number;
}

/** Marks on letters don't count, nor do the letters that Arabic is often typed with in place of others. */
const wordsOf = (text: string | null | undefined): string[] =>
  (text ?? "")
    .normalize("NFD")
    .replace(/[\p{M}ـ]/gu, "")
    .replaceAll("ة", "ه")
    .replaceAll("ى", "ي")
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu) ?? [];

/** How many letters are wrong, missing or too many in what the customer has typed of a word. */
function countTypos(typed: string, word: string): number {
  let row = Array.from({ length: word.length + 1 }, (_, index) => index);
  for (let index = 1; index <= typed.length; index++) {
    const next = [index];
    for (let column = 1; column <= word.length; column++) {
      const isSame = typed[index - 1] === word[column - 1];
      const replaced = (row[column - 1] ?? 0) + (isSame ? 0 : 1);
      next.push(Math.min(replaced, (row[column] ?? 0) + 1, (next[column - 1] ?? 0) + 1));
    }
    row = next;
  }
  // The rest of the word is still to be typed.
  return Math.min(...row);
}

function rateWord(typed: string, word: string): number {
  if (word === typed) return 0;
  if (word.startsWith(typed)) return 0.05;
  if (word.includes(typed)) return 0.15;
  return 0.05 + countTypos(typed, word) / typed.length;
}

/** Every typed word counts by the word that is most like it. */
function rateText(typed: readonly string[], words: readonly string[]): number {
  const ratings = typed.map((one) => Math.min(1, ...words.map((word) => rateWord(one, word))));
  return ratings.reduce((sum, rating) => sum + rating, 0) / typed.length;
}

/** Finds entries by texts of theirs, also with typing errors, the best first. Lighter texts count for less. */
export function createFuzzySearch<Entry>(
  entries: readonly Entry[],
  texts: readonly { read: (entry: Entry) => string | undefined; weight: number }[],
) {
  const heaviest = Math.max(...texts.map(({ weight }) => weight));
  const index = entries.map((item) => ({
    item,
    fields: texts.map(({ read, weight }) => ({
      words: wordsOf(read(item)),
      trust: 0.8 + (0.2 * weight) / heaviest,
    })),
  }));
  return (query: string): FuzzyHit<Entry>[] => {
    const typed = wordsOf(query);
    if (typed.length === 0) return [];
    return index
      .map(({ item, fields }) => ({
        item,
        score: Math.min(...fields.map(({ words, trust }) => 1 - trust * (1 - rateText(typed, words)))),
      }))
      .sort((one, other) => one.score - other.score);
  };
}
