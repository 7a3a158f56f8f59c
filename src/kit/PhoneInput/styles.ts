/*
 * Builds two style sheets with the same keys for one row of controls: an area for the code, a
 * button, a separator and an input. What both have in common stands in plain objects that are
 * spread into each sheet. `styles` then asks the marketplace for the values that differ on zarn,
 * while `moneyStyles` fixes them. A value that depends on the marketplace or the text direction is
 * a function, so it is worked out when called and not when the module loads.
 */
import { I18nManager } from "react-native";
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

/** Numbers run from left to right in every language. */
const row = {
  // React Native mirrors "row" where the layout runs right to left, so "row-reverse" there puts
  // the first child back on the left.
  flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"),
  alignItems: "center",
} as const;

/**
 * onZarn(1, 0) is a function that gives 1 on zarn and 0 elsewhere. A plain value would freeze the
 * marketplace that was selected at import.
 */
const onZarn =
  <Value extends string | number>(zarn: Value, others: Value) =>
  () =>
    Marketplace.isZarn() ? zarn : others;

/**
 * Spread first into both sheets, so a change here shows in both, and a key of the same name
 * further down in a sheet replaces the one from here.
 */
const shared = {
  row: { ...row, flexWrap: "wrap", paddingVertical: 5 },
  code: { ...row, gap: 10 },
  codeText: { fontSize: 15, fontWeight: "bold", textAlign: "left" },
  arrow: { width: 14, height: 14 },
  locked: { opacity: 0.3 },
  activeContainer: { borderBottomColor: "$formInputActiveColor" },
  activeInput: { borderColor: "$formInputActiveColor" },
} as const;

const container = { marginVertical: 5, paddingVertical: 5 } as const;
/**
 * The margin of -10 takes back the padding of 10: the content stays in line with its surroundings
 * while the button reaches 10 further out on both sides.
 */
const button = {
  ...row,
  justifyContent: "space-between",
  gap: 10,
  paddingHorizontal: 10,
  marginHorizontal: -10,
  minWidth: 0,
  minHeight: 44,
} as const;
/**
 * Has no width of its own. Where a sheet gives it 0, only its margins are left, a gap of 5 + 5 =
 * 10.
 */
const separator = { alignSelf: "stretch" } as const;
/**
 * Where the input has a border, 1 of border and 9 of padding make 10, the same as the button's
 * vertical padding. Change them together, or the two no longer match.
 */
const input = {
  outlineStyle: "solid",
  outlineWidth: 0,
  flex: 1,
  minWidth: "90 * $textScale",
  minHeight: 44,
  fontSize: 15,
  fontWeight: "bold",
  textAlign: "left",
} as const;

export const styles = StyleSheet.create({
  ...shared,
  container: { ...container, borderBottomWidth: onZarn(1, 0), borderBottomColor: "$borderColor" },
  codeArea: {
    justifyContent: "center",
    backgroundColor: onZarn("transparent", "$lightBlueColor"),
    paddingHorizontal: onZarn(0, 10),
    borderRadius: onZarn(0, 5),
  },
  button: {
    ...button,
    paddingVertical: onZarn(5, 10),
    backgroundColor: onZarn("transparent", "$lightBlueColor"),
    borderRadius: onZarn(0, 5),
  },
  separator: {
    ...separator,
    width: onZarn(1, 0),
    backgroundColor: "$borderColor",
    marginHorizontal: onZarn(10, 5),
  },
  input: {
    ...input,
    backgroundColor: onZarn("transparent", "$lightBlueColor"),
    borderRadius: onZarn(0, 5),
    borderWidth: onZarn(0, 1),
    borderColor: "$lightBlueColor",
    padding: onZarn(0, 9),
  },
});

/**
 * The same fill and corners that `onZarn` gives the other marketplaces above.
 */
const filled = { backgroundColor: "$lightBlueColor", borderRadius: 5 } as const;

/**
 * Repeats as fixed numbers what `styles` gives outside zarn, so a change to those second arguments
 * has to be made here too.
 */
export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  container,
  codeArea: { ...filled, justifyContent: "center", paddingHorizontal: 10 },
  button: { ...button, ...filled, paddingVertical: 10 },
  separator: { ...separator, width: 0, marginHorizontal: 5 },
  input: { ...input, ...filled, borderWidth: 1, borderColor: "$lightBlueColor", padding: 9 },
});
