/*
 * Styles for the photo uploader's row of tiles. The remove button sticks out 8 beyond the photo's
 * top and end corner, and the row's top padding of 8 leaves room for it, so the two values belong
 * together.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  block: { gap: 10 },
  title: { fontSize: 14, fontWeight: "600" },
  note: { fontSize: 12, lineHeight: 18, fontWeight: "normal", color: "$steelColor" },
  row: { alignItems: "center", gap: 12, paddingTop: 8 },
  button: {
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    width: 96,
    height: 84,
    padding: 6,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: "$accentColor",
    borderRadius: 8,
  },
  full: { opacity: 0.5, borderColor: "$steelColor" },
  buttonText: { fontSize: 12, textAlign: "center", color: "$accentColor" },
  camera: { width: 22, height: 22 },
  photo: { width: 84, height: 84, borderRadius: 8, backgroundColor: "$lightGrayColor" },
  remove: { position: "absolute", top: -8, end: -8 },
  removeIcon: { width: 24, height: 24 },
});
