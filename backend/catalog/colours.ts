import type { Words } from "../words";

export interface Colour {
  name: Words;
  /** The ground of the product's picture. */
  ground: string;
  /** In degrees. */
  hue: number;
  /** Shares of red, green and blue that a pale picture keeps. */
  wash: [number, number, number];
}

export const colours: readonly [Colour, ...Colour[]] = [
  { name: { en: "Blue", ar: "أزرق" }, ground: "#E3ECF9", hue: 215, wash: [0.68, 0.82, 1] },
  { name: { en: "Pink", ar: "وردي" }, ground: "#FAE6EC", hue: 335, wash: [1, 0.76, 0.86] },
  { name: { en: "Green", ar: "أخضر" }, ground: "#E3F2E6", hue: 145, wash: [0.74, 0.95, 0.78] },
  { name: { en: "Purple", ar: "بنفسجي" }, ground: "#ECE6F8", hue: 270, wash: [0.83, 0.76, 1] },
  { name: { en: "Orange", ar: "برتقالي" }, ground: "#FCEBDD", hue: 25, wash: [1, 0.82, 0.64] },
];

/** Grounds for goods that come in one colour. */
export const calmGrounds: readonly [string, ...string[]] = [
  "#F1F3F8",
  "#EEF4F0",
  "#F8F1EA",
  "#EEF1FB",
  "#FBF0F1",
  "#F4F0F9",
];

/** Groceries share one, which their tiles continue beside narrow pictures. */
export const groceryGround = "#F1F2F6";
