/*
 * Draws those of the title, summary and call to action that have text. Styles are layered from the
 * general to the particular: the base, the feature or overlay variant, then the wishes in the
 * banner's data. A wish that wishedStyle rejects is left out, so the layer beneath shows through.
 */
import { View } from "react-native";
import { Text } from "../../../kit/Text";
import { wishedStyle } from "../wishedStyle";
import type { DrawnBanner } from "./BannerContent";
import { styles } from "./styles";

/** A banner's title, summary and call to action. */
export function BannerTexts(props: DrawnBanner) {
  const { bannerData, bannerStyle, textLayoutStyle, textAlign = "left", textColor: color } = props;
  const { titleText, summaryText, ctaText, ctaBgColor, ctaColor } = bannerData;
  const isFeature = bannerStyle === "featureBanner";
  const isOverlay = textLayoutStyle === "overlayLayout";
  // Comes last in the title's styles, so a usable textColor beats the overlay's white, and the
  // data's textAlign beats the prop of that name.
  const title = wishedStyle({
    color,
    fontSize: bannerData.titleTextFontSize,
    fontWeight: bannerData.titleTextFontWeight,
    textAlign: bannerData.textAlign,
    letterSpacing: bannerData.titleTextLetterSpacing,
  });
  // The textAlign prop does not reach the summary, which stays left unless the banner's data says
  // otherwise.
  const summary = wishedStyle({
    color,
    fontSize: bannerData.summaryTextFontSize,
    fontWeight: bannerData.summaryTextFontWeight,
    textAlign: bannerData.textAlign,
  });
  // The wider box depends on the alignment in the data, not on the prop, and is never used over
  // the picture.
  return (
    <View style={isOverlay ? styles.over : [styles.under, bannerData.textAlign === "center" && styles.wide]}>
      {titleText ? (
        <Text
          style={[
            styles.title,
            isFeature && styles.featureTitle,
            isOverlay && styles.overlayTitle,
            { textAlign },
            title,
          ]}
        >
          {titleText}
        </Text>
      ) : null}
      {summaryText ? (
        <Text style={[styles.summary, isFeature && styles.featureSummary, summary]}>{summaryText}</Text>
      ) : null}
      {ctaText ? (
        <View
          style={[
            styles.cta,
            ctaBgColor ? { backgroundColor: ctaBgColor } : null,
            ctaColor ? { borderColor: ctaColor } : null,
          ]}
        >
          <Text
            style={[
              styles.ctaText,
              isFeature && styles.featureSummary,
              ctaColor ? { color: ctaColor } : null,
            ]}
          >
            {ctaText}
          </Text>
        </View>
      ) : null}
    </View>
  );
}
