/** Every value stored under the key at any depth, in document order. It does not look inside a found value. */
export function searchProperty(data: unknown, key: string): unknown[] {
  if (Array.isArray(data)) return data.flatMap((element) => searchProperty(element, key));
  if (data === null || typeof data !== "object") return [];
  return Object.entries(data).flatMap(([name, value]) =>
    name === key ? [value] : searchProperty(value, key),
  );
}
