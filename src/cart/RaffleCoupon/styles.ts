/*
 * Lays out a coupon card: a logo beside a header, a progress track with a marker, and a foot of
 * wrapping pills. Values that start with $ are names for the project's own StyleSheet to resolve,
 * so plain React Native wouldn't understand them.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The numbers of the progress area depend on one another. Of its height of 92, 22 is padding at
 * the bottom and 8 is the track, which leaves 62 above it. The track and its fill share height and
 * radius, so change them together.
 */
export const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  trayCard: { borderWidth: 1, borderRadius: 8, borderColor: "$borderColor", backgroundColor: "$whiteColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  logo: { width: 64, height: 64 },
  header: { flex: 1, gap: 8 },
  title: { fontSize: 16 },
  titleBold: { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" },

  /** Room for the present above the track, and for its bubble below. */
  progress: { height: 92, justifyContent: "flex-end", paddingBottom: 22 },
  track: { height: 8, borderRadius: 4, overflow: "hidden", backgroundColor: "$zarnGrey3" },
  fill: { height: 8, borderRadius: 4, overflow: "hidden" },
  marker: { position: "absolute", start: 0, bottom: 0, width: 70, alignItems: "center" },
  markerFromRight: { start: -20 },
  /** Taller than the present that it shows. */
  animation: { position: "absolute", bottom: 0, width: 70, height: 120 },
  bubble: { paddingHorizontal: 6, borderRadius: 8, backgroundColor: "$accentColor" },
  bubbleText: { fontSize: 11, lineHeight: 16, fontWeight: "bold", color: "$whiteColor" },

  foot: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  pill: {
    minHeight: 30,
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: "$borderColor",
  },
  pillText: { fontSize: 12 },
  terms: { fontSize: 12, fontWeight: "bold", color: "$accentColor" },
  button: { minHeight: 44, borderRadius: 8, backgroundColor: "$accentColor" },
  disabled: { opacity: 0.5 },
  buttonText: { fontWeight: "bold", textTransform: "uppercase", color: "$whiteColor" },
});
