/** Goes back to a server as it came. */
const kept = new Set(["gapt", "ed", "td", "body"]);

/**
 * What a page or its products are made of, without what the server sent as null: an entry leaves its list, a member
 * its record. Whatever has no nulls stays the very same.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) {
    const entries = value.filter((entry) => entry !== null).map(withoutNulls);
    return entries.length === value.length && entries.every((entry, index) => entry === value[index])
      ? value
      : (entries as Value);
  }
  const members = Object.entries(value);
  const clean = members.flatMap(([name, member]) =>
    member === null ? [] : [[name, kept.has(name) ? member : withoutNulls(member)] as const],
  );
  return clean.length === members.length && clean.every(([, member], index) => member === members[index]?.[1])
    ? value
    : (Object.fromEntries(clean) as Value);
}
