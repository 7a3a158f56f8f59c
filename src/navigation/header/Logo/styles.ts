/*
 * Sizes and margins for a logo and a name in the top bar.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  logo: { width: 86, height: 25 },
  name: { fontSize: 13, fontWeight: "bold", paddingVertical: 5 },
  betweenButtons: { marginHorizontal: 63 },
  atEdge: { marginStart: "$edgeSpacing" },
});
