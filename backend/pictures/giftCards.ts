/*
 * Draws a gift card as one SVG string from the palette, symbols and title of a design. Positions
 * are written once, for a card that reads from left to right, and a small helper flips them for
 * Arabic. Painting goes from the ground over glow and confetti to the symbols and then the words,
 * all within a clip with rounded corners. A theme that isn't in the catalogue gives undefined.
 */
import { iconOf } from "../catalog/symbols";
import { designs } from "../giftcards/catalog";
import type { Language } from "../words";
import { drawing, drawLine, drawSymbol, wrap } from "./draw";
import { palettes } from "./palettes";

/**
 * The positions below are plain numbers chosen for this size, so changing width or height alone
 * would not move or scale them.
 */
const width = 717;
const height = 441;

/** Where confetti lies, seen from the card's start, and how large it is. */
const confetti: readonly [x: number, y: number, size: number][] = [
  [60, 300, 9],
  [150, 356, 6],
  [252, 60, 8],
  [330, 330, 10],
  [362, 96, 6],
  [424, 372, 7],
  [664, 60, 9],
  [690, 330, 6],
];

const kind = { en: "Gift card", ar: "بطاقة هدية" };

/** A gift card as it arrives: a wish, something to look at, and the shop's name. */
export function drawGiftCard(themeCode: string, language: Language): string | undefined {
  const design = designs.get(themeCode);
  if (!design) return undefined;
  const { from, to, glow, ink, accent } = palettes[design.palette];
  const isMirrored = language === "ar";
  // Mirrors a point across the width: 44 becomes 717 - 44 = 673 in Arabic. Sizes and radii must
  // not pass through it.
  const at = (x: number) => (isMirrored ? width - x : x);
  // The first symbol is the large one, yet it is painted after the other two so that it lies over
  // them.
  const [main = "", second = "", third = ""] = design.symbols.map(iconOf);
  // A mirrored symbol has to lean the other way as well, so a tilt of 12 becomes -12.
  const side = isMirrored ? -1 : 1;
  const lines = wrap(design.title[language], 13);
  // Three rows need smaller letters to stay above the shop's name at 396: at size 50 they stand at
  // 108, 166 and 224, while two rows at size 58 stand at 108 and 174.
  const size = lines.length > 2 ? 50 : 58;
  return drawing(
    width,
    height,
    `<linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
      `<clipPath id="card"><rect width="${width}" height="${height}" rx="30"/></clipPath><g clip-path="url(#card)">` +
      `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
      `<circle cx="${at(540)}" cy="230" r="220" fill="${glow}" opacity=".6"/>` +
      `<circle cx="${at(30)}" cy="460" r="150" fill="${glow}" opacity=".4"/>` +
      confetti
        .map(
          ([x, y, r], index) =>
            `<circle cx="${at(x)}" cy="${y}" r="${r}" fill="${index % 2 ? accent : ink}" opacity=".22"/>`,
        )
        .join("") +
      drawSymbol({ icon: third, x: at(640), y: 120, size: 96, tilt: 12 * side }) +
      drawSymbol({ icon: second, x: at(420), y: 322, size: 112, tilt: -10 * side }) +
      drawSymbol({ icon: main, x: at(545), y: 232, size: 236, tilt: 4 * side }) +
      lines
        .map((text, index) =>
          drawLine({ text, x: at(44), y: 108 + index * (size + 8), size, weight: 800, colour: ink }),
        )
        .join("") +
      drawLine({ text: `zarn · ${kind[language]}`, x: at(44), y: 396, size: 26, weight: 600, colour: ink }) +
      "</g>",
    language,
  );
}
