/** How many letters are missing, added, wrong or swapped between two words. */
function distance(one: string, other: string): number {
  const rows = [Array.from({ length: other.length + 1 }, (_, column) => column)];
  for (let row = 1; row <= one.length; row++) {
    const above = rows[row - 1] ?? [];
    const current = [row];
    for (let column = 1; column <= other.length; column++) {
      const isSame = one[row - 1] === other[column - 1];
      const isSwapped = one[row - 1] === other[column - 2] && one[row - 2] === other[column - 1];
      current[column] = Math.min(
        (above[column] ?? 0) + 1,
        (current[column - 1] ?? 0) + 1,
        (above[column - 1] ?? 0) + (isSame ? 0 : 1),
        isSwapped ? (rows[row - 2]?.[column - 2] ?? 0) + 1 : Number.POSITIVE_INFINITY,
      );
    }
    rows.push(current);
  }
  return rows.at(-1)?.at(-1) ?? 0;
}

const allowedMistakes = (word: string) => (word.length < 4 ? 0 : word.length < 8 ? 1 : 2);

/** Puts right what people mistype: an unknown word becomes the known one that it most looks like. */
export function speller(texts: readonly string[]): (word: string) => string {
  const counts = new Map<string, number>();
  for (const word of texts.flatMap((text) => text.split(" "))) {
    if (word.length > 2) counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  // The most common first: it wins among equals.
  const known = [...counts].sort(([, one], [, other]) => other - one).map(([word]) => word);
  const answers = new Map<string, string>();

  const lookUp = (word: string): string => {
    const most = allowedMistakes(word);
    if (most === 0 || known.some((one) => one.startsWith(word))) return word;
    let best = word;
    let least = most + 1;
    for (const one of known) {
      if (Math.abs(one.length - word.length) > most && one.length < word.length) continue;
      // The customer may not have typed it to its end.
      const mistakes = Math.min(distance(word, one), distance(word, one.slice(0, word.length)));
      if (mistakes < least) [best, least] = [one, mistakes];
    }
    return best;
  };
  return (word) => {
    const answer = answers.get(word) ?? lookUp(word);
    if (answers.size < 5000) answers.set(word, answer);
    return answer;
  };
}
