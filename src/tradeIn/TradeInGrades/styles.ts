/*
 * Gives the look of the grade cards, which are 200 to 280 wide depending on their text. Values
 * such as "$edgeSpacing" are names that the theme's StyleSheet is given in place of a literal size
 * or colour.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  card: {
    maxWidth: 280,
    minWidth: 200,
    marginEnd: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  first: { marginStart: "$edgeSpacing" },
  price: { fontSize: 32, fontWeight: "bold" },
  currency: { fontSize: 20 },
  pill: {
    alignSelf: "flex-start",
    marginTop: 8,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: "$steelColor",
    backgroundColor: "$steelColor",
  },
  label: { fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  condition: { flexDirection: "row", gap: 8, marginTop: 4 },
  check: { fontSize: 14, fontWeight: "bold", color: "$greenColor" },
  text: { flexShrink: 1, fontSize: 14 },
});
