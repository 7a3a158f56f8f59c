/*
 * Holds two style sheets: one for the page with its list, empty state and veil, the other for the
 * order summary card. Both go through the theme's StyleSheet instead of React Native's own, which
 * would not understand values such as "$edgeSpacing".
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * The veil sets no position or size, so the element that wears it must get those elsewhere. Its
 * white is 60% opaque and lets what lies beneath show through.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  body: { flex: 1 },
  content: { paddingBottom: 20 },
  switch: { borderBottomWidth: 1 },
  messages: { paddingHorizontal: "$edgeSpacing" },
  itemsHeader: {
    marginTop: 20,
    marginBottom: 10,
    marginHorizontal: "$edgeSpacing",
    fontSize: 17,
    fontWeight: "bold",
  },
  /** The lines below form one box with it. */
  groupHeader: {
    marginHorizontal: "$edgeSpacing",
    borderWidth: 1,
    borderColor: "$borderColor",
  },
  empty: { alignItems: "center", gap: 10, paddingTop: 40, paddingHorizontal: 40 },
  emptyImage: { width: 140, height: 140 },
  emptyTitle: { fontSize: 18, fontWeight: "bold", textAlign: "center" },
  emptyText: { fontSize: 14, lineHeight: 20, textAlign: "center" },
  signIn: { marginVertical: 10, paddingHorizontal: 32 },
  veil: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 255, 255, 0.6)",
  },
});

/**
 * A label may shrink, so a long title gives way before the amount does. The same style also holds
 * the icon and word shown for free shipping.
 */
export const summaryStyles = StyleSheet.create({
  card: {
    gap: 10,
    marginTop: 20,
    marginHorizontal: "$edgeSpacing",
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: "$borderColor",
  },
  title: { fontSize: 15, fontWeight: "bold" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  label: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 4 },
  text: { fontSize: 14 },
  discount: { fontSize: 14, fontWeight: "bold", color: "$greenColor" },
  info: { width: 24, minWidth: 24, height: 24, minHeight: 24 },
  icon: { width: 16, height: 16 },
  totalRow: { paddingTop: 10, borderTopWidth: 1, borderColor: "$borderColor" },
  total: { fontSize: 16, fontWeight: "bold" },
});
