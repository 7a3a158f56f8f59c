/** At most three characters after the last dot; a name without a dot gives its first three. */
export const getFileExtension = (name?: string | null): string =>
  name ? name.slice(name.lastIndexOf(".") + 1).slice(0, 3) : "";
