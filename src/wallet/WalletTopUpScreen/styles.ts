/*
 * Styles shared by the top-up screen and its box for an own amount; texts with "$" name values of
 * the theme.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Two tiles fill a row: each is half the screen less one and a half spacings, which leaves room
 * for both edges and the gap. At a width of 375 and a spacing of 16 that is 163.5, and 327 + 32 +
 * 16 = 375.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { padding: "$edgeSpacing" },
  title: { fontSize: "$appFontTitleMedium", lineHeight: 30, fontWeight: "bold" },
  description: { marginTop: 4, fontSize: 14, lineHeight: 20, color: "$steelColor" },
  amounts: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: "$edgeSpacing",
    marginVertical: 20,
  },
  tile: {
    width: "0.5 * $screenWidth - 1.5 * $edgeSpacing",
    minHeight: 56,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey3",
  },
  selected: { borderColor: "$accentColor", backgroundColor: "#EFF3FD" },
  amount: { fontSize: 16, fontWeight: "bold" },

  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey3",
  },
  currency: { width: 70, textAlign: "center", fontSize: 16, fontWeight: "bold" },
  input: {
    flex: 1,
    minHeight: 54,
    minWidth: 0,
    fontSize: 18,
    writingDirection: "ltr",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  error: { minHeight: 24, justifyContent: "center" },
  errorText: { fontSize: 12, color: "$redColor" },
});
