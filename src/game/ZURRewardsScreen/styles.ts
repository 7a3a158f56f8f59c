import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";

export const styles = StyleSheet.create({
  screen: { backgroundColor: colours.page },
  top: { paddingTop: "$statusBarHeightValue + 8", paddingBottom: 8 },
  share: { gap: 6, minHeight: 40, paddingHorizontal: 8 },
  shareText: { color: "$whiteColor" },
  shareIcon: { width: 18, height: 18 },
  content: { gap: 16, padding: 16, paddingBottom: "$safeAreaBottomSpacing + 24" },
  panel: { padding: 20, borderRadius: 16, overflow: "hidden", backgroundColor: colours.panel },
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 16,
    backgroundColor: colours.panel,
  },
  icon: { width: 24, height: 24 },
  smallIcon: { width: 16, height: 16 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: "$whiteColor" },
  quiet: { fontSize: 12, lineHeight: 16, color: colours.quiet },
  grow: { flex: 1 },
});
