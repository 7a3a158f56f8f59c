/*
 * Styles for ShippingAddress, along with onFood, which other address styles share. onFood returns
 * a function that asks Marketplace at each call: onFood("$appFontBody", 19) gives "$appFontBody"
 * on food and 19 elsewhere.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

/** Food has a scale of its own. */
export const onFood =
  <Food extends string | number, Others extends string | number>(food: Food, others: Others) =>
  () =>
    Marketplace.isFood() ? food : others;

/**
 * borderlessBox has to follow box in a style array, where its zeros replace the padding of 12 and
 * the border of 1.
 */
export const styles = StyleSheet.create({
  titleRow: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 8 },
  title: { flex: 1, fontSize: onFood("$appFontBody", 19), fontWeight: "bold" },
  change: { fontSize: onFood("$appFontFootnote", 14), color: "$accentColor" },
  box: {
    flexDirection: "row",
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  borderlessBox: { padding: 0, borderWidth: 0 },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 4 },
  label: { fontSize: onFood("$appFontSubhead", 16), fontWeight: "600" },
  text: {
    fontSize: onFood("$appFontSubhead", 14),
    color: onFood("$steelColor", "$blackColor"),
  },
});
