const second = 1000;

/** What becomes of an order, step by step, each after so many seconds. */
export type Road<Step> = readonly (readonly [Step, number])[];

/** The step that is reached: since when, and until when. One without an end is the last. */
export function whereOn<Step>(
  road: Road<Step>,
  begin: number,
): { status: Step; since: number; until?: number } {
  const next = road.findIndex(([, after]) => begin + after * second > Date.now());
  const reached = road.at(next < 0 ? -1 : Math.max(0, next - 1));
  if (!reached) throw new Error("A road without steps");
  const until = road[next]?.[1];
  return {
    status: reached[0],
    since: begin + reached[1] * second,
    ...(until !== undefined && { until: begin + until * second }),
  };
}
