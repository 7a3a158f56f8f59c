import { Colors } from "./Colors";
import bars from "./glyphs/bars.json";
import table from "./icons.json";

type Glyphs = Record<string, string>;
export type IconFamily = keyof typeof table;

const colors = new Colors();

/** The icons of the bars are there at once; every other family comes when one of it is first shown. */
const loaded: Partial<Record<IconFamily, Glyphs>> = { bars };

const loaders: Record<Exclude<IconFamily, "bars">, () => Promise<{ default: Glyphs }>> = {
  controls: () => import("./glyphs/controls.json"),
  arrows: () => import("./glyphs/arrows.json"),
  marks: () => import("./glyphs/marks.json"),
  status: () => import("./glyphs/status.json"),
  shopping: () => import("./glyphs/shopping.json"),
  stars: () => import("./glyphs/stars.json"),
  sellers: () => import("./glyphs/sellers.json"),
  delivery: () => import("./glyphs/delivery.json"),
  orders: () => import("./glyphs/orders.json"),
  maps: () => import("./glyphs/maps.json"),
  payments: () => import("./glyphs/payments.json"),
  personal: () => import("./glyphs/personal.json"),
  daily: () => import("./glyphs/daily.json"),
  grocery: () => import("./glyphs/grocery.json"),
  food: () => import("./glyphs/food.json"),
  instant: () => import("./glyphs/instant.json"),
  zur: () => import("./glyphs/zur.json"),
  wheel: () => import("./glyphs/wheel.json"),
  cards: () => import("./glyphs/cards.json"),
  mainTabs: () => import("./glyphs/mainTabs.json"),
  dailyTabs: () => import("./glyphs/dailyTabs.json"),
  instantTabs: () => import("./glyphs/instantTabs.json"),
  foodTabs: () => import("./glyphs/foodTabs.json"),
  money: () => import("./glyphs/money.json"),
  hastio: () => import("./glyphs/hastio.json"),
};

const families = new Map<string, IconFamily>();
for (const [family, icons] of Object.entries(table)) {
  for (const name of Object.keys(icons)) families.set(name, family as IconFamily);
}

const familyOf = (name: string) => families.get(name) ?? "bars";

/** What points along the reading direction is turned round where that runs right to left. */
const directional =
  /^(arrow|caret)[a-z-]*-(left|right)|^sign-(in|out)|^backspace|^(truck|moped|bicycle|airplane)|^list-/;

export const isDrawingLoaded = (name: string): boolean => loaded[familyOf(name)] !== undefined;

export async function loadDrawing(name: string): Promise<void> {
  const family = familyOf(name);
  if (family !== "bars") loaded[family] ??= (await loaders[family]()).default;
}

/** A drawing is a glyph, or "=" and the words of a plate, then a colour of the theme or a hex value. */
export function drawingOf(name: string) {
  const family = familyOf(name);
  const icons: Record<string, string> = table[family];
  const [glyph = "", color = "charcoalGreyColor"] = (icons[name] ?? "").split(" ");
  return {
    path: loaded[family]?.[glyph],
    label: glyph.startsWith("=") ? glyph.slice(1).replaceAll("_", " ") : "",
    color: color.startsWith("#") ? color : colors[color as keyof Colors](),
    isDirectional: directional.test(glyph),
  };
}
