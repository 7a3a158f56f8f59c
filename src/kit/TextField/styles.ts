/*
 * Holds the text field's two looks, one for the money marketplace and one for the others. Both are
 * built from the same shared part and add their own box, focus colour and input, so they have the
 * same keys and the field can use either. Values that depend on direction or marketplace are
 * functions.
 */
import { I18nManager } from "react-native";
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Returns a function, so the direction is read when that is called and not when the module loads.
 */
const ofDirection =
  <Value>(ltr: Value, rtl: Value) =>
  () =>
    I18nManager.isRTL ? rtl : ltr;

/**
 * Works the same way for the marketplace. Both values share one type, so a pair like 0 and
 * "$edgeSpacing" has to name the union.
 */
const onZarn =
  <Value>(zarn: Value, others: Value) =>
  () =>
    Marketplace.isZarn() ? zarn : others;

const row = { flexDirection: "row", justifyContent: "space-between", alignItems: "center" } as const;
// The box shows the focus.
const input = {
  outlineStyle: "solid",
  outlineWidth: 0,
  flex: 1,
  fontSize: 15,
  paddingVertical: 10,
  minHeight: 44,
} as const;
const errorColor = { borderColor: "$redColor" } as const;

/**
 * The heights below the input are minimums: they hold the place of an error that isn't there yet,
 * so the form doesn't jump when it comes.
 */
const shared = {
  container: { flex: 1 },
  title: { fontSize: 12, color: "$steelColor" },
  passwordEye: { alignSelf: "stretch", justifyContent: "center", marginStart: 10 },
  error: { paddingTop: ofDirection(5, 0), minHeight: ofDirection(18, 24) },
  errorText: { fontSize: 12, color: "$redColor" },
  multiline: { height: 84 },
  inputBelow: { minHeight: ofDirection(50, 56) },
  passwordStrength: { paddingTop: 5 },
  uneditable: { opacity: 0.5, backgroundColor: "$borderColor" },
} as const;

/**
 * On Zarn this is a bare line: no border but the bottom one, and no background. Elsewhere it is a
 * filled box whose border has the colour of its background, so it stands out once focus or an
 * error recolours it.
 */
export const styles = StyleSheet.create({
  ...shared,
  inputWrapper: {
    ...row,
    borderWidth: onZarn(0, 1),
    borderBottomWidth: 1,
    borderColor: onZarn("$grayColor", "$lightBlueColor"),
    backgroundColor: onZarn("transparent", "$lightBlueColor"),
    paddingHorizontal: onZarn<number | string>(0, "$edgeSpacing"),
    borderRadius: onZarn(0, 5),
    marginTop: onZarn(0, 3),
  },
  activeWrapper: { borderColor: "$formInputActiveColor" },
  errorWrapper: errorColor,
  input: { ...input, fontWeight: onZarn("bold", "normal") },
});

/**
 * The border is white on white for the same reason. The input has no weight of its own here.
 */
export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  inputWrapper: {
    ...row,
    borderWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$whiteColor",
    backgroundColor: "$whiteColor",
    paddingHorizontal: "$edgeSpacing",
    borderRadius: 5,
    marginTop: 3,
  },
  activeWrapper: { borderColor: "$moneyBlue" },
  errorWrapper: errorColor,
  input,
});
