/** Decodes as often as a server behind a proxy might: "%252e" is a dot for the second one. */
function decoded(path: string): string {
  let text = path;
  for (let round = 0; round < 3; round++) text = text.replace(/%(25|2e|2f|5c)/gi, (code) => unescaped(code));
  return text;
}
const unescaped = (code: string) => String.fromCharCode(Number.parseInt(code.slice(1), 16));

const segmentsOf = (route: string) =>
  decoded(route)
    .replace(/[\t\r\n]/g, "")
    .split(/[/\\]/);

/**
 * A path from outside is appended to the catalog's address. One that climbs out of the catalog would
 * reach any other service with the customer's session.
 */
export function isSafeCatalogPath(path: string): boolean {
  const [route = ""] = path.split(/[?#]/);
  return !segmentsOf(route).some((segment) => segment === "." || segment === "..");
}

/** The page that a path means once its dots are followed, but never above the first. Others stay byte for byte. */
export function resolveCatalogPath(path: string): string {
  if (isSafeCatalogPath(path)) return path;
  const [route = ""] = path.split(/[?#]/);
  const segments: string[] = [];
  for (const segment of segmentsOf(route)) {
    if (segment === "..") segments.pop();
    else if (segment && segment !== ".") segments.push(segment);
  }
  // What stood encoded may hold dots again.
  return resolveCatalogPath(`/${segments.join("/")}${path.slice(route.length)}`);
}
