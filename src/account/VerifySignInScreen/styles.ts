/*
 * Lays out a header row with a back button and two tabs, and below it a padded body for the title,
 * the hint, the input, its error and the button.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The active tab is 36 high because the 40 of `ways` loses 2 of padding above and 2 below. The
 * error keeps a minimum height of 32 even when empty, so a one-line message does not push down
 * what follows.
 */
export const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    paddingStart: 4,
    paddingEnd: "$edgeSpacing",
  },
  back: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  backIcon: { width: 24, height: 24 },
  ways: { alignSelf: "center", height: 40, padding: 2, borderRadius: 12, backgroundColor: "$zarnGrey4" },
  activeWay: { top: 2, start: 2, height: 36, borderRadius: 10, ...ThemeManager.styles.shadow() },

  body: { padding: "$edgeSpacing" },
  title: { fontSize: 24, lineHeight: 32, fontWeight: "bold", color: "$blackColor" },
  hint: { marginTop: 8, marginBottom: 24, fontSize: 15, lineHeight: 22, color: "$steelColor" },
  wrongBox: { borderColor: "$redColor" },
  /** The field keeps its height to itself; its error stands below, where that of the code does. */
  password: { flexGrow: 0, flexShrink: 0, flexBasis: "auto" },
  error: { minHeight: 32, paddingTop: 8 },
  errorText: { fontSize: 14, lineHeight: 20, color: "$redColor" },
  loader: { height: 44, alignSelf: "center" },
  button: { marginTop: 8, borderRadius: 12 },
});
