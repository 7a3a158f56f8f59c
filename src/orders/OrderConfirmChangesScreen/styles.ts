/*
 * Lays out the confirmation page and its content: a header line, a scrolling list of item groups
 * with sideways rows, and a note and a button below. The list has flex 1, which keeps the note and
 * button under it instead of scrolling with it.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Items are 230 wide because a sideways list gives them no width to share; the texts then fill
 * what the picture leaves.
 */
export const styles = StyleSheet.create({
  screen: { paddingTop: "$statusBarHeight" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
  },
  back: { width: 22, height: 22 },
  headerTitle: { flex: 1, fontSize: 17, ...ThemeManager.styles.semiboldTextStyle() },
  list: { flex: 1, paddingHorizontal: "$edgeSpacing" },
  title: { marginTop: 16, marginBottom: 8, fontSize: 17, ...ThemeManager.styles.semiboldTextStyle() },
  address: { marginTop: 16 },
  group: { fontSize: 14, color: "$greenColor" },
  note: { fontSize: 12, color: "$grayColor" },
  row: { gap: 12, paddingVertical: 10 },
  item: { flexDirection: "row", gap: 10, width: 230 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 13 },
  disclaimer: { padding: "$edgeSpacing", fontSize: 12, color: "$grayColor" },
  button: {
    marginHorizontal: "$edgeSpacing",
    marginBottom: "$safeAreaBottomSpacing + 12",
    borderRadius: 8,
  },
});
