/*
 * Styles the prediction screen: a padded column in which the day list takes the height left over
 * by the header, level progress and timeline. The top padding adds 8 to the status bar, so a bar
 * of 24 gives 32.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";

export const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeightValue + 8", backgroundColor: colours.page },
  right: { flexDirection: "row", alignItems: "center" },
  rewards: { fontSize: 11, lineHeight: 14, textAlign: "right", color: colours.quiet },
  credit: { fontSize: 13, lineHeight: 17, textAlign: "right", color: "$yellowColor" },
  timeline: { paddingVertical: 8 },
  nothing: { marginTop: 48, fontSize: 14, textAlign: "center", color: colours.quiet },
  list: { flex: 1 },
  /** Badges reach a little beyond the cards. */
  matches: { paddingHorizontal: 16 },
});
