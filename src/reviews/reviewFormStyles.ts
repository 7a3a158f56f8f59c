/*
 * Gives review forms one set of spacings, a bold heading and a bordered footer, with `$` names
 * standing for theme values.
 */
import { SafeArea } from "../device/SafeArea";
import { StyleSheet } from "../theme/StyleSheet";

export const styles = StyleSheet.create({
  content: { gap: 18, padding: "$edgeSpacing", paddingBottom: 32 },
  heading: { fontSize: 20, fontWeight: "bold" },
  skip: { alignItems: "center", justifyContent: "center", minHeight: 44 },
  second: { marginTop: 8 },
  footer: {
    paddingTop: 10,
    paddingHorizontal: "$edgeSpacing",
    // Where a safe area is required, its spacing replaces the 10 and isn't added to it.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 10),
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
});
