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

function decode(text: string): string {
  const spaced = text.replace(/\+/g, " ");
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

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
