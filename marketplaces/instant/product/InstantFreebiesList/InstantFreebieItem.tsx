/*
 * Draws a gift as a card with a picture, a few words and a folded ribbon for its tag. A press is
 * tracked and then opens the gift's sheet, passing on the details the card already has. The card
 * fetches nothing; what it shows follows from the fields present in the gift.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Gradient } from "../../../../src/kit/Gradient";
import { Image } from "../../../../src/kit/Image";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantFreebie } from "../../catalog/InstantProductDetails";

interface Props {
  /**
   * Without it a press is still tracked but opens nothing.
   */
  navigator?: ScreenNavigator;
  freebie: InstantFreebie;
  trackingParams?: object;
  /**
   * Not called by the card itself. The sheet calls it when the customer follows the gift's link.
   */
  onPress?: () => void;
}

/** How far the ribbon stands out, and is folded back. */
const FOLD = 4;

/** A gift, and whether the cart has earned it. A press explains it. */
export function InstantFreebieItem({ navigator, freebie, trackingParams, onPress }: Props) {
  const { freebieCode, statusText, statusTextColor, statusIcon, shortApplicabilityMessage } = freebie;
  const explain = () => {
    // The extra parameters are spread last, so an `fc` among them would replace the gift's code.
    AnalyticsZAT.track("freebie_click", { fc: freebieCode, ...trackingParams });
    if (!navigator) return;
    // If `modal` is missing or empty, the sheet loads the details by freebieCode instead, so both
    // are passed.
    const passProps = { freebieDetails: freebie.modal, freebieCode, onPress };
    void oneAtATime(navigator).showOverlay({ screen: "zarn.InstantFreebieDetailsScreen", passProps });
  };
  // Colours both the message and the arrow beside it. The message shows only where there is no
  // statusText, so a card never has both lines. The picture is covered by a lock only when
  // isUnlocked is exactly false; a gift that doesn't say counts as open.
  const messageColor = freebie.shortApplicabilityMessageColor;
  return (
    <Touchable accessibilityLabel={undefined} onPress={explain} style={styles.card}>
      <View style={styles.picture}>
        <ImageCDN imageKey={freebie.imageKey} resizeMode="contain" style={styles.gift} />
        {freebie.isUnlocked === false ? (
          <View style={styles.locked}>
            <Image source={ThemeManager.images.instantLockedFreebie()} style={styles.lock} />
          </View>
        ) : null}
      </View>
      <View style={styles.words}>
        {freebie.title ? (
          <Text numberOfLines={1} style={styles.title}>
            {freebie.title}
          </Text>
        ) : null}
        {freebie.subtitle ? (
          <Text numberOfLines={2} style={styles.subtitle}>
            {freebie.subtitle}
          </Text>
        ) : null}
        {statusText ? (
          <View style={styles.line}>
            {statusIcon ? <Image source={statusIcon} style={styles.icon} /> : null}
            <Text style={[styles.status, statusTextColor ? { color: statusTextColor } : null]}>
              {statusText}
            </Text>
          </View>
        ) : shortApplicabilityMessage ? (
          <View style={styles.line}>
            <Text style={[styles.status, messageColor ? { color: messageColor } : null]}>
              {shortApplicabilityMessage}
            </Text>
            <Image
              source={ThemeManager.icons.instantArrowRightLarge()}
              style={[styles.icon, messageColor ? { tintColor: messageColor } : null]}
            />
          </View>
        ) : null}
      </View>
      {freebie.tag ? (
        <View style={styles.ribbon}>
          <View style={styles.ribbonText}>
            <Gradient from="#38AE04" to="#64DB2F" />
            <Text style={styles.tag}>{freebie.tag}</Text>
          </View>
          <View style={styles.fold} />
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * The ribbon starts at -5: 1 to get across the card's border and FOLD, 4, to stand out beyond it.
 * The card therefore must not hide its overflow, or that part would be cut off. The fold is a box
 * without size whose top border is dark and whose start border is transparent, which leaves a 4 by
 * 4 triangle under the overhang. The ribbon's bottom start corner stays square so that the two
 * meet without a gap.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 12,
    minHeight: 96,
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$instantProductBoxBorderGray",
    backgroundColor: "$whiteColor",
  },
  picture: { width: 64, height: 72 },
  gift: { width: "100%", height: "100%" },
  locked: { ...fill, alignItems: "center", justifyContent: "center", backgroundColor: "#FFFFFF99" },
  lock: { width: 28, height: 28 },
  words: { flex: 1, justifyContent: "center", gap: 2 },
  title: { fontSize: 15, fontWeight: "bold" },
  subtitle: { fontSize: 13, color: "$steelColor" },
  line: { flexDirection: "row", alignItems: "center", gap: 4 },
  icon: { width: 14, height: 14 },
  status: { flexShrink: 1, fontSize: 13, fontWeight: "600" },
  ribbon: { position: "absolute", top: 6, start: -FOLD - 1 },
  ribbonText: {
    overflow: "hidden",
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderTopStartRadius: 3,
    borderTopEndRadius: 3,
    borderBottomEndRadius: 3,
  },
  tag: { fontSize: 11, fontWeight: "bold", color: "$whiteColor" },
  fold: {
    width: 0,
    height: 0,
    borderTopWidth: FOLD,
    borderStartWidth: FOLD,
    borderTopColor: "#1F6A00",
    borderStartColor: "transparent",
  },
});
