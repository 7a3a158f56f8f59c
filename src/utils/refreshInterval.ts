/** The longest that a timer can wait: longer ones fire at once. */
const LONGEST = 2 ** 31 - 1;

/** The milliseconds until a token is renewed, as a server sends them; what no timer can wait for changes nothing. */
export const refreshInterval = (sent: unknown, current: number): number =>
  typeof sent === "number" && sent > 0 && sent <= LONGEST ? sent : current;
