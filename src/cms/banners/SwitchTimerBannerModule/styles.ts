/*
 * Sets the words at the start and the countdown at the end of a rounded box.
 */
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * The side margins match the two edge spacings that the component takes off the screen's width.
 */
export const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: "$edgeSpacing",
    borderRadius: 8,
    overflow: "hidden",
  },
  ground: fill,
  content: { flex: 1, flexDirection: "row", alignItems: "center", marginStart: 16 },
  title: { flexShrink: 1 },
  afterIcon: { marginStart: 10 },
  timer: { marginEnd: 6 },
});
