import type { Words } from "../words";

export interface Colour {
  code: string;
  name: Words;
  /** The ground of the product's picture. */
  ground: string;
  /** Degrees by which the picture's own colours are turned. */
  turn: number;
}

export const colours: readonly [Colour, ...Colour[]] = [
  { code: "sand", name: { en: "Sand", ar: "رملي" }, ground: "#F3E9DA", turn: 0 },
  { code: "sea", name: { en: "Sea Blue", ar: "أزرق بحري" }, ground: "#DCE9F7", turn: 200 },
  { code: "rose", name: { en: "Rose", ar: "وردي" }, ground: "#F9E1E6", turn: 330 },
  { code: "palm", name: { en: "Palm Green", ar: "أخضر نخيلي" }, ground: "#DFF0E2", turn: 120 },
  { code: "plum", name: { en: "Plum", ar: "برقوقي" }, ground: "#EAE3F6", turn: 270 },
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
