/** A number from 0 up to 1 that is always the same for the same seed: the shop's data never changes by itself. */
export function chance(seed: string): number {
  let hash = 2166136261;
  for (let index = 0; index < seed.length; index++) {
    hash = Math.imul(hash ^ seed.charCodeAt(index), 16777619);
  }
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 4294967296;
}

export function pick<T>(list: readonly [T, ...T[]], seed: string): T {
  return list[Math.floor(chance(seed) * list.length)] ?? list[0];
}
