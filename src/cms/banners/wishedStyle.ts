/*
 * Turns loosely typed style wishes into a text style, dropping a value of the wrong type or
 * outside the known words.
 */
import type { TextStyle } from "react-native";

interface Wishes {
  color?: string;
  fontSize?: unknown;
  fontWeight?: unknown;
  textAlign?: unknown;
  letterSpacing?: unknown;
}

/**
 * Gives back the matching known word, typed as such, or undefined.
 */
const oneOf = <Value extends string>(value: unknown, ...values: Value[]) =>
  values.find((known) => known === value);

/** What the server wants of a text's look; what makes no sense is left out. */
export function wishedStyle({ color, fontSize, fontWeight, textAlign, letterSpacing }: Wishes): TextStyle {
  // A weight such as "700" matches neither word and is left out.
  const weight = oneOf(fontWeight, "normal", "bold");
  const align = oneOf(textAlign, "left", "center", "right");
  // Spreading false or undefined adds no key. Thus a fontSize of 0 or "14" vanishes, while a
  // letterSpacing of 0 stays.
  return {
    ...(color && { color }),
    ...(typeof fontSize === "number" && fontSize > 0 && { fontSize }),
    ...(weight && { fontWeight: weight }),
    ...(align && { textAlign: align }),
    ...(typeof letterSpacing === "number" && { letterSpacing }),
  };
}
