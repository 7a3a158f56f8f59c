/*
 * Styles the address book; the background and the button's text size are functions, so the
 * marketplace isn't tested while this object literal is built.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    padding: "$edgeSpacing",
    paddingBottom: "$edgeSpacing + $safeAreaBottomSpacing",
    backgroundColor: () => (Marketplace.isFood() ? "$ghostWhiteColor" : "$whiteColor"),
  },
  add: { fontSize: () => (Marketplace.isFood() ? "$appFontBody" : 14) },
  help: { fontSize: "$increasedBaseFont", color: "$blueColor" },
});
