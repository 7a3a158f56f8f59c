/*
 * Holds the looks of both results and of the loader before them. Picture, title and button are
 * shared by Success and Unfinished, so a change to one of these shows in both.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ground } from "../GiftCardVoucher";

/**
 * The region has to fill the screen for waiting, which also has flex 1, to centre its content. The
 * button stretches itself because waiting centres its children.
 */
export const styles = StyleSheet.create({
  region: { flex: 1 },
  screen: { backgroundColor: ground },
  content: { paddingTop: 24, paddingBottom: "$safeAreaBottomSpacing + 24" },
  picture: { alignSelf: "center", width: 140, height: 140 },
  title: {
    marginTop: 8,
    paddingHorizontal: 24,
    textAlign: "center",
    fontSize: 20,
    lineHeight: 28,
    fontWeight: "bold",
  },
  info: { margin: 16, marginBottom: 4, padding: 16, borderRadius: 12, backgroundColor: "$whiteColor" },
  value: { fontSize: 14, lineHeight: 20 },
  line: { height: 1, marginVertical: 8, backgroundColor: "$borderColor" },
  total: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  button: { alignSelf: "stretch", marginHorizontal: 16, marginTop: 12 },

  waiting: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    padding: 16,
    backgroundColor: "$whiteColor",
  },
  order: { fontSize: 15, fontWeight: "600" },
  text: { textAlign: "center", fontSize: 15, lineHeight: 22, color: "$steelColor" },
});
