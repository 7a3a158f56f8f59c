/*
 * Lays out the voucher: a dashed separator with a round notch at either end, then the code's box,
 * the serial number and the row of buttons.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The diameter of the circles, and also the height of the separator that holds them.
 */
const notch = 16;

/**
 * The notches are placed from the separator, which lies inside the voucher's padding of 16. An
 * offset of -16 - 8 = -24 takes each circle back over that padding and half its width further, so
 * its centre is on the voucher's edge. Change `paddingHorizontal` and both offsets together.
 */
export const styles = StyleSheet.create({
  voucher: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  separator: { height: notch, justifyContent: "center" },
  /** The page shows through. */
  notch: {
    position: "absolute",
    width: notch,
    height: notch,
    borderRadius: notch / 2,
    backgroundColor: "$gameCardsCreamColor",
  },
  atStart: { start: -16 - notch / 2 },
  atEnd: { end: -16 - notch / 2 },
  dashes: { borderTopWidth: 1, borderStyle: "dashed", borderColor: "$borderColor" },
  title: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  code: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
    backgroundColor: "$ghostWhiteColor",
  },
  /** Wherever it is too long for a line it goes on in the next: all of it is needed. */
  codeText: { flex: 1, textAlign: "center", fontSize: 16, lineHeight: 24, fontWeight: "bold" },
  divider: { width: 1, height: 24, backgroundColor: "$borderColor" },
  icon: { width: 20, height: 20 },
  line: { height: 1, backgroundColor: "$borderColor" },
  serial: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  buttons: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  redeem: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44, marginStart: "auto" },
  redeemText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  arrow: { width: 14, height: 14 },
});
