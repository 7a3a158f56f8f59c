/** The path in the one form in which routes and analytics compare it: without locale and outer slashes. */
export function normalizePath(path?: string | null): string {
  const rest = (path ?? "")
    .replace(/^\/[a-z]{2}-[a-z]{2}(?:\/|$)/i, "")
    .replace(/^\/(?:uae|saudi|egypt)-(?:en|ar)(?:\/|$)/, "")
    .replace(/^\/+|\/+$/g, "");
  return `/${rest}`;
}
