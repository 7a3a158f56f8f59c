import { decodePart } from "../../../src/links/parseLink";

/**
 * The parameters of a link by name, decoded. The last one of a name holds, and a plus is always a blank. The whole
 * text is searched, and a first parameter without "=" becomes part of the next one's name.
 */
export function getURLParams(url: string): Record<string, string> {
  const found = url.replaceAll("+", "%20").matchAll(/[?&]([^=#]+)=([^&#]*)/g);
  return Object.fromEntries(Array.from(found, ([, name = "", value = ""]) => [name, decodePart(value)]));
}

/** The parameters between the first "?" and the next, as they stand. */
export function getQueryParams(url = ""): Record<string, string | undefined> {
  const query = url.split("?")[1];
  if (query === undefined) return {};
  return Object.fromEntries(
    query.split("&").map((piece) => {
      const [name = "", value] = piece.split("=");
      return [name, value];
    }),
  );
}
