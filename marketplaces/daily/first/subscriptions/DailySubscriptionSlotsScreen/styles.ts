/*
 * Styles the sheet for choosing a time. `listPlace` has a fixed height, so the sheet keeps its
 * size while the slots load, fail or arrive, and a long list scrolls inside it.
 */
import { SafeArea } from "../../../../../src/device/SafeArea";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

export const styles = StyleSheet.create({
  sheet: { backgroundColor: "$whiteColor" },
  header: { paddingVertical: 16, fontSize: 16, fontWeight: "bold", textAlign: "center" },
  area: {
    // A function, so the device is not asked at module load. Without a required safe area the
    // padding is 15.
    paddingBottom: () => (SafeArea.isRequired() ? ThemeManager.metrics.safeAreaBottomSpacing() : 15),
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$lightGrayColor",
  },
  listPlace: { height: 270 },
  list: { gap: 10, paddingVertical: 14 },
  cell: { minHeight: 52 },
  chosenText: { color: "$accentColor" },
  full: { borderColor: "$lightBlueColor", backgroundColor: "$lightBlueColor" },
  fullText: { color: "$grayColor" },
  button: { minHeight: 48, borderRadius: 8, backgroundColor: "$accentColor" },
  disabled: { opacity: 0.2 },
  buttonText: { fontWeight: "bold", color: "$whiteColor" },
});
