/*
 * Draws a bank's logo as an SVG: a disc with a white triangle, then the name above the word
 * "bank". A name without an ink in the table gives undefined.
 */
import { drawing, drawLine } from "./draw";

const inks: Record<string, string> = { palm: "#1B7F3B", pearl: "#2F56C9", oasis: "#B04F00" };

/** A bank's name beside its mark. */
export function drawBank(name: string): string | undefined {
  const colour = Object.hasOwn(inks, name) ? inks[name] : undefined;
  if (!colour) return undefined;
  return drawing(
    294,
    129,
    `<circle cx="52" cy="64" r="26" fill="${colour}"/><path d="M36 72L52 48L68 72Z" fill="#FFFFFF"/>` +
      drawLine({ text: name, x: 92, y: 60, size: 40, weight: 800, colour }) +
      drawLine({ text: "bank", x: 92, y: 96, size: 32, weight: 500, colour }),
    "en",
  );
}
