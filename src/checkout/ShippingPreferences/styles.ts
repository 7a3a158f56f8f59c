/*
 * Styles shared by the preference rows, their icons and the list around them, with a few values
 * that depend on the marketplace.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  title: { marginHorizontal: "$edgeSpacing", marginVertical: 10, fontSize: 16, fontWeight: "bold" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    borderColor: "$borderColor",
    // A function, so the marketplace isn't asked while this object is being built. In daily each
    // row has a line; elsewhere just the rows given the ruled style, which is applied after this
    // one.
    borderBottomWidth: () => (Marketplace.isDaily() ? 1 : 0),
    backgroundColor: () => (Marketplace.isDaily() ? "transparent" : "$whiteColor"),
  },
  ruled: { borderBottomWidth: 1 },
  choice: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8, minHeight: 48 },
  dimmed: { opacity: 0.5 },
  control: { width: 28 },
  controlIcon: { width: 20, height: 20 },
  name: { flexShrink: 1, fontSize: 14 },
  icon: { width: 24, height: 24 },
  badge: { width: 72, height: 20 },
  info: { minWidth: 32, height: 44, alignItems: "flex-end" },
  infoIcon: { width: 18, height: 18 },
});
