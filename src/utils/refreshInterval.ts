/** The longest that a timer can wait: longer ones fire at once. */
const LONGEST = 2 ** 31 - 1;

/** After how many milliseconds a server wants to be asked again; what no timer can wait for changes nothing. */
export const refreshInterval = (sent: unknown, current: number): number =>
  typeof sent === "number" && sent > 0 && sent <= LONGEST ? sent : current;
