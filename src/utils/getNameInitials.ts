/** Latin initials of the first and last name, for avatars. */
export function getNameInitials(name?: string | null): string {
  const parts = (name ?? "").trim().split(" ");
  const last = parts.length > 1 ? parts[parts.length - 1] : "";
  return `${parts[0]?.[0] ?? ""}${last?.[0] ?? ""}`.replace(/[^a-z]/gi, "");
}
