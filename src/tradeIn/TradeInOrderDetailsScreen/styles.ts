/*
 * Gives the look of the request's page. The content has a gap between its blocks but no padding at
 * the sides: the blocks that need some set it themselves, which leaves the row of grades free to
 * scroll from edge to edge.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  content: {
    gap: 16,
    paddingTop: 20,
    // A function, so the metrics are read when it is called and not at load. Because of the || a
    // spacing of 0 becomes 10, while one of 34 stays 34.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 10,
  },
  orderTitle: { fontSize: 16, fontWeight: "bold", textAlign: "center" },
  pill: {
    alignSelf: "center",
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: "$steelColor",
    backgroundColor: "$steelColor",
  },
  status: { fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  news: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginHorizontal: "$edgeSpacing",
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  icon: { width: 24, height: 24 },
  newsText: { flex: 1, fontSize: 12, lineHeight: 18 },
  device: { gap: 4, paddingHorizontal: "$edgeSpacing" },
  title: { fontSize: 16, fontWeight: "bold", color: "$steelColor" },
  details: { fontSize: 19, fontWeight: "bold" },
  description: { fontSize: 14, lineHeight: 20 },
  value: { paddingHorizontal: "$edgeSpacing" },
  price: { paddingHorizontal: "$edgeSpacing", fontSize: 32, fontWeight: "bold" },
  currency: { fontSize: 20 },
  wallet: { fontSize: 15, fontWeight: "bold", color: "$accentColor" },
});
