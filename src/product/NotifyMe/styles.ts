/*
 * Styles for a bar with one button, and the variants laid over button and text once the customer
 * has subscribed.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The subscribed button is disabled as well; its opacity of 1 keeps it from looking faded.
 */
export const styles = StyleSheet.create({
  bar: {
    minHeight: 60,
    justifyContent: "center",
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 5,
    backgroundColor: "$whiteColor",
  },
  button: { height: 50 },
  subscribed: { backgroundColor: "$lightGrayColor", opacity: 1 },
  text: { fontSize: 14, fontWeight: "bold", textTransform: "uppercase", textAlign: "center" },
  subscribedText: { color: "$accentColor" },
});
