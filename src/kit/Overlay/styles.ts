/*
 * Builds two style sheets with the same keys, one for the app's marketplaces and one for the money
 * theme. Both spread the same places, scrim and popup, and differ in the sheet's corners and in
 * its close button. In the first those values are functions that depend on the marketplace; in the
 * second they are fixed.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { byMarketplace } from "../../marketplace/byMarketplace";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

const shared = {
  overlay: { flex: 1 },
  emptyArea: fill,
  scrim: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  sheetPlace: { flex: 1, justifyContent: "flex-end", paddingTop: 60 },
  popupPlace: { flex: 1, justifyContent: "center", paddingHorizontal: 30, paddingVertical: 40 },
  popup: {
    flexShrink: 1,
    overflow: "hidden",
    borderRadius: 10,
    backgroundColor: "#FFFFFF",
    // A layer of its own: Chromium may draw the dimmed screen twice behind what is see-through.
    backfaceVisibility: "hidden",
  },
  content: { flexGrow: 1 },
  /** The close button hangs on the sheet's upper edge, outside what the sheet clips. */
  edge: { zIndex: 1 },
  popupClose: { position: "absolute", top: -25, end: 10 },
  popupCloseIcon: { width: 24, height: 24, tintColor: "#FFFFFF" },
  disabled: { opacity: 0.5 },
  loader: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.7) },
} as const;

/**
 * Shrinks when its content is taller than the place, so the 60 points of padding above it stay
 * free. What crosses the rounded corners is clipped, and so would be a close button put inside.
 */
const sheet = {
  flexShrink: 1,
  justifyContent: "space-between",
  overflow: "hidden",
  backgroundColor: "#FFFFFF",
} as const;

const close = {
  position: "absolute",
  width: 37,
  height: 37,
  borderRadius: 20,
  alignItems: "center",
  justifyContent: "center",
} as const;

const corner = () => byMarketplace({ default: 5, food: 0, instant: 16, grocery: 10 });
const isFloating = () => byMarketplace({ default: false, food: true, instant: true });

export const styles = StyleSheet.create({
  ...shared,
  sheet: { ...sheet, borderTopStartRadius: corner, borderTopEndRadius: corner },
  close: {
    ...close,
    // The button is 37 high: at -35 it stands almost wholly above the sheet, at -18 the edge cuts
    // it in half.
    top: () => (isFloating() ? -35 : -18),
    end: () => (isFloating() ? 10 : 30),
    // Above the sheet a white icon stands straight on the dimmed screen; across the edge a dark
    // icon needs the white disc.
    backgroundColor: () => (isFloating() ? "transparent" : "$whiteColor"),
  },
  closeIcon: { width: 24, height: 24, tintColor: () => (isFloating() ? "$whiteColor" : "$blackColor") },
});

export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  sheet: { ...sheet, borderTopStartRadius: 5, borderTopEndRadius: 5 },
  close: { ...close, top: -18, end: 30, backgroundColor: "$lightGrayColor" },
  closeIcon: { width: 24, height: 24, tintColor: "$blackColor" },
});
