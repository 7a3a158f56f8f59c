import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** Of the steps on the way to another mobile number. */
export const styles = StyleSheet.create({
  page: { alignItems: "center", gap: HTSpacing.level4, padding: HTSpacing.level7 },
  back: { alignSelf: "flex-start", justifyContent: "center", width: 44, height: 44 },
  illustration: { width: 96, height: 96, marginBottom: HTSpacing.level4 },
  title: {
    color: HTColors.fontPrimary,
    fontSize: HTFontSizes.level10,
    fontWeight: "bold",
    textAlign: "center",
  },
  text: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level7, lineHeight: 22, textAlign: "center" },
  bold: { color: HTColors.fontPrimary, fontWeight: "bold" },
  number: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level2,
    marginBottom: HTSpacing.level6,
  },
  link: { color: HTColors.primary, fontSize: HTFontSizes.level7, textDecorationLine: "underline" },
  resend: { justifyContent: "center", minHeight: 44 },
  errorPlace: { minHeight: 24, paddingTop: HTSpacing.level2 },
  error: { color: HTColors.statusClosed, fontSize: HTFontSizes.level6 },
  footer: {
    gap: HTSpacing.level5,
    padding: HTSpacing.level8,
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  attempts: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level6, textAlign: "center" },
});
