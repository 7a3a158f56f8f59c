/*
 * Styles for the tracking sheet, where each step is a row with a rail of icon and line beside its
 * texts.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Shared by the rail and the latest step's title, so that they match.
 */
const green = "#38AE04";

/**
 * A line stretches to the height of the texts beside it, which joins it to the next icon; end must
 * undo that flex to get its fixed height of 24.
 */
export const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 12, borderTopEndRadius: 12 },
  header: { padding: "$edgeSpacing", borderBottomWidth: 1, borderColor: "$zarnGrey3" },
  title: { fontSize: 17, fontWeight: "bold" },
  body: { flexGrow: 0, flexShrink: 1, flexBasis: "auto", minHeight: 300 },
  steps: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 16" },
  step: { flexDirection: "row", gap: 12 },
  rail: { alignItems: "center" },
  icon: { width: 24, height: 24 },
  line: { flex: 1, width: 2, minHeight: 24, backgroundColor: green },
  end: { flex: 0, height: 24, backgroundColor: "$zarnGrey3" },
  texts: { flex: 1, gap: 2, paddingBottom: 20 },
  stepTitle: { fontSize: 15, lineHeight: 24, fontWeight: "600" },
  latest: { color: green },
  description: { fontSize: 14, lineHeight: 20 },
  time: { fontSize: 13, color: "$steelColor" },
});
