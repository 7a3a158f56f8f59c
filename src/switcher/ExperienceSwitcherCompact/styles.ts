/*
 * Styles of the compact row, whose buttons are 34 high inside touch areas of 44.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Space before the first button and after the last, which the component also counts when it places
 * an entry.
 */
export const INSET = 16;
export const GAP = 6;

export const styles = StyleSheet.create({
  row: { paddingHorizontal: INSET },
  edgeShadow: { position: "absolute", top: 0, bottom: 0, width: 16, pointerEvents: "none" },
  touchArea: { justifyContent: "center", height: 44 },
  gap: { marginEnd: GAP },
  sharing: { flex: 1 },
  button: {
    justifyContent: "center",
    height: 34,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: "$lightBlueColor",
  },
  title: { fontWeight: "bold", textAlign: "center" },
});
