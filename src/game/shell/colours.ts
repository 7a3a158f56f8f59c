/** Of the game's cards and panels, beside the theme's. */
export const colours = {
  page: "#161A22",
  panel: "#1B212C",
  card: "#1F2530",
  disc: "#454A57",
  line: "#404553",
  green: "#38AE04",
  red: "#FF4B4B",
  gold: ["#F0A608", "#FEEE86"],
  lime: ["#38AE04", "#A0F17D"],
  /** Of texts that matter less. */
  quiet: "#9BA0B1",
} as const;
