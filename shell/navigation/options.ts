import { I18nManager } from "react-native";
import type { BottomTabOptions, ScreenOptions } from "../../platform";

type Fields = Record<string, unknown>;

/** Given as a whole: part of an old value would make no sense in the new one. */
const whole = new Set(["icon", "selectedIcon", "component", "passProps"]);

const isFields = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function mergeFields(under: Fields, over: Fields): Fields {
  const merged = { ...under };
  for (const [name, value] of Object.entries(over)) {
    if (value === undefined) continue;
    const old = under[name];
    merged[name] = isFields(old) && isFields(value) && !whole.has(name) ? mergeFields(old, value) : value;
  }
  return merged;
}

/** Later options win, member by member. */
export function mergeOptions(...layers: readonly (ScreenOptions | undefined)[]): ScreenOptions {
  let merged: ScreenOptions = {};
  for (const layer of layers) {
    if (!layer) continue;
    const { title } = layer.topBar ?? {};
    // A title is a text or a component: the one that came last.
    if (title?.component && !title.text) merged = withoutTitle(merged, "text");
    else if (title?.text && !title.component) merged = withoutTitle(merged, "component");
    merged = mergeFields(merged as Fields, layer as Fields) as ScreenOptions;
  }
  return merged;
}

function withoutTitle(options: ScreenOptions, part: "text" | "component"): ScreenOptions {
  if (!options.topBar?.title?.[part]) return options;
  const { [part]: _, ...title } = options.topBar.title;
  return { ...options, topBar: { ...options.topBar, title } };
}

/** The options without the wish for another tab, which is carried out once and not kept. */
export function splitTabChoice(options: ScreenOptions): [ScreenOptions, number | undefined] {
  const { currentTabIndex, ...bottomTabs } = options.bottomTabs ?? {};
  return currentTabIndex === undefined ? [options, undefined] : [{ ...options, bottomTabs }, currentTabIndex];
}

export const mergeTab = (...layers: readonly (ScreenOptions | undefined)[]): BottomTabOptions =>
  mergeOptions(...layers.map((layer) => layer?.bottomTab && { bottomTab: layer.bottomTab })).bottomTab ?? {};

export const directionOf = ({ layout }: ScreenOptions): "ltr" | "rtl" =>
  layout?.direction ?? (I18nManager.isRTL ? "rtl" : "ltr");

export const backgroundOf = (layout: ScreenOptions["layout"]): string =>
  layout?.componentBackgroundColor ?? layout?.backgroundColor ?? "white";

export const isSheet = ({ modalPresentationStyle }: ScreenOptions): boolean =>
  modalPresentationStyle === "pageSheet" || modalPresentationStyle === "formSheet";

/** Whether nothing of what lies below shows through. */
export function isOpaque(layout: ScreenOptions["layout"]): boolean {
  const color = backgroundOf(layout).trim().toLowerCase();
  if (color === "transparent") return false;
  if (/^#(?:.{4}|.{8})$/.test(color)) return color.endsWith(color.length === 5 ? "f" : "ff");
  const alpha = /^(?:rgb|hsl)a\(.*[,/]([^,/]+)\)$/.exec(color)?.[1];
  return alpha === undefined || Number.parseFloat(alpha) >= 1;
}
