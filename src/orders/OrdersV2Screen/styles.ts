/*
 * Lays out a row of filters that wraps. The search field starts from a width that grows with
 * `$textScale` and takes the room left over, so with large text the years can drop to a line of
 * their own.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  filters: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
  },
  search: { flexGrow: 1, flexShrink: 1, flexBasis: "110 * $textScale", minHeight: 44 },
  years: {
    minHeight: 44,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  content: { paddingBottom: "$safeAreaBottomSpacing" },
  title: {
    marginTop: 10,
    marginBottom: 10,
    marginHorizontal: "$edgeSpacing",
    fontSize: 17,
    ...ThemeManager.styles.semiboldTextStyle(),
  },
  count: { fontSize: 13, color: "$grayColor" },
});
