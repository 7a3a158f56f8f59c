/*
 * Lays out a gift from top to bottom: tag and note, picture with title, the row of locks, status,
 * condition and a button. It loads nothing and decides nothing about where to go; it hands the
 * gift's link to the caller. Most texts may be missing, and their parts are then left out, while
 * the picture and the button always stay.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantFreebieDetails } from "../../catalog/InstantFreebieDetails";
import { InstantFreebieTag } from "../InstantFreebieTag";
import { FreebieProgress } from "./FreebieProgress";

interface Props {
  freebie: InstantFreebieDetails;
  /**
   * Called without a link where the gift has none. The caller must then treat the press as a plain
   * close.
   */
  onPress: (ctaUrl?: string) => void;
}

export function FreebieDetails({ freebie, onPress }: Props) {
  // The note's colours come with the gift and are put after the default styles, so they win when
  // given.
  const { tag, infoText, infoTextColor, infoBgColor, imageKey, title, subtitle, steps } = freebie;
  // The icon shows only together with statusText. An empty ctaText falls back to the OK wording,
  // as an absent one does.
  const { statusIcon, statusText, applicabilityMessage, ctaText, ctaUrl } = freebie;
  return (
    <View style={styles.content}>
      <View style={styles.line}>
        {tag ? <InstantFreebieTag text={tag} /> : null}
        {infoText ? (
          <View style={[styles.info, infoBgColor ? { backgroundColor: infoBgColor } : null]}>
            <Text style={[styles.infoText, infoTextColor ? { color: infoTextColor } : null]}>{infoText}</Text>
          </View>
        ) : null}
      </View>
      <View style={styles.product}>
        <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
        {title ? (
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      <FreebieProgress steps={steps} />
      {statusText ? (
        <View style={styles.line}>
          {statusIcon ? <Image source={statusIcon} resizeMode="contain" style={styles.icon} /> : null}
          <Text allowFontScaling style={styles.strong}>
            {statusText}
          </Text>
        </View>
      ) : null}
      {applicabilityMessage ? (
        <Text allowFontScaling style={styles.strong}>
          {applicabilityMessage}
        </Text>
      ) : null}
      <PrimaryButton
        title={ctaText || I18n.t("alert_ok")}
        onPress={() => onPress(ctaUrl)}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The 16 on each side has to match FreebieProgress, whose bar is the screen's width less 32.
 * Changing one alone would make the bar too wide or too narrow.
 */
const styles = StyleSheet.create({
  content: {
    gap: 14,
    paddingTop: 24,
    paddingHorizontal: 16,
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  line: { flexDirection: "row", alignItems: "center", gap: 10 },
  info: {
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: "$instantFadedBlueColor",
  },
  infoText: { fontSize: 13, fontWeight: "600" },
  product: { alignItems: "center", gap: 4 },
  picture: { width: 102, height: 140 },
  title: { fontSize: 16, fontWeight: "bold", textAlign: "center" },
  subtitle: { textAlign: "center", color: "$steelColor" },
  icon: { width: 32, height: 32 },
  strong: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: "600" },
  button: { minHeight: 48, borderRadius: 10 },
});
