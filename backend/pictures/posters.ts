import { iconOf } from "../catalog/symbols";
import type { Language, Words } from "../words";
import { drawing, drawLine, drawSymbol, wrap } from "./draw";
import { type PaletteName, palettes } from "./palettes";

/** The shapes that banners are drawn in: width and height. */
export const shapes = {
  hero: [1080, 480],
  wide: [1080, 600],
  strip: [1080, 180],
  bar: [1080, 270],
  card: [540, 360],
  square: [480, 480],
  tall: [480, 640],
  /** Above a store's name: no words. */
  cover: [1080, 486],
} satisfies Record<string, [number, number]>;

export type Shape = keyof typeof shapes;

/** These run from edge to edge of the screen; all others stand on the page like cards. */
const fullWidth: readonly Shape[] = ["hero", "strip", "cover"];
const corner = 36;

const cardOf = (width: number, height: number, content: string) =>
  `<clipPath id="card"><rect width="${width}" height="${height}" rx="${corner}"/></clipPath>` +
  `<g clip-path="url(#card)">${content}</g>`;

/** Height in per cent of the width, as pages ask for it. */
export const ratioOf = (shape: Shape): number =>
  Math.round((shapes[shape][1] / shapes[shape][0]) * 10000) / 100;

export interface Poster {
  palette: PaletteName;
  title: Words;
  line?: Words;
  button?: Words;
  /** One to three symbols; the first is the large one. */
  symbols: string[];
}

function ground(width: number, height: number, palette: (typeof palettes)[PaletteName], mirrored: boolean) {
  const at = (x: number) => (mirrored ? width - x : x);
  return (
    `<linearGradient id="ground" x1="${mirrored ? 1 : 0}" y1="0" x2="${mirrored ? 0 : 1}" y2="1">` +
    `<stop offset="0" stop-color="${palette.from}"/><stop offset="1" stop-color="${palette.to}"/></linearGradient>` +
    `<rect width="${width}" height="${height}" fill="url(#ground)"/>` +
    `<circle cx="${at(width * 0.78)}" cy="${height * 0.52}" r="${Math.max(height * 0.62, width * 0.2)}" fill="${palette.glow}" opacity=".55"/>` +
    `<circle cx="${at(width * 0.02)}" cy="${height * 1.05}" r="${height * 0.4}" fill="${palette.glow}" opacity=".35"/>`
  );
}

/** Text at the start, symbols at the end, whichever way the language runs. */
export function drawPoster(poster: Poster, shape: Shape, language: Language): string {
  const [width, height] = shapes[shape];
  const palette = palettes[poster.palette];
  const mirrored = language === "ar";
  const at = (x: number) => (mirrored ? width - x : x);
  const isLow = height / width < 0.3;
  const isUpright = height >= width;
  /** Two stand side by side on a phone: a title and one symbol are enough. */
  const isSmall = !isUpright && width < 600;
  /** Stands behind words of the page, in frames that may cut off some of either side. */
  const isWordless = shape === "cover";
  const icons = poster.symbols.map(iconOf);
  const art = [ground(width, height, palette, mirrored)];
  const words: string[] = [];

  const size = isUpright ? width * 0.62 : isLow ? height * 0.82 : height * (isSmall ? 0.58 : 0.66);
  const middle = isUpright
    ? { x: width / 2, y: height * 0.64 }
    : {
        x: at(width - (isLow ? height * 0.9 : size * (isSmall ? 0.6 : isWordless ? 0.86 : 0.76))),
        y: height * (isLow ? 0.5 : isSmall ? 0.6 : 0.48),
      };
  const aside = mirrored ? -1 : 1;
  const [main, second, third] = icons;
  if (third && !isSmall) {
    const x = middle.x + aside * size * 0.5;
    art.push(drawSymbol({ icon: third, x, y: middle.y + size * 0.32, size: size * 0.44, tilt: aside * 10 }));
  }
  if (main) art.push(drawSymbol({ icon: main, ...middle, size, tilt: aside * -4 }));
  if (second && !isSmall) {
    const x = middle.x - aside * size * (isLow ? 0.75 : isUpright ? 0.55 : 0.5);
    art.push(drawSymbol({ icon: second, x, y: middle.y + size * 0.26, size: size * 0.5, tilt: aside * -10 }));
  }

  const title = poster.title[language];
  const line = isSmall || isWordless ? undefined : poster.line?.[language];
  const button = isSmall || isWordless ? undefined : poster.button?.[language];
  /** The size of the title, and how far it may reach. */
  const lowRoom = Math.min(width * 0.62, width - height * 1.93);
  const inOneRow = lowRoom / (title.length * 0.52);
  const [letter, room] = isUpright
    ? [width * 0.1, width * 0.86]
    : isLow
      ? [Math.min(height * 0.26, Math.max(height * 0.21, inOneRow * 0.98)), lowRoom]
      : isSmall
        ? [height * 0.14, width * 0.62]
        : [width * 0.062, width * 0.94 - size * 1.51];
  const rows = isWordless ? [] : wrap(title, Math.floor(room / (letter * 0.52)));
  const small = isLow ? height * 0.16 : letter * 0.52;
  const lower = line ? wrap(line, Math.floor(room / (small * 0.5))) : [];
  const leading = mirrored ? 1.3 : 1.1;
  // Arabic letters reach further down.
  const below = mirrored && lower.length > 0 ? letter * 0.22 : 0;
  const tall =
    rows.length * letter * leading +
    below +
    lower.length * small * 1.4 +
    (button && !isLow ? small * 2.9 : 0);
  const x = at(isLow ? height * 0.3 : width * 0.06);
  let y = isUpright || isSmall ? height * 0.07 : (height - tall) / 2;
  for (const text of rows) {
    y += letter * leading;
    words.push(drawLine({ text, x, y: y - letter * 0.2, size: letter, weight: 800, colour: palette.ink }));
  }
  y += below;
  for (const text of lower) {
    y += small * 1.4;
    words.push(drawLine({ text, x, y: y - small * 0.2, size: small, weight: 500, colour: palette.ink }));
  }
  if (button && !isLow && !isUpright) {
    const wide = button.length * small * 0.54 + small * 2;
    const top = y + small * 0.9;
    const left = mirrored ? x - wide : x;
    words.push(
      `<rect x="${left}" y="${top}" width="${wide}" height="${small * 2}" rx="${small}" fill="${palette.accent}"/>`,
      drawLine({
        text: button,
        x: left + wide / 2,
        y: top + small * 1.33,
        size: small * 0.9,
        weight: 700,
        colour: palette.onAccent,
        centred: true,
      }),
    );
  }
  const drawn = [...art, ...words].join("");
  return drawing(width, height, fullWidth.includes(shape) ? drawn : cardOf(width, height, drawn), language);
}
