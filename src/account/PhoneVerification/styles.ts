/*
 * Holds two style sheets for the phone steps, one for the shops and one for Money, built from a
 * common base. Both define the same keys, some of them empty, so the components can use whichever
 * sheet they get without asking which it is.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The const assertion keeps values such as "row" and "bold" as literal types, which style types
 * ask for. The frame's padding of 1 and radius of 10 fit Money's input with its radius of 9,
 * leaving the gradient visible as a thin even rim.
 */
const shared = {
  container: { padding: "$edgeSpacing" },
  verified: { alignItems: "center", gap: 12, paddingVertical: 40 },
  tick: { width: 48, height: 48 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: "bold", textAlign: "center" },
  text: { marginTop: 8, fontSize: 15, lineHeight: 22, textAlign: "center" },
  numberRow: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    marginVertical: 12,
  },
  number: { fontSize: 16, fontWeight: "bold" },
  code: { justifyContent: "center", gap: 12 },
  error: { minHeight: 32, paddingTop: 8 },
  errorText: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$redColor" },
  button: { marginTop: 8, marginBottom: 8, borderRadius: 12 },
  linkPlace: { alignSelf: "center", minHeight: 44, justifyContent: "center", paddingHorizontal: 12 },
  attempts: { fontSize: 14, textAlign: "center" },
  phone: { marginTop: 16 },
  phoneFrame: { marginTop: 16, padding: 1, borderRadius: 10 },
} as const;

/**
 * A key after the spread replaces the shared one whole, so text spreads its shared part again
 * before adding a colour.
 */
export const styles = StyleSheet.create({
  ...shared,
  text: { ...shared.text, color: "$steelColor" },
  box: {},
  wrongBox: { borderColor: "$redColor" },
  waiting: {},
  link: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  boxedPhone: {
    borderWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 12,
    paddingHorizontal: 12,
  },
});

/** Money's purple, as bright as its dark ground needs it. */
const lightPurple = "#9B7BFF";
/**
 * Spread last into Money's entries, so it wins over any colour before it.
 */
const white = { color: "$whiteColor" } as const;

/** White on the purple ground that Money's screens stand on. */
export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  title: { ...shared.title, ...white },
  text: { ...shared.text, ...white },
  number: { ...shared.number, ...white },
  attempts: { ...shared.attempts, ...white },
  box: {
    borderWidth: 0,
    borderRadius: 0,
    borderBottomWidth: 2,
    borderColor: lightPurple,
    backgroundColor: "transparent",
    ...white,
  },
  wrongBox: { borderColor: "$redColor" },
  waiting: white,
  link: { fontSize: 14, fontWeight: "bold", color: "#9DB8FF" },
  phone: { marginVertical: 0, paddingHorizontal: 12, borderRadius: 9, backgroundColor: "$whiteColor" },
  boxedPhone: {},
});
