/** The host of an address as whoever opens it reads it: lower case, without user name and port; "" in "/cart". */
export function hostOf(address: string): string {
  // A backslash ends the host like a slash, and only what follows the last "@" is a host.
  const authority = /^(?:[a-z][a-z\d+.-]*:)?\/\/([^/\\?#]*)/i.exec(address)?.[1] ?? "";
  return authority
    .slice(authority.lastIndexOf("@") + 1)
    .replace(/:\d*$/, "")
    .toLowerCase();
}
