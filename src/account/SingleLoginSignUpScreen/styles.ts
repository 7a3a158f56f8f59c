/*
 * Lays out a screen with a header floating over its content, a white sheet that rises over what
 * stands above it, and a bordered field with room for a dial code. Strings with a `$` name theme
 * values and may carry a sum, as `$statusBarHeight + 8` does. Several sizes depend on one another,
 * so they have to change together.
 */
import { I18nManager } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The sheet's negative top margin equals its corner radius, so the round corners lie 20 over what
 * comes before, and its top padding of 20 gives that room back. The active tab is 40 high because
 * the 44 of `tabs` loses 2 of padding above and 2 below.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$softBrandColor" },
  content: { flexGrow: 1 },
  header: {
    position: "absolute",
    top: "$statusBarHeight + 8",
    start: "$edgeSpacing",
    end: "$edgeSpacing",
    flexDirection: "row",
    justifyContent: "space-between",
  },
  round: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(),
  },
  icon: { width: 20, height: 20 },
  language: { fontSize: 15, fontWeight: "bold", color: "$charcoalGreyColor" },

  sheet: {
    marginTop: -20,
    paddingTop: 20,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 20",
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: "$whiteColor",
  },
  tabs: { height: 44, padding: 2, borderRadius: 12, backgroundColor: "$zarnGrey4" },
  activeTab: { top: 2, start: 2, height: 40, borderRadius: 10, ...ThemeManager.styles.shadow() },
  title: {
    marginTop: 24,
    marginBottom: 14,
    fontSize: 22,
    lineHeight: 28,
    fontWeight: "bold",
    color: "$blackColor",
  },

  /** A dial code stands left of its number in every language. */
  label: { marginBottom: 6, fontSize: 14, lineHeight: 20, color: "$steelColor" },
  field: {
    // React Native mirrors `row` in a right-to-left layout, so `row-reverse` runs left to right
    // there and the first child stays on the left.
    flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"),
    flexWrap: "wrap",
    alignItems: "center",
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  activeField: { borderColor: "$formInputActiveColor" },
  wrongField: { borderColor: "$redColor" },
  dialCode: {
    // This inner row is mirrored separately from the field around it, so it needs the same turn to
    // keep its own children in order.
    flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"),
    alignItems: "center",
    height: 50,
    gap: 6,
    paddingHorizontal: 14,
  },
  dialCodeText: { fontSize: 16, fontWeight: "bold" },
  arrow: { width: 12, height: 12 },
  input: {
    flex: 1,
    minWidth: "105 * $textScale",
    height: 50,
    paddingHorizontal: 14,
    fontSize: 16,
    textAlign: "left",
    // The field shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  error: { minHeight: 26, paddingTop: 6, paddingBottom: 8 },
  errorText: { fontSize: 12, lineHeight: 18, color: "$redColor" },
  button: { height: 48, minHeight: 48, borderRadius: 12 },
});
