export type PasswordScore = 0 | 1 | 2 | 3;

const kinds = [/\p{Ll}/u, /\p{Lu}/u, /\p{Nd}/u, /[^\p{L}\p{Nd}]/u];

/** One character over and over, or a row such as "abcdef" and "654321", is guessed at once. */
function isRow(password: string): boolean {
  const codes = Array.from(password.toLowerCase(), (character) => character.codePointAt(0) ?? 0);
  const step = (codes[1] ?? 0) - (codes[0] ?? 0);
  return (
    Math.abs(step) <= 1 &&
    codes.every((code, index) => index === 0 || code - (codes[index - 1] ?? 0) === step)
  );
}

/** Length counts most: a long phrase of small letters is as good as a short mixture. */
export function getPasswordScore(password: string): PasswordScore {
  if (password.length < 8 || isRow(password)) return 0;
  const mixture = kinds.filter((kind) => kind.test(password)).length;
  const points = mixture + Math.floor((password.length - 8) / 3);
  if (points >= 5) return 3;
  return points >= 3 ? 2 : 1;
}
