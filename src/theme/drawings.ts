import { Colors } from "./Colors";
import { glyphs } from "./glyphs";
import bars from "./glyphs/bars.json";
import table from "./icons.json";

type Family = keyof typeof glyphs;
type Paths = Record<string, string>;

const colors = new Colors();

/** The icons of the bars are there at once; every other family comes when one of it is first shown. */
const loaded: Partial<Record<string, Paths>> = { bars };

const icons = new Map<string, { family: string; drawing: string }>();
for (const [family, drawings] of Object.entries(table)) {
  for (const [name, drawing] of Object.entries(drawings)) icons.set(name, { family, drawing });
}

/** A tab's icon is named by its drawing: "tabs/gift-fill blackColor". */
function find(name: string): { family: string; drawing: string } {
  if (!name.startsWith("tabs/")) return icons.get(name) ?? { family: "bars", drawing: "" };
  return { family: name.replace(/(-fill)?( .*)?$/, ""), drawing: name.slice("tabs/".length) };
}

/** What points along the reading direction is turned round where that runs right to left. */
const directional =
  /^(arrow|caret)[a-z-]*-(left|right)|^sign-(in|out)|^(truck|moped|bicycle|airplane|rocket)|^(list|paper-plane)-/;

export const isDrawingLoaded = (name: string): boolean => loaded[find(name).family] !== undefined;

export async function loadDrawing(name: string): Promise<void> {
  const { family } = find(name);
  loaded[family] ??= (await glyphs[family as Family]()).default;
}

/**
 * A drawing is a glyph, or "=" and the words of a plate, then a colour of the theme or a hex value. With "disc" after
 * that the glyph stands white on a disc of this colour.
 */
export function drawingOf(name: string) {
  const { family, drawing } = find(name);
  const [glyph = "", color = "charcoalGreyColor", ground] = drawing.split(" ");
  return {
    path: loaded[family]?.[glyph],
    label: glyph.startsWith("=") ? glyph.slice(1).replaceAll("_", " ") : "",
    color: color.startsWith("#") ? color : colors[color as keyof Colors](),
    isOnDisc: ground === "disc",
    isDirectional: directional.test(glyph),
  };
}
