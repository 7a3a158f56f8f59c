/*
 * Holds the styles of both the withdrawal form and the notice that replaces it. They share
 * `screen`, `box` and `bottom`, so a change to one of these shows in both. Values that start with
 * `$` are names from the theme, which plain React Native wouldn't understand, so they must go
 * through the theme's own `StyleSheet`.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Some values lean on others. `reason` takes the free height, which keeps `bottom` at the lower
 * edge. The margin of -8 on `accounts` takes back half of the gap of 16 in `content`, leaving 8
 * under the title. `amount` is written from left to right, so a number reads the same in a
 * right-to-left language.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { gap: 16, padding: "$edgeSpacing" },
  box: { padding: 16, borderRadius: 12, backgroundColor: "$ghostWhiteColor" },

  reason: { flex: 1, justifyContent: "center", gap: 24, padding: "$edgeSpacing" },
  nothing: { textAlign: "center", fontSize: 28, lineHeight: 38, fontWeight: "bold" },
  separator: { height: 1, marginVertical: 12, backgroundColor: "$borderColor" },
  reasonText: { textAlign: "center", fontSize: 15, lineHeight: 22 },
  picture: { alignSelf: "center", width: 180, height: 140 },

  boxTitle: { fontSize: 14, color: "$steelColor" },
  amountRow: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: "$zarnGrey3",
  },
  currency: { fontSize: 18, fontWeight: "bold" },
  amount: {
    flex: 1,
    minHeight: 52,
    fontSize: 26,
    fontWeight: "bold",
    writingDirection: "ltr",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  error: { minHeight: 22, justifyContent: "center" },
  errorText: { fontSize: 13, color: "$redColor" },
  radio: { width: 20, height: 20 },

  accountsTitle: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  choose: { fontSize: 16, fontWeight: "bold" },
  add: { minHeight: 44, justifyContent: "center" },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  accounts: {
    marginTop: -8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$zarnGrey3",
  },
  account: { flexDirection: "row", gap: 10 },
  accountRadio: { paddingTop: 12 },

  warning: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$orangeColor",
    backgroundColor: "$lightOrangeColor",
  },
  warningText: { fontSize: 13, lineHeight: 19 },
  bottom: {
    gap: 4,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 8,
    paddingBottom: "$safeAreaBottomSpacing + 15",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
});
