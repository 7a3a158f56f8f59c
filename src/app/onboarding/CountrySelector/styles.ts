/*
 * Styles of the country list: a brand area with the logo, and below it a sheet with rounded top
 * corners. Values with a dollar sign are names from the theme. Start and end are used instead of
 * left and right, so the rows turn around in Arabic.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * `flexGrow` lets the brand area take the height that is left on a tall screen, while a small one
 * scrolls. The background is larger than the sheet, whose `overflow` cuts it off.
 */
export const styles = StyleSheet.create({
  // Goes on in the colour that the intro ends in.
  container: { flex: 1, backgroundColor: "$brandColor" },
  content: { flexGrow: 1 },
  brand: {
    flex: 1,
    minHeight: 112,
    alignItems: "center",
    justifyContent: "center",
    paddingTop: "$statusBarHeight",
  },
  logo: { width: 220, height: 96 },
  sheet: {
    overflow: "hidden",
    paddingHorizontal: 24,
    paddingTop: 32,
    paddingBottom: 40,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: "$whiteColor",
  },
  background: { position: "absolute", top: 0, start: 0, width: "120%", height: "120%" },
  title: { fontSize: 26, lineHeight: 36, fontWeight: "bold", color: "$blackColor", marginBottom: 8 },
  text: { fontSize: 16, lineHeight: 24, color: "$charcoalGreyColor", marginBottom: 24 },
  country: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-start",
    minHeight: 64,
    paddingHorizontal: 16,
    marginBottom: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  flag: { width: 36, height: 24, marginEnd: 16 },
  countryInner: { flex: 1 },
  countryName: { fontSize: 17, lineHeight: 26, fontWeight: "600", color: "$blackColor" },
  arrow: { width: 18, height: 18, marginStart: 8 },
});
