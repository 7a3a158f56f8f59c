/** The name of a symbol's 3D picture: its code points, such as "1f6cd-fe0f". */
export const iconOf = (symbol: string): string =>
  [...symbol].map((part) => part.codePointAt(0)?.toString(16).padStart(4, "0")).join("-");

export const slugOf = (text: string): string =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/'|\p{Mark}/gu, "")
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");
