/*
 * Styles for a listing's grocery button and loader. The radius of 16 is half the button's height,
 * which makes its ends round, and a bottom of 100% lifts the loader wholly above its parent.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  groceryButton: {
    alignSelf: "flex-start",
    flexDirection: "row",
    height: 32,
    marginStart: "$edgeSpacing",
    marginBottom: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: "$softBrandColor",
  },
  groceryArrow: { width: 12, height: 12, marginStart: 6 },
  loader: { position: "absolute", bottom: "100%", alignSelf: "center", marginBottom: 16 },
});
