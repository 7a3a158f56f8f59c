const mostVisits = 500;
const visits = new Map<string, object>();

/** The visitor's memory. Beyond 500 visitors, whoever was away longest is forgotten. */
export function visitOf(visitor: string): object {
  const visit = visits.get(visitor) ?? {};
  visits.delete(visitor);
  visits.set(visitor, visit);
  const [oldest] = visits.keys();
  if (visits.size > mostVisits && oldest !== undefined) visits.delete(oldest);
  return visit;
}

/** Something that an area remembers about each visitor, made when first asked for. */
export function perVisitor<T>(create: () => T): (call: { visit: object }) => T {
  const kept = new WeakMap<object, { value: T }>();
  return ({ visit }) => {
    const entry = kept.get(visit) ?? { value: create() };
    kept.set(visit, entry);
    return entry.value;
  };
}
