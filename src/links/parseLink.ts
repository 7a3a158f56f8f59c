import { hostOf } from "../utils/hostOf";

export interface ParsedLink {
  host: string;
  path: string;
  /** Without its "?". */
  query: string;
  /** The "?" and the query, or nothing. */
  search: string;
  params: Readonly<Record<string, string>>;
}

/** A part of a path as it was meant; what can't be read stays as it is. */
export function decodePart(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

const decode = (text: string) => decodePart(text.replace(/\+/g, " "));

/** Works alike for web addresses, the app's own scheme and plain paths. */
export function parseLink(link: string): ParsedLink {
  const [, path = "", query = ""] =
    /^(?:[a-z][a-z\d+.-]*:)?(?:\/\/[^/\\?#]*)?([^?#]*)(?:\?([^#]*))?/i.exec(link) ?? [];
  const params = Object.fromEntries(
    query
      .split("&")
      .filter(Boolean)
      .map((pair) => {
        const [name = "", ...value] = pair.split("=");
        return [decode(name), decode(value.join("="))];
      }),
  );
  return { host: hostOf(link), path, query, search: query && `?${query}`, params };
}
