/*
 * Sets paddings, font size and two alternating shades for a list of lines, with theme names as
 * values.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  line: { paddingHorizontal: "$edgeSpacing", paddingVertical: 8, fontSize: "$appFontFootnote" },
  even: { backgroundColor: "$whiteColor" },
  odd: { backgroundColor: "$ghostWhiteColor" },
  first: { paddingTop: "$edgeSpacing" },
  last: { paddingBottom: "$edgeSpacing" },
});
