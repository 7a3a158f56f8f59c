/*
 * Holds the looks of the conversation: the screen, the three kinds of bubble, the input bar and
 * the closing text. Strings with a $ are theme values or small sums that the app's own StyleSheet
 * works out, as React Native would not understand them.
 */
import { I18n } from "../../i18n/I18n";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** The seller stands on the left and the customer on the right, in both directions of reading. */
const left = () => (I18n.isRTL() ? "flex-end" : "flex-start");
/**
 * In a right-to-left layout flex-start is already the right edge, so the two values swap. The
 * customer gets flex-end in English and flex-start in Arabic, which is the right side both times.
 */
const right = () => (I18n.isRTL() ? "flex-start" : "flex-end");

/**
 * The side functions are handed over uncalled, so the direction is not fixed at this point.
 * fromShop has a plain flex-start and so follows the reading direction, unlike the other two
 * bubbles.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#F3F4F8" },
  banner: {
    padding: 10,
    lineHeight: 16,
    fontSize: 13,
    textAlign: "center",
    backgroundColor: "#EFF3FD",
    ...ThemeManager.styles.semiboldTextStyle(),
    ...ThemeManager.styles.shadow(),
  },
  messages: { paddingBottom: 20 },

  bubble: { maxWidth: "80%", marginTop: 16, padding: 12, borderRadius: 8 },
  fromSeller: { alignSelf: left, marginHorizontal: 15, backgroundColor: "$whiteColor" },
  fromCustomer: { alignSelf: right, marginHorizontal: 15, backgroundColor: "$lightGreenColor" },
  fromShop: {
    alignSelf: "flex-start",
    maxWidth: "0.9 * $screenWidth",
    marginHorizontal: 15,
    backgroundColor: "#FEF8ED",
  },
  seller: { marginBottom: 4, fontSize: 14, fontWeight: "bold" },
  text: { fontSize: 14, lineHeight: 20, color: "$charcoalGreyColor" },
  time: { marginTop: 4, fontSize: 12, color: "$steelColor" },

  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 15,
    paddingTop: 8,
    marginBottom: "$safeAreaBottomSpacing + 15",
  },
  inputAboveKeyboard: { marginBottom: 5 },
  field: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 22,
    backgroundColor: "$whiteColor",
  },
  disabledField: { backgroundColor: "#32353F0D" },
  input: {
    flex: 1,
    paddingVertical: 6,
    fontSize: 15,
    lineHeight: 20,
    color: "$steelColor",
  },
  barIcon: { width: 24, height: 24 },
  disabledIcon: { tintColor: "$zarnGrey2" },
  closed: {
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
    fontSize: 13,
    textAlign: "center",
    color: "$steelColor",
  },
  loader: { ...fill, backgroundColor: "#FFFFFF80" },
});
