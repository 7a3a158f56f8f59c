/*
 * Styles the title row, the red notice box and the score block of the player screen.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * The score is 32 narrower than the screen and starts at 16, which leaves 16 at its end.
 */
export const styles = StyleSheet.create({
  title: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  titleText: { flex: 1, fontSize: 16, lineHeight: 22, color: "$whiteColor" },
  notice: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "rgba(255, 70, 58, 0.15)",
  },
  noticeText: { flex: 1, fontSize: 13, color: "#FF463A" },
  icon: { width: 20, height: 20 },
  score: { width: "$screenWidth - 32", marginStart: 16 },
});
