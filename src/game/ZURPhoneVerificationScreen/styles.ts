import { I18nManager } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";

/** The field around an input shows where the customer types. */
const plain = { outlineStyle: "solid", outlineWidth: 0 } as const;

export const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: 24, paddingBottom: "$safeAreaBottomSpacing + 24" },
  /** A number reads from the left in both languages. */
  field: {
    flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"),
    alignItems: "center",
    height: 56,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colours.disc,
    borderRadius: 28,
  },
  dialCode: { fontSize: 16, fontWeight: "bold", color: "$whiteColor" },
  separator: { width: 1, height: 24, marginHorizontal: 12, backgroundColor: colours.disc },
  focused: { borderColor: "$zurYellow" },
  input: { ...plain, flex: 1, height: 48, fontSize: 16, textAlign: "left", color: "$whiteColor" },
  error: { minHeight: 20, marginVertical: 8, fontSize: 13, lineHeight: 20, color: "#FF6B6B" },
  centred: { textAlign: "center" },
  note: { flexDirection: "row", alignItems: "flex-start", gap: 8, marginBottom: 12 },
  alert: { width: 16, height: 16, marginTop: 1 },
  noteText: { flex: 1, fontSize: 13, lineHeight: 18, color: colours.quiet },
  text: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$whiteColor" },
  numberRow: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 44,
  },
  number: { fontSize: 16, color: "$whiteColor" },
  linkPlace: { minHeight: 44, justifyContent: "center" },
  link: { fontSize: 14, fontWeight: "bold", color: "$zurYellow" },
  code: {
    ...plain,
    alignSelf: "center",
    width: 180,
    height: 60,
    marginTop: 12,
    fontSize: 32,
    letterSpacing: 14,
    textAlign: "center",
    borderBottomWidth: 2,
    borderColor: "$whiteColor",
    color: "$whiteColor",
  },
  wrongCode: { borderColor: "#FA0000" },
  footer: { marginTop: "auto", paddingTop: 24 },
  attempts: { marginBottom: 12, fontSize: 14, textAlign: "center", color: "$whiteColor" },
  button: { height: 52, marginTop: 12, borderRadius: 26, backgroundColor: "$zurYellow" },
  disabledButton: { backgroundColor: "#737884" },
  buttonText: { fontWeight: "bold", color: "$blackColor" },
});
