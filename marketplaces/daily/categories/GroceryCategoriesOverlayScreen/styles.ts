/*
 * Lays out the category sheet: a header with a centred title, and under it a wrapping grid of
 * tiles. The tile width is worked out from the screen width, so that a row is filled by three or
 * four tiles with one gap before each and one after the last.
 */
import { SafeArea } from "../../../../src/device/SafeArea";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** Between a tile and its neighbours. */
const GAP = 15;

function tileWidth(): number {
  const width = ThemeManager.metrics.screenWidth();
  // At 360 there are four tiles: (360 - 5 * 15) / 4 = 71.25, cut to 71. Rounding up could make the
  // row wider than the screen and wrap its last tile.
  const perRow = width < 360 ? 3 : 4;
  return Math.floor((width - GAP * (perRow + 1)) / perRow);
}

export const styles = StyleSheet.create({
  sheet: { height: "0.9 * $screenHeight", padding: 0 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  close: { paddingVertical: 20 },
  counterweight: { opacity: 0 },
  closeText: { fontSize: 15, color: "$grayColor" },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold", textAlign: "center" },

  content: { flex: 1, backgroundColor: "$whiteColor" },
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingBottom: () => (SafeArea.isRequired() ? ThemeManager.metrics.safeAreaBottomSpacing() + 20 : 50),
  },
  tile: {
    width: tileWidth,
    marginTop: GAP,
    marginStart: GAP,
    paddingHorizontal: 5,
    paddingVertical: 10,
    borderRadius: 4,
    backgroundColor: "$groceryZirconColor",
  },
  picture: { width: "100%", height: 44 },
  label: { alignItems: "center", paddingTop: 7 },
  labelText: { fontSize: 11, lineHeight: 15, textAlign: "center" },
});
