import { StyleSheet } from "../theme/StyleSheet";

/** What the checkout's blocks share. */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$zarnGrey4" },
  content: { paddingBottom: 16 },
  card: {
    marginTop: 10,
    marginHorizontal: 10,
    padding: "$edgeSpacing",
    gap: 8,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  /** A card whose content brings its own insets. */
  frame: {
    marginTop: 10,
    marginHorizontal: 10,
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "$whiteColor",
  },
  line: { marginHorizontal: 10, marginBottom: 8, borderRadius: 12 },
  heading: {
    marginTop: 20,
    marginBottom: 10,
    marginHorizontal: "$edgeSpacing",
    fontSize: 16,
    fontWeight: "bold",
  },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 12,
  },
  choice: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 44 },
  grow: { flex: 1 },
  dimmed: { opacity: 0.4 },
  title: { fontSize: 16, fontWeight: "bold" },
  text: { fontSize: 14 },
  note: { fontSize: 12, color: "$steelColor" },
  link: { fontSize: 14, color: "$accentColor" },
  linkArea: { minHeight: 44, justifyContent: "center" },
  icon: { width: 20, height: 20 },
  /** Of icons that can be pressed alone. */
  info: { width: 32, minHeight: 44, alignItems: "center", justifyContent: "center" },
  total: { fontSize: 18, fontWeight: "bold" },
  resolution: { flexGrow: 1, justifyContent: "center", padding: "$edgeSpacing", gap: 16 },
  message: { fontSize: 16, lineHeight: 24, textAlign: "center" },
  actions: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15", gap: 12 },
});
