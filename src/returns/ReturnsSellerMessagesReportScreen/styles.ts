/*
 * Holds the looks of the report sheet, for its first option as well as for the form. Values with a
 * dollar sign, sums such as "$safeAreaBottomSpacing + 12" among them, are meant for the app's own
 * StyleSheet and mean nothing to React Native's.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The option and the form each bring their own bottom spacing, as only one of them is shown at a
 * time. disabledButton is laid over button, so its background wins.
 */
export const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.95 * $screenHeight",
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: "$whiteColor",
  },
  option: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    marginHorizontal: "$edgeSpacing",
    marginTop: 12,
    marginBottom: "$safeAreaBottomSpacing + 12",
  },
  optionText: { fontSize: 16, color: "$redColor" },
  icon: { width: 22, height: 22 },
  form: {
    minHeight: 300,
    padding: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  title: { marginBottom: 20, fontSize: 19, fontWeight: "bold", color: "$charcoalGreyColor" },
  noteTitle: { marginTop: 16, marginBottom: 8, fontSize: 19, fontWeight: "bold" },
  note: {
    height: 100,
    padding: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
    textAlignVertical: "top",
  },
  button: { marginTop: 16, borderRadius: 8, backgroundColor: "$blueColor" },
  disabledButton: { backgroundColor: "$grayColor", opacity: 1 },
  disabledButtonText: { color: "#CBCFD7" },
});
