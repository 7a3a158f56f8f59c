/*
 * Builds the markup of the shop's pictures as strings: products, dishes, restaurants, categories,
 * brands and customers' photos. Most functions work alike: a code is resolved to its record, then
 * a ground and one or more symbols are laid over each other, later ones on top, and `drawing`
 * wraps the result. Where a code leads to no record the answer is undefined, while the restaurant
 * and category drawings are handed what they need and always give a string. What varies between
 * pictures comes from `chance`, keyed by the code and often a word for the choice. The arithmetic
 * takes its result as a fraction from 0 to below 1.
 */
import { brands } from "../catalog/brands";
import { chance } from "../catalog/chance";
import { findProduct, type Product } from "../catalog/products";
import { findRestaurant, type Restaurant } from "../catalog/restaurants";
import { drawing, drawLine, drawSymbol, type Symbol3D } from "./draw";
import { drawPack } from "./packs";

/** Plain at the edges, so that a tile may show it on more of the same ground. */
const lit = (ground: string) =>
  `<radialGradient id="lit" cx=".5" r=".5"><stop offset="0" stop-color="#fff" stop-opacity=".85"/>` +
  `<stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>` +
  `<rect width="100%" height="100%" fill="${ground}"/><rect width="100%" height="100%" fill="url(#lit)"/>`;

/**
 * Takes the product first and the spot later, so that one product can be set down several times,
 * as the third view does. A product with a pack goes to `drawPack` a tenth larger than asked,
 * without its colour; any other is drawn as a bare symbol.
 */
const place =
  ({ icon, pack, colour, line }: Product) =>
  (spot: Omit<Symbol3D, "icon">) =>
    pack
      ? drawPack(pack, icon, line, { ...spot, size: spot.size * 1.1 })
      : drawSymbol({ icon, colour, ...spot });

/**
 * Pairs of wall and table colour. They stay together because one index picks both.
 */
const rooms = [
  ["#E9E2D6", "#B98F63"],
  ["#DCE4E8", "#8C7B6B"],
  ["#F0E4DC", "#C9A27C"],
  ["#E3E8DC", "#A58A6A"],
  ["#2F3540", "#5A4636"],
] as const;

/** What came, on a customer's table, photographed by hand. */
export function drawReviewPhoto(name: string): string | undefined {
  const product = findProduct(name);
  if (!product) return undefined;
  // Each quality has a word of its own in the key, so the size of the thing is drawn apart from
  // its place or tilt. Using one word twice would tie two qualities together.
  const dice = (what: string) => chance(`${name}:${what}`);
  const [wall, table] = rooms[Math.floor(dice("room") * rooms.length)] ?? rooms[0];
  const edge = 420 + dice("edge") * 120;
  const lamp =
    `<radialGradient id="lamp" cx="${dice("lamp").toFixed(2)}" cy=".1" r=".9"><stop offset="0" stop-color="#fff" ` +
    `stop-opacity=".5"/><stop offset="1" stop-color="#000" stop-opacity=".22"/></radialGradient>`;
  const size = 400 + dice("size") * 200;
  // The spot follows the table's edge: with an edge of 480 and a size of 500, y is 480 + 60 - 150
  // = 390. The tilt runs from -15 to 15.
  const spot = { x: 300 + dice("x") * 120, y: edge + 60 - size * 0.3, size, tilt: (dice("tilt") - 0.5) * 30 };
  // The lamp's gradient is defined first but painted last, over wall, table and product, so that
  // its light and shade fall on all three. The table's edge ends up to 30 higher or lower on the
  // right than on the left.
  return drawing(
    720,
    720,
    `${lamp}<rect width="720" height="720" fill="${wall}"/>` +
      `<path d="M0 ${edge.toFixed(0)}L720 ${(edge - 30 + dice("slope") * 60).toFixed(0)}V720H0Z" fill="${table}"/>` +
      `${place(product)(spot)}<rect width="720" height="720" fill="url(#lamp)"/>`,
  );
}

/** Key of a product's picture: its code, then which of its pictures it is. */
export const productKeys = (sku: string): string[] => [1, 2, 3].map((view) => `${sku}_${view}`);

/** A product in its colour on its own soft ground. The second picture comes closer, the third turns it round. */
export function drawProduct(key: string, width: number, height: number): string | undefined {
  // "ab12_2" gives the code "ab12" and the view "2". The pattern admits views 1 to 3 alone, which
  // is why the lookup in `views` below finds its function.
  const [, sku = "", view = "1"] = /^([a-z0-9]+)_([1-3])$/i.exec(key) ?? [];
  const product = findProduct(sku);
  if (!product) return undefined;
  const side = Math.min(width, height);
  // Keyed by the product and not by the view, so that all three pictures start from the same lean,
  // between -8 and 8. A chance of 0.75 gives 4: the first view tilts by 4, the second by -6, the
  // third by -8 and 16.
  const lean = (chance(`${product.sku}:lean`) - 0.5) * 16;
  const draw = place(product);
  const [x, y] = [width / 2, height / 2];
  // Functions and not strings, so that only the view asked for is drawn.
  const views: Record<string, () => string> = {
    "1": () => draw({ x, y, size: side * 0.74, tilt: lean }),
    "2": () => draw({ x, y: height * 0.54, size: side * 1.05, tilt: -lean * 1.5, shadow: false }),
    "3": () =>
      draw({ x: width * 0.36, y: height * 0.56, size: side * 0.54, tilt: lean - 12 }) +
      draw({ x: width * 0.66, y: height * 0.44, size: side * 0.54, tilt: lean + 12 }),
  };
  return drawing(width, height, lit(product.ground) + views[view]?.());
}

/**
 * A dish's code is its restaurant's code, a hyphen and a number. The split falls at the last
 * hyphen, so "a-b-12" belongs to "a-b", and the menu must then hold the whole code. The symbol is
 * sized by the height alone, so a wider picture only gains ground at the sides.
 */
export function drawDish(code: string, width = 320, height = 320): string | undefined {
  const [, house = ""] = /^(.+)-\d+$/.exec(code) ?? [];
  const restaurant = findRestaurant(house);
  const dish = restaurant?.menu.find((one) => one.code === code);
  if (!restaurant || !dish) return undefined;
  const symbol = drawSymbol({ icon: dish.icon, x: width / 2, y: height * 0.49, size: height * 0.66 });
  return drawing(width, height, lit(restaurant.ground) + symbol);
}

export function drawOutletLogo({ ground, icon }: Restaurant): string {
  return drawing(200, 200, lit(ground) + drawSymbol({ icon, x: 100, y: 98, size: 130, shadow: false }));
}

/** What the restaurant cooks, laid out on its table. */
export function drawOutletBanner({ code, ground, icon, menu }: Restaurant): string {
  // Each symbol once, without the restaurant's own, which has the middle of the table to itself.
  const others = [...new Set(menu.map((dish) => dish.icon))].filter((one) => one !== icon);
  // Neighbours of one kitchen cook the same, but nobody lays the table alike.
  const turn = Math.floor(chance(`${code}:table`) * others.length);
  // Starts the list at `turn` and carries its head round to the end: a, b, c, d with a turn of 3
  // gives d, a, b. Where the menu has too few other symbols, the restaurant's own fills the empty
  // places.
  const [second = icon, third = icon, fourth = icon] = [...others.slice(turn), ...others.slice(0, turn)];
  const isMirrored = chance(`${code}:side`) < 0.5;
  // Mirrors about the middle of the 800 wide banner, so 170 becomes 630. The main symbol stands at
  // 400 and needs no mirroring.
  const at = (x: number) => (isMirrored ? 800 - x : x);
  return drawing(
    800,
    400,
    lit(ground) +
      drawSymbol({ icon: fourth, x: at(650), y: 130, size: 130, tilt: 14 }) +
      drawSymbol({ icon: second, x: at(170), y: 240, size: 190, tilt: -12 }) +
      drawSymbol({ icon: third, x: at(620), y: 270, size: 170, tilt: 10 }) +
      drawSymbol({ icon, x: 400, y: 195, size: 280 }),
  );
}

/** A category's tile: its symbol on a soft round ground. */
export function drawCategory(icon: string, seed: string): string {
  const grounds = ["#EAF0FD", "#E6F4EC", "#FDECEC", "#FFF6D6", "#EEEBFA", "#FFEDE5"];
  // The ground hangs on the seed and not on the symbol, so two categories with one symbol can
  // still differ. A chance of 0.5 picks index 3.
  const ground = grounds[Math.floor(chance(seed) * grounds.length)];
  return drawing(
    240,
    240,
    `<rect width="240" height="240" rx="64" fill="${ground}"/>${drawSymbol({ icon, x: 120, y: 116, size: 156 })}`,
  );
}

const inks = ["#2F56C9", "#147A47", "#A32135", "#5039B8", "#8A5A1C", "#1D1E24"];

/** A brand's name as its word mark, with a mark of its own before it. */
export function drawBrand(code: string): string | undefined {
  // Only the table's own keys count; a code such as "toString" would otherwise reach an inherited
  // member.
  const brand = Object.hasOwn(brands, code) && brands[code];
  if (!brand) return undefined;
  const ink = inks[Math.floor(chance(code) * inks.length)] ?? "#1D1E24";
  // Long names shrink to fit: up to six letters keep the full 64, ten letters get 40.
  const size = Math.min(64, 400 / brand.en.length);
  // A turn of 0, 45 or 90 degrees about (180, 67), the middle of the square, where the circle sits
  // too.
  const turned = Math.floor(chance(`${code}:mark`) * 3) * 45;
  return drawing(
    360,
    240,
    `<rect width="360" height="240" rx="28" fill="#F4F5F9"/>` +
      `<rect x="159" y="46" width="42" height="42" rx="12" fill="${ink}" transform="rotate(${turned} 180 67)"/>` +
      `<circle cx="180" cy="67" r="9" fill="#F4F5F9"/>` +
      drawLine({ text: brand.en, x: 180, y: 160, size, weight: 800, colour: ink, centred: true }),
    "en",
  );
}
