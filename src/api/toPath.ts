/** A value as one segment of a path, whatever it holds. */
function toSegment(value: unknown): string {
  const text = String(value ?? "");
  // Dots alone lead out of the folder, also where they are encoded once.
  return /^\.{1,2}$/.test(text) ? text.replaceAll(".", "%252E") : encodeURIComponent(text);
}

/** Writes a path in which each value stays one segment: toPath`/orders/${number}/items`. */
export const toPath = (pieces: TemplateStringsArray, ...values: unknown[]): string =>
  String.raw({ raw: pieces }, ...values.map(toSegment));
