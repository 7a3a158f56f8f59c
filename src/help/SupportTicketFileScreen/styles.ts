/*
 * Holds the styles that the filing screen shares with its selector, item list and note field.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Small grey text for the subtitle, counter and footnote. The `note` style below is something
 * else: it is the input's and builds on `field`.
 */
const note = { fontSize: 13, lineHeight: 19, color: "$charcoalGreyColor" } as const;
/**
 * The frame that the selector and the note's input have in common.
 */
const field = { borderWidth: 1, borderRadius: 8, borderColor: "$zarnGrey2" } as const;

/**
 * `activeSelector`, `lastItem`, `littleRoom` and `noRoom` hold only what differs and must follow
 * their base style in an array. `textAlignVertical` matters on Android, where a tall input would
 * otherwise centre its text.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: "$edgeSpacing" },
  title: { fontSize: 20, lineHeight: 28, fontWeight: "bold" },
  subtitle: { ...note, marginTop: 2 },
  label: { marginTop: 20, fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  selector: {
    ...field,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  activeSelector: { borderColor: "$accentColor" },
  selectorText: { flex: 1, fontSize: 15, color: "$steelColor" },
  activeSelectorText: { fontWeight: "bold", color: "$accentColor" },
  arrow: { width: 14, height: 14 },
  item: { flexDirection: "row", alignItems: "center", borderBottomWidth: 1, borderColor: "$borderColor" },
  lastItem: { borderBottomWidth: 0 },
  itemRow: { flex: 1, paddingHorizontal: 0, borderBottomWidth: 0 },
  radio: { width: 22, height: 22 },
  note: { ...field, height: 120, marginTop: 8, padding: 12, fontSize: 15, textAlignVertical: "top" },
  counter: { ...note, marginTop: 4, textAlign: "right" },
  littleRoom: { color: "$orangeColor" },
  noRoom: { color: "$redColor" },
  footnote: { ...note, marginTop: 12 },
  submit: { marginHorizontal: "$edgeSpacing", marginTop: 8, marginBottom: "$safeAreaBottomSpacing + 15" },
});
