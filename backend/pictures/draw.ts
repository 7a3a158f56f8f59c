/*
 * Puts SVG pictures together from strings: symbols, lines of text, and the root element that wraps
 * them. The parts return fragments, which callers join in painting order and pass to `drawing`.
 * That last step is needed, because it defines the shadow gradient that symbols refer to and sets
 * the font and direction that text inherits.
 */
import type { Colour } from "../catalog/colours";
import type { Language } from "../words";
import { emojiPicture } from "./assets";
import { hues } from "./hues";
import { toppings } from "./pizzas";

export interface Symbol3D {
  icon: string;
  /** The middle of the symbol and its width. */
  x: number;
  y: number;
  size: number;
  tilt?: number;
  /** The colour it is wanted in. */
  colour?: Colour;
  shadow?: boolean;
}

/**
 * The signs become numeric references, "&" turning into "&#38;", so text can't break the markup
 * around it.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const round = (value: number) => Math.round(value * 10) / 10;

function dye(icon: string, { hue, wash }: Colour): string {
  // Where the picture's own hue is known, the colours turn by the difference: from 200 to 120 is a
  // turn of -80 degrees. Otherwise red, green and blue are each multiplied by the wash.
  const own = hues[icon];
  const matrix =
    own === undefined
      ? `values="${wash[0]} 0 0 0 0 0 ${wash[1]} 0 0 0 0 0 ${wash[2]} 0 0 0 0 0 1 0"`
      : `type="hueRotate" values="${hue - own}"`;
  // A dark violet thing would turn brown, not orange.
  const isDull = own !== undefined && own > 240 && own < 290 && hue < 60;
  const lift = isDull ? `<feColorMatrix values="1.9 0 0 0 .12 0 1.5 0 0 .04 0 0 1.1 0 0 0 0 0 1 0"/>` : "";
  return `<filter id="dye" color-interpolation-filters="sRGB"><feColorMatrix ${matrix}/>${lift}</filter>`;
}

export function drawSymbol({ icon, x, y, size, tilt = 0, colour, shadow = true }: Symbol3D): string {
  const topping = toppings[icon];
  // An icon with a topping is the plain emoji's code, a hyphen and more, so only the part before
  // the first hyphen names a picture file.
  const picture = emojiPicture(topping ? icon.slice(0, icon.indexOf("-")) : icon);
  // An empty string lets callers join the result without a check; the symbol is just absent.
  if (!picture) return "";
  const half = size / 2;
  const under = shadow
    ? `<ellipse cx="${round(x)}" cy="${round(y + half * 0.98)}" rx="${round(half * 0.72)}" ry="${round(half * 0.13)}" fill="url(#shadow)"/>`
    : "";
  const turned = tilt ? ` transform="rotate(${round(tilt)} ${round(x)} ${round(y)})"` : "";
  // Toppings are drawn on a square of 100 and scaled to the symbol, so size 300 gives a scale of
  // 3. They share its tilt.
  return (
    `${under}${colour ? dye(icon, colour) : ""}<image x="${round(x - half)}" y="${round(y - half)}" ` +
    `width="${round(size)}" height="${round(size)}"${turned}${colour ? ' filter="url(#dye)"' : ""} ` +
    `href="data:image/webp;base64,${picture.toString("base64")}"/>` +
    (topping
      ? `<g${turned}><g transform="translate(${round(x - half)} ${round(y - half)}) scale(${size / 100})">${topping}</g></g>`
      : "")
  );
}

/** Lines of about so many letters each, broken between words. */
export function wrap(text: string, letters: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(" ")) {
    const last = lines.at(-1);
    // The strict comparison leaves room for the space: with 10 letters, "Hear" and "every" (4 + 5)
    // still fit as 10. A longer word gets a line to itself, uncut.
    if (last !== undefined && last.length + word.length < letters)
      lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  return lines;
}

export interface Line {
  text: string;
  x: number;
  y: number;
  size: number;
  weight: number;
  colour: string;
  centred?: boolean;
}

export const drawLine = ({ text, x, y, size, weight, colour, centred }: Line) =>
  `<text x="${round(x)}" y="${round(y)}" font-size="${round(size)}" font-weight="${weight}" fill="${colour}"${
    centred ? ' text-anchor="middle"' : ""
  }>${escaped(text)}</text>`;

/** Families of the fonts that rasterise.ts reads. */
const fonts: Record<Language, string> = { en: "Figtree", ar: "Cairo" };

/** A whole picture. With a language it can hold text, which then runs the language's way. */
export function drawing(width: number, height: number, content: string, language?: Language): string {
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"` +
    `${language ? ` font-family="${fonts[language]}"` : ""}${language === "ar" ? ' direction="rtl"' : ""}>` +
    '<radialGradient id="shadow"><stop offset="0" stop-color="#1b2440" stop-opacity=".26"/>' +
    '<stop offset="1" stop-color="#1b2440" stop-opacity="0"/></radialGradient>' +
    `${content}</svg>`
  );
}
