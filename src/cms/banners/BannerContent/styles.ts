/*
 * Holds the styles shared by BannerContent, BannerTexts and SupportLinks. Variants such as
 * featureTitle name only what differs, so they must be listed after their base style to take
 * effect.
 */
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/**
 * The loader's background is a function, so the theme's colour is read when that function is
 * called and not while this module loads. Both over and loader spread fill, to lie on top of the
 * picture.
 */
export const styles = StyleSheet.create({
  under: { marginTop: 10 },
  // Centred words may reach into the gaps beside a small tile, which "Fragrance" needs on narrow phones.
  wide: { marginHorizontal: -6 },
  over: { ...fill, alignItems: "center", justifyContent: "center" },
  title: { fontSize: 15, fontWeight: "700", color: "$charcoalGreyColor" },
  featureTitle: { fontSize: 24 },
  overlayTitle: { color: "$whiteColor" },
  summary: { fontSize: 12, marginTop: 4, textAlign: "left", color: "$charcoalGreyColor" },
  featureSummary: { fontSize: 13 },
  cta: {
    alignSelf: "flex-start",
    marginTop: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$charcoalGreyColor",
    backgroundColor: "$whiteColor",
  },
  ctaText: { fontSize: 12, fontWeight: "bold", color: "$charcoalGreyColor" },
  loader: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.5) },
  supportLink: { paddingVertical: 6, fontSize: 13, color: "$charcoalGreyColor" },
  emphasis: { fontWeight: "bold", color: "$blueColor" },
});
