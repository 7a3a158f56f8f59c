/*
 * Holds the looks of the prize card and of the coupon pill, plus a second sheet for the HTML
 * expiry message. The card's notches are painted shapes, not holes, so their colour has to match
 * whatever lies behind the card. Offsets and corners use start and end, so the ticket mirrors in
 * right-to-left layouts.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { WHEEL_YELLOW } from "../look";

/**
 * Height of the tear line and of the notches. Each notch is half as wide, 12 by 24, and its two
 * rounded corners face the middle of the card.
 */
const notch = 24;

/**
 * Some sizes depend on each other. The dashes keep 20 from each edge, which leaves 8 beyond a
 * notch 12 wide. The pill is 56 high with radius 28, so its ends are round; the cover sits 2
 * inside its border of 1, which makes it 50 high and keeps the dashed outline visible.
 */
export const styles = StyleSheet.create({
  card: { borderRadius: 24, backgroundColor: "$whiteColor" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingTop: 16,
  },
  mark: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "$blackColor",
  },
  markIcon: { width: 18, height: 18 },
  chip: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 100, backgroundColor: "#EEF2F9" },
  date: { fontSize: 12, fontWeight: "600", color: "#5E6A7C" },
  block: { alignItems: "center", gap: 8, paddingHorizontal: 24, paddingVertical: 16 },
  title: { fontSize: 24, fontWeight: "bold", textAlign: "center" },
  text: { fontSize: 16, textAlign: "center", color: "#697588" },
  separator: { height: notch, justifyContent: "center" },
  dashes: { marginHorizontal: 20, borderTopWidth: 2, borderStyle: "dashed", borderColor: "#D8DFEB" },
  notch: {
    position: "absolute",
    top: 0,
    width: notch / 2,
    height: notch,
    backgroundColor: WHEEL_YELLOW,
  },
  notchOverlay: { backgroundColor: "rgba(0,0,0,0.8)" },
  atStart: { start: 0, borderTopEndRadius: notch, borderBottomEndRadius: notch },
  atEnd: { end: 0, borderTopStartRadius: notch, borderBottomStartRadius: notch },
  coupon: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 200,
    height: 56,
    paddingStart: 24,
    paddingEnd: 10,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 28,
    borderColor: "$blackColor",
  },
  couponContent: { flexDirection: "row", alignItems: "center", gap: 16 },
  code: { fontSize: 20, fontWeight: "600", letterSpacing: 1 },
  copy: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: "rgba(0,0,0,0.3)",
  },
  copyIcon: { width: 16, height: 16, tintColor: "$whiteColor" },
  cover: {
    position: "absolute",
    top: 2,
    bottom: 2,
    start: 2,
    end: 2,
    borderRadius: 26,
    backgroundColor: "$whiteColor",
  },
  footer: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 16 },
});

/** By the tags of the text that says until when a coupon holds. */
export const expiryMessageStyleSheet = StyleSheet.create({
  p: { fontSize: 14, fontWeight: "600", color: "$blackColor", textAlign: "center" },
  em: { fontWeight: "600", textTransform: "uppercase", color: "#697588" },
});
