/** The slices of salami on the symbol of a pizza: their middles and sizes, in hundredths of its side. */
const salami = [
  [69.5, 45, 13],
  [47.5, 61.5, 9.5],
  [71, 71.5, 8.5],
] as const;

const cheese = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#F2D69A"/><circle cx="${x - 0.6}" cy="${y - 0.8}" r="${r * 0.88}" fill="#FFFAEC"/>`;

const basil = (x: number, y: number, r: number) =>
  `<g transform="rotate(${x * 3} ${x} ${y})"><path d="M${x - r} ${y}Q${x} ${y - r * 0.95} ${x + r} ${y}Q${x} ${y + r * 0.95} ${x - r} ${y}Z" fill="#3FA548"/>` +
  `<path d="M${x - r * 0.8} ${y}H${x + r * 0.7}" stroke="#2B7F38" stroke-width="1"/></g>`;

const blue = (x: number, y: number, r: number) =>
  `<circle cx="${x + r * 0.3}" cy="${y - r * 0.1}" r="${r * 0.2}" fill="#8FA7C9"/><circle cx="${x - r * 0.35}" cy="${y + r * 0.3}" r="${r * 0.16}" fill="#8FA7C9"/>`;

const covered = (top: typeof basil) =>
  salami.map(([x, y, r]) => cheese(x, y, r) + top(x, y, r * 0.8)).join("");

/** There is one symbol for all pizzas. What lies on this one instead, by the symbols that stand for it. */
export const toppings: Readonly<Record<string, string>> = {
  "1f355-1f33f": covered(basil),
  "1f355-1f9c0": covered(blue),
};
