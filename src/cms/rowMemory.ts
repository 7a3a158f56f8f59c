const memories = new WeakMap<object, Map<string, unknown>>();

/**
 * What a row of a page has fetched, reported or scrolled to, kept under a name for as long as the row's record lives.
 * `useRows` holds that while the screen is open; the row's component forgets, for lists take it down far off the screen.
 */
export function rowMemory<Value>(row: object, name: string, create: () => Value): Value {
  const memory = memories.get(row) ?? new Map<string, unknown>();
  memories.set(row, memory);
  if (!memory.has(name)) memory.set(name, create());
  return memory.get(name) as Value;
}

/** Lets a changed copy of a row remember what the row does. */
export function shareRowMemory(copy: object, row: object): void {
  const memory = memories.get(row) ?? new Map<string, unknown>();
  memories.set(row, memory);
  memories.set(copy, memory);
}

/** Whether a row, or a part of it, does something for the first time. */
export function isFirstTime(row: object, name: string): boolean {
  const times = rowMemory(row, name, () => ({ count: 0 }));
  times.count += 1;
  return times.count === 1;
}
