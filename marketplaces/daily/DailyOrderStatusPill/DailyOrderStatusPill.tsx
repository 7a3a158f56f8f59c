/*
 * Shows a status as a small coloured label. `lookOf` turns the status code into a pair of text and
 * background colours, from the usual set or from the one for counts, and the pill lays that pair
 * over its fixed shape. The text comes from the caller and isn't derived from the code.
 */
import type { TextStyle } from "react-native";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Look {
  color: string;
  backgroundColor: string;
}

interface Props {
  value?: string | number;
  statusCode?: string;
  fontSize?: number;
  fontWeight?: TextStyle["fontWeight"];
  /** Counts what has the status, in stronger colours. */
  count?: boolean;
}

/**
 * The colours are read from the theme on each call, so no look is kept from an earlier theme. An
 * entry holds two looks, and `count` picks the second: `delivered` is green on light green, but
 * white on green when counting.
 */
function lookOf(statusCode = "", count = false): Look {
  const { colors } = ThemeManager;
  const look = (color: string, backgroundColor: string): Look => ({ color, backgroundColor });
  // Also the answer for a code without an entry, so an unknown status still gets a readable pill.
  const base = look(colors.whiteColor(), colors.lightGreenColor());
  const quiet = look(colors.steelColor(), colors.lightGrayColor());
  const strong = (ground: string) => look(colors.whiteColor(), ground);
  const green = look(colors.greenColor(), colors.lightGreenColor());
  const blue = look(colors.blueColor(), colors.lightBlueColor());
  const red = look(colors.redColor(), colors.lightPinkColor());
  const looks = new Map<string, [usual: Look, counting: Look]>([
    ["delivered", [green, strong(colors.greenColor())]],
    ["shipped", [blue, strong(colors.blueColor())]],
    ["processing", [look(colors.orangeColor(), colors.lightOrangeColor()), strong(colors.orangeColor())]],
    ["cancelled", [quiet, quiet]],
    ["payment_failed", [red, quiet]],
    ["partially_delivered", [look(colors.steelColor(), colors.lightGreenColor()), quiet]],
    ["partially_shipped", [look(colors.steelColor(), colors.lightBlueColor()), quiet]],
    ["submitted", [blue, base]],
    ["rejected", [red, base]],
    ["completed", [green, base]],
    ["return_received", [green, base]],
  ]);
  return looks.get(statusCode)?.[count ? 1 : 0] ?? base;
}

/** How an order, an item or a request stands, or how many stand so. */
export function DailyOrderStatusPill({ value, statusCode, fontSize = 12, fontWeight, count }: Props) {
  // Zero is falsy as well, so a count of 0 draws no pill.
  if (!value) return null;
  return <Text style={[styles.pill, lookOf(statusCode, count), { fontSize, fontWeight }]}>{value}</Text>;
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 20,
    overflow: "hidden",
  },
});
