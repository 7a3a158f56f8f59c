/*
 * Holds the look shared by the sort section and the strip of pills, so that they match.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const sectionStyles = StyleSheet.create({
  section: { marginBottom: 8, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  title: { marginBottom: 8, fontSize: 16, fontWeight: "bold" },
  /** Reaches the edges of the screen. */
  strip: { marginHorizontal: "-1 * $edgeSpacing" },
});
