/*
 * Styles the tooltip; its arrow is a 12 by 12 square turned by 45 degrees in the box's own yellow,
 * its tip about 7.5 above the top edge.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  tooltip: {
    justifyContent: "center",
    minHeight: 44,
    marginTop: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: "$yellowColor",
  },
  arrow: {
    position: "absolute",
    top: -5,
    start: 24,
    width: 12,
    height: 12,
    backgroundColor: "$yellowColor",
    transform: [{ rotate: "45deg" }],
  },
  action: { fontWeight: "bold", textDecorationLine: "underline" },
});
