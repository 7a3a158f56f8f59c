/*
 * Holds the looks of the redeem screen's form, its numbered instructions and its confirmation.
 * Sizes and colours that depend on the theme or the device are written as "$" names, the rest as
 * plain numbers.
 */
import { SafeArea } from "../../device/SafeArea";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The step number becomes a disc because its radius of 12 is half its 24 by 24 box, and a line
 * height of 24 centres the digit vertically. Change these together. The code field is written left
 * to right even in a right-to-left language.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$contentTopOffset", backgroundColor: "$whiteColor" },
  tab: { paddingVertical: 0 },
  slide: { padding: "$edgeSpacing" },
  info: {
    flexDirection: "row",
    gap: 8,
    marginBottom: 20,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$lightOrangeColor",
  },
  infoIcon: { width: 16, height: 16, marginTop: 1, tintColor: "$orangeColor" },
  infoText: { flex: 1, fontSize: 13, lineHeight: 19 },
  label: { marginBottom: 8, fontSize: 15, fontWeight: "bold" },
  input: {
    minHeight: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey3",
    fontSize: 18,
    writingDirection: "ltr",
  },
  error: { minHeight: 24, justifyContent: "center" },
  errorText: { fontSize: 13, lineHeight: 18, color: "$redColor" },
  step: { flexDirection: "row", gap: 12, paddingVertical: 10 },
  number: {
    width: 24,
    height: 24,
    lineHeight: 24,
    borderRadius: 12,
    overflow: "hidden",
    textAlign: "center",
    fontWeight: "bold",
    backgroundColor: "$lightBlueColor",
  },
  stepText: { flex: 1, fontSize: 15, lineHeight: 22 },

  success: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 24 },
  picture: { width: 155, height: 140 },
  successTitle: { textAlign: "center", fontSize: 19, lineHeight: 27, fontWeight: "600" },
  successText: { textAlign: "center", fontSize: 15, lineHeight: 22, color: "$steelColor" },

  button: {
    marginHorizontal: "$edgeSpacing",
    // A function, so SafeArea is asked when the style is worked out and not while this object is
    // being written. Devices that need no safe area get a margin of 20.
    marginBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 20),
  },
});
