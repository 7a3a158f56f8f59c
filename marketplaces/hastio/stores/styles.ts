/*
 * Holds the one style sheet that the cards in this folder share. Cards and tiles get the same
 * border and background from frame, and widths are shares of DeviceWidth, so they are worked out
 * when this module loads.
 */
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DeviceWidth, HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/**
 * Spread first into card and tileFrame, so that what follows there can add to it or override it.
 */
const frame = {
  borderWidth: 1,
  borderColor: HTColors.indicatorBackground,
  borderRadius: HTSpacing.level6,
  backgroundColor: HTColors.white,
};
/**
 * Only the rounding; each picture style adds its own size.
 */
const image = { borderRadius: HTSpacing.level4 };

/**
 * On a device 400 wide, short comes to 280, mini to 240, a tile to 100 and its picture to 80,
 * which leaves 10 on each side within the frame.
 */
export const styles = StyleSheet.create({
  card: {
    ...frame,
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level5,
    padding: HTSpacing.level5,
  },
  short: { width: 0.7 * DeviceWidth, height: 100 },
  mini: { alignItems: "flex-start", width: 0.6 * DeviceWidth },
  image: { ...image, width: 60, height: 60 },
  smallImage: { ...image, width: 53, height: 53 },
  column: { flex: 1, gap: HTSpacing.level2 },
  row: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level3 },
  name: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level7, fontWeight: "bold" },
  area: { flexShrink: 1, color: HTColors.fontSecondary, fontSize: HTFontSizes.level6 },
  time: { alignSelf: "flex-end", alignItems: "center" },
  minutes: { color: HTColors.primary, fontSize: HTFontSizes.level9, fontWeight: "bold" },
  minutesUnit: { color: HTColors.primary, fontSize: HTFontSizes.level5 },

  tile: { width: 0.25 * DeviceWidth },
  tileFrame: {
    ...frame,
    alignItems: "center",
    justifyContent: "center",
    width: 0.25 * DeviceWidth,
    height: 0.25 * DeviceWidth,
    marginBottom: HTSpacing.level3,
  },
  tileImage: { width: 0.2 * DeviceWidth, height: 0.2 * DeviceWidth },
  ribbon: { position: "absolute", top: 0, start: 0 },
  centred: { textAlign: "center" },
});
