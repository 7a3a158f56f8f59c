import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { backgroundColor: "$zarnGrey4" },
  content: { paddingVertical: "$edgeSpacing", gap: 24 },
  preference: { gap: 0 },
  name: { paddingHorizontal: "$edgeSpacing", fontSize: 14, fontWeight: "bold", color: "$steelColor" },
  message: { marginTop: 3, paddingHorizontal: "$edgeSpacing", fontSize: 12, color: "$steelColor" },
  option: {
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    minHeight: 56,
    marginTop: 8,
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  optionIcon: { width: 30, height: 20 },
  optionTexts: { flex: 1 },
  optionName: { fontSize: 14, fontWeight: "bold" },
  optionMessage: { marginTop: 5, fontSize: 12 },
  mark: { width: 20, height: 20 },
});
