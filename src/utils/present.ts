/** A list from the server without the entries that are missing; none at all counts as an empty one. */
export const present = <Entry>(list: readonly (Entry | null | undefined)[] | null | undefined): Entry[] =>
  Array.isArray(list) ? list.filter((entry): entry is Entry => entry != null) : [];
