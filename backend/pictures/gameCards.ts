/*
 * Builds SVG strings for game brands, their gift cards, their logos and small flags. Catalogue
 * names and codes are looked up first, and one that isn't found gives undefined instead of a
 * picture. Brand tiles and cards share one painted ground; the brand's name, and on a card its
 * worth, is added after it and so lies on top. Two reserved names bypass the brand lookup and give
 * the tile that leads to the list of all brands.
 */
import { iconOf } from "../catalog/symbols";
import { type GameBrand, gameBrands, soldCards, worthOf } from "../gamecards/catalog";
import type { Language } from "../words";
import { drawing, drawLine, drawSymbol, wrap } from "./draw";
import { palettes } from "./palettes";

interface Frame {
  width: number;
  height: number;
}

/** A brand's colours with its symbols on them. */
function ground({ width, height }: Frame, { palette, symbols }: GameBrand, middle: number): string {
  const { from, to, glow } = palettes[palette];
  // The order of a brand's symbols decides their places: the first becomes the large one. With
  // fewer than three, the remaining places hold empty strings.
  const [main = "", second = "", third = ""] = symbols.map(iconOf);
  // Symbols and glow are measured from the width, so one layout serves both frames: the main
  // symbol is 194.4 on the tile of 324 and 264.6 on the card of 441.
  const size = width * 0.6;
  // SVG paints in the order of its text, so the main symbol comes last to overlap the other two.
  // The clip cuts off what reaches past the rounded corners. Its id and the gradient's may occur
  // once in a picture, so ground is called once for each.
  return (
    `<linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    `<clipPath id="card"><rect width="${width}" height="${height}" rx="${width * 0.09}"/></clipPath><g clip-path="url(#card)">` +
    `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
    `<circle cx="${width / 2}" cy="${middle}" r="${width * 0.42}" fill="${glow}" opacity=".6"/>` +
    drawSymbol({ icon: third, x: width * 0.84, y: middle - size * 0.48, size: size * 0.34, tilt: 12 }) +
    drawSymbol({ icon: second, x: width * 0.17, y: middle + size * 0.42, size: size * 0.4, tilt: -10 }) +
    `${drawSymbol({ icon: main, x: width / 2, y: middle, size, tilt: -4 })}</g>`
  );
}

const tile = { width: 324, height: 372 };

const more: Record<Language, string> = { en: "See all brands", ar: "كل العلامات" };

/** A brand in the list of all, or the tile that leads there. */
export function drawGameBrand(name: string): string | undefined {
  const { width, height } = tile;
  // These names are compared before the catalogue is asked, so a brand stored under either of them
  // would not be reached.
  const language = name === "all-en" ? "en" : name === "all-ar" ? "ar" : undefined;
  if (language) {
    // Rows start at 272 and lie 44 apart: a third would stand at 360, just inside the height of
    // 372, and a fourth at 404 would fall outside.
    const lines = wrap(more[language], 9);
    return drawing(
      width,
      height,
      `<rect width="${width}" height="${height}" rx="29" fill="#FFFFFF"/>` +
        drawSymbol({ icon: iconOf("🕹️"), x: width / 2, y: 140, size: 130 }) +
        lines
          .map((text, index) =>
            drawLine({
              text,
              x: width / 2,
              y: 272 + index * 44,
              size: 38,
              weight: 700,
              colour: "#2F56C9",
              centred: true,
            }),
          )
          .join(""),
      language,
    );
  }
  const brand = gameBrands.get(name);
  if (!brand) return undefined;
  const { ink } = palettes[brand.palette];
  // The glow has a radius of 324 * 0.42, about 136, and ends near 286 when its middle is at 150.
  // The name at 336 stands below it.
  const line = { text: brand.name, x: width / 2, y: 336, size: 46, weight: 800, colour: ink, centred: true };
  return drawing(width, height, ground(tile, brand, 150) + drawLine(line), "en");
}

/** The name alone, for the head of the brand's own page. */
export function drawGameLogo(name: string): string | undefined {
  const brand = gameBrands.get(name);
  if (!brand) return undefined;
  const colour = palettes[brand.palette].ink;
  // Unlike tile and card, the logo leaves out the ground and uses just the brand's first symbol,
  // without its shadow. The ink still comes from the brand's palette.
  return drawing(
    240,
    140,
    drawSymbol({ icon: iconOf(brand.symbols[0] ?? ""), x: 120, y: 48, size: 88, shadow: false }) +
      drawLine({ text: brand.name, x: 120, y: 130, size: 38, weight: 800, colour, centred: true }),
    "en",
  );
}

/** A card with what it is worth. */
export function drawGameCard(code: string): string | undefined {
  const card = soldCards.get(code);
  if (!card) return undefined;
  // The sold card carries its brand as an object, so no second lookup by name is needed.
  const { brand } = card;
  const { ink, accent, onAccent } = palettes[brand.palette];
  // The numbers below fit this frame alone: the pill runs from 110 to 330, so its middle is 220,
  // where both lines are centred, next to the frame's true middle of 220.5.
  const frame = { width: 441, height: 450 };
  return drawing(
    frame.width,
    frame.height,
    ground(frame, brand, 178) +
      drawLine({ text: brand.name, x: 220, y: 358, size: 44, weight: 800, colour: ink, centred: true }) +
      `<rect x="110" y="376" width="220" height="50" rx="25" fill="${accent}"/>` +
      drawLine({
        text: worthOf(card),
        x: 220,
        y: 412,
        size: 32,
        weight: 700,
        colour: onAccent,
        centred: true,
      }),
    "en",
  );
}

/**
 * Splits the 72 by 51 flag evenly among the colours, as rows or, when upright, as columns. Naming
 * a colour twice in a row doubles its band: the four upright parts of "ca" are 18 wide, so its
 * white middle spans 18 to 54.
 */
const bands = (colours: string[], isUpright = false) =>
  colours
    .map((colour, index) => {
      // Three rows are 51 / 3 = 17 high and start at 0, 17 and 34.
      const part = (isUpright ? 72 : 51) / colours.length;
      return isUpright
        ? `<rect x="${index * part}" width="${part}" height="51" fill="${colour}"/>`
        : `<rect y="${index * part}" width="72" height="${part}" fill="${colour}"/>`;
    })
    .join("");

/** Simple enough to be known at the size of a letter. */
const flags: Record<string, string> = {
  us: `${bands(["#B22234", "#FFF", "#B22234", "#FFF", "#B22234", "#FFF", "#B22234"])}<rect width="32" height="29" fill="#3C3B6E"/>`,
  ae: `${bands(["#00732F", "#FFF", "#000"])}<rect width="19" height="51" fill="#F00"/>`,
  sa: '<rect width="72" height="51" fill="#006C35"/><path d="M14 35H58M20 16H52M24 23H48" stroke="#FFF" stroke-width="4"/>',
  gb: '<rect width="72" height="51" fill="#012169"/><path d="M0 0L72 51M72 0L0 51" stroke="#FFF" stroke-width="10"/><path d="M36 0V51M0 25.500H72" stroke="#FFF" stroke-width="17"/><path d="M36 0V51M0 25.500H72" stroke="#C8102E" stroke-width="10"/>',
  ca: `${bands(["#D80621", "#FFF", "#FFF", "#D80621"], true)}<path d="M36 10L41 21L50 19L46 29L36 36L26 29L22 19L31 21ZM34 34H38V42H34Z" fill="#D80621"/>`,
  eg: `${bands(["#CE1126", "#FFF", "#000"])}<circle cx="36" cy="25.500" r="6" fill="#C09300"/>`,
};

/**
 * Object.hasOwn keeps inherited names such as "constructor" from counting as flags. Codes are
 * matched exactly, in lower case.
 */
export const drawFlag = (code: string): string | undefined =>
  Object.hasOwn(flags, code) ? drawing(72, 51, flags[code] ?? "") : undefined;
