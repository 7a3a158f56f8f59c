const reported = new Set<string>();

/** A checkout that was left and opened again may learn of the same order twice. */
export function reportOnce(orderNumber: string, report: () => void): void {
  if (reported.has(orderNumber)) return;
  reported.add(orderNumber);
  report();
}
