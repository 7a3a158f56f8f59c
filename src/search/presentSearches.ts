import { isRecord } from "../utils/isRecord";

/** The texts of a list from outside, each plain or in a record. Anything else in it counts for nothing. */
export const presentSearches = <Search extends string | { query: string }>(list: unknown): Search[] =>
  Array.isArray(list)
    ? list.filter((entry) => typeof (isRecord(entry) ? entry.query : entry) === "string")
    : [];
