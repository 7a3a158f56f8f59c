/*
 * Styles for OrderAddress. Those made with onFood are functions, so the choice between the food
 * scale and the other one is put off until they are called and isn't fixed when the module loads.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { onFood } from "../ShippingAddress/styles";

/**
 * The row wraps, so a long phone number and the link beside it can go on to a second line.
 */
export const styles = StyleSheet.create({
  container: { gap: 6 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 12 },
  title: { flex: 1, fontSize: onFood("$appFontBody", 19), fontWeight: "bold" },
  change: {
    justifyContent: "center",
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "#EEF3FF",
  },
  changeText: { fontSize: 14, color: "$accentColor" },
  label: { fontSize: onFood("$appFontSubhead", 19), fontWeight: "bold" },
  text: { fontSize: onFood("$appFontSubhead", 14), color: onFood("$steelColor", "$blackColor") },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  icon: { width: 18, height: 18 },
  info: { width: 16, height: 16 },
  verified: { fontSize: 14, color: "$greenColor" },
  verify: { fontSize: 14, color: "$blueColor" },
});
