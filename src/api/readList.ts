import { withoutNulls } from "../utils/withoutNulls";

/**
 * The list of an answer, such as `readList(data?.data)`. Some servers write `null` for an empty one. An answer that
 * has none at all says nothing about it, and has failed.
 */
export function readList<Entry>(list: readonly (Entry | null)[] | null | undefined): Entry[] {
  if (list === null) return [];
  if (!Array.isArray(list)) throw new Error("The answer holds no list");
  return withoutNulls(list as Entry[]);
}
