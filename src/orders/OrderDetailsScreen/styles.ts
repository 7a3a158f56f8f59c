/*
 * Holds the styles that the blocks of the order screen share. The values with a dollar sign are
 * names of theme values, understood by the StyleSheet of the theme and not by the one of React
 * Native.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * A margin of "0 - $edgeSpacing" cancels the padding of a block or header around it, so the
 * content reaches the edges of the screen. In the same way item takes away the side padding of 12
 * that an OrderItem brings, since the block already has its own; the padding above and below
 * stays.
 */
export const styles = StyleSheet.create({
  content: { paddingBottom: "$safeAreaBottomSpacing" },
  spacer: { height: 8, backgroundColor: "$lightGrayColor" },
  header: { gap: 20, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  block: { padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  heading: { gap: 4 },
  /** These bring their own margins. */
  support: { margin: "0 - $edgeSpacing" },
  flags: { marginVertical: -12, marginHorizontal: "0 - $edgeSpacing" },
  title: { fontSize: 17, ...ThemeManager.styles.semiboldTextStyle() },
  label: { marginBottom: 4, fontSize: 15, ...ThemeManager.styles.semiboldTextStyle() },
  note: { fontSize: 13, color: "$grayColor" },
  cancellation: { fontSize: 13, color: "$fadedRedColor" },
  linkPlace: { alignSelf: "flex-start" },
  link: { color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
  button: { minHeight: 44, borderWidth: 1, borderColor: "$accentColor", borderRadius: 8 },
  buttonText: { color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52 },
  texts: { flex: 1, gap: 2 },
  icon: { width: 22, height: 22 },
  arrow: { width: 16, height: 16 },
  item: { paddingHorizontal: 0 },
});
