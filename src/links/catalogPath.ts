/** Decodes as often as a server behind a proxy might: "%252e" is a dot for the second one. */
function decoded(path: string): string {
  let text = path;
  for (let round = 0; round < 3; round++) text = text.replace(/%(25|2e|2f|5c)/gi, (code) => unescaped(code));
  return text;
}
const unescaped = (code: string) => String.fromCharCode(Number.parseInt(code.slice(1), 16));

/**
 * A path from outside is appended to the catalog's address. One that climbs out of the catalog would
 * reach any other service with the customer's session, so it is refused. Other paths stay byte for byte.
 */
export function isSafeCatalogPath(path: string): boolean {
  const [route = ""] = path.split(/[?#]/);
  return !decoded(route)
    .replace(/[\t\r\n]/g, "")
    .split(/[/\\]/)
    .some((segment) => segment === "." || segment === "..");
}
