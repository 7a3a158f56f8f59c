const LONGEST_PAUSE = 30_000;

/** Tries until it succeeds, less and less often: for code that has to come over the network, sooner or later. */
export async function untilDone<Result>(attempt: () => Promise<Result>, pause = 1000): Promise<Result> {
  try {
    return await attempt();
  } catch {
    await new Promise<void>((resolve) => setTimeout(resolve, pause));
    return untilDone(attempt, Math.min(2 * pause, LONGEST_PAUSE));
  }
}
