/**
 * Holds the colour schemes that the drawings pick by name, each with a ground, a glow, an ink and
 * an accent. The table is checked with satisfies, so an entry that lacks a colour doesn't compile,
 * while the exact names survive. PaletteName is derived from them and grows with each new entry.
 */
export interface Palette {
  /** The ground runs from the first colour to the second. */
  from: string;
  to: string;
  /** Large soft shapes on the ground. */
  glow: string;
  /**
   * For words that lie straight on the ground.
   */
  ink: string;
  /** The pill of the call to action, and its text. */
  accent: string;
  onAccent: string;
}

/**
 * Also the text on the bright accents of night and coral, where the other palettes use white.
 */
const ink = "#1D1E24";
const white = "#FFFFFF";

export const palettes = {
  sun: { from: "#FFE48A", to: "#FFD04D", glow: "#FFF0B8", ink, accent: ink, onAccent: white },
  sea: {
    from: "#DCE8FF",
    to: "#B9CFFB",
    glow: "#F0F5FF",
    ink: "#18306E",
    accent: "#2F56C9",
    onAccent: white,
  },
  palm: {
    from: "#DDF3E3",
    to: "#B5E2C4",
    glow: "#F0FAF3",
    ink: "#0F4A2C",
    accent: "#147A47",
    onAccent: white,
  },
  rose: {
    from: "#FFE3E4",
    to: "#FFC5C9",
    glow: "#FFF2F2",
    ink: "#6E1A26",
    accent: "#CF3340",
    onAccent: white,
  },
  plum: {
    from: "#E9E3FF",
    to: "#CDC1FA",
    glow: "#F6F3FF",
    ink: "#33217C",
    accent: "#5039B8",
    onAccent: white,
  },
  sand: {
    from: "#FBEEDC",
    to: "#F3D9B6",
    glow: "#FFF8EE",
    ink: "#5A3A12",
    accent: "#8A5A1C",
    onAccent: white,
  },
  night: { from: "#2A3160", to: "#161A38", glow: "#3D4788", ink: white, accent: "#FFCF33", onAccent: ink },
  coral: {
    from: "#FFDCC8",
    to: "#FFBC97",
    glow: "#FFF0E7",
    ink: "#6B2A08",
    accent: "#FE5000",
    onAccent: ink,
  },
} satisfies Record<string, Palette>;

export type PaletteName = keyof typeof palettes;
