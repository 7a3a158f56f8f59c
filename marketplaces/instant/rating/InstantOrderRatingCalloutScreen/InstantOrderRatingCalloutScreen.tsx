/*
 * Asks about one delivered order in an overlay, from a config in which each field may be absent:
 * pictures, the delivery text, title and subtitle are left out when empty, while the stars are
 * drawn regardless. A press on a star closes the overlay and then passes the number on through
 * onStarPress. Leaving without a star is reported by the overlay itself through onDismiss. The
 * first star settles the question, and a ref shared by the star buttons keeps later presses out.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { StarButton } from "../../../../src/kit/StarButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { presentTexts } from "../../../../src/utils/presentTexts";
import { sheetStyles } from "../../orders/sheetStyles";
import type { InstantOrderRatingCallout } from "../InstantOrderRatingData";
import { STARS } from "../STARS";

export interface InstantOrderRatingCalloutScreenProps extends ScreenProps {
  ratingConfig: InstantOrderRatingCallout;
  /** 1 to 5. */
  onStarPress?: (star: number) => void;
  /** The customer has closed the question without an answer. */
  onDismiss?: () => void;
}

/** Asks about a delivered order. A star leads on to the whole rating. */
export function InstantOrderRatingCalloutScreen(props: InstantOrderRatingCalloutScreenProps) {
  const { navigator, ratingConfig, onStarPress, onDismiss } = props;
  const { orderNr, images, extraItems, deliveredOnText, title, subtitle } = ratingConfig;
  const sheet = useRef<OverlayHandle>(null);
  // A ref changes at once, so a second press that comes before another render already finds it
  // set. State would still read false there, and both stars would be passed on.
  const isAnswered = useRef(false);
  // Reports the question when the screen is mounted, and again only if it is given another order
  // number.
  useEffect(() => AnalyticsZAT.track("rating_callout", { oid: orderNr }), [orderNr]);

  const press = (star: number) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    // The argument false keeps this close from counting as a dismissal, so a customer who answers
    // isn't also reported as having left. Closing comes before onStarPress, so what the caller
    // opens next follows the close.
    sheet.current?.close(false);
    onStarPress?.(star);
  };
  // Length and positions below go by this list, not by images. With the keys a and b and
  // extraItems 3, two circles show pictures and a third says +3. Without pictures the whole row
  // goes, and the count with it.
  const pictures = presentTexts(images);
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      onDismiss={onDismiss}
      contentContainerStyle={[sheetStyles.content, styles.centred]}
    >
      {() => (
        <>
          {pictures.length > 0 ? (
            <View style={styles.pictures}>
              {pictures.map((imageKey, index) => (
                <View key={`${imageKey}-${index}`} style={[styles.circle, index > 0 && styles.overlapping]}>
                  <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
                </View>
              ))}
              {extraItems ? (
                <View style={[styles.circle, styles.overlapping]}>
                  <Text style={styles.extra}>{`+${extraItems}`}</Text>
                  <Text style={styles.more}>{I18n.t("instant_more")}</Text>
                </View>
              ) : null}
            </View>
          ) : null}
          {deliveredOnText ? <Text style={styles.delivered}>{deliveredOnText}</Text> : null}
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={[sheetStyles.heading, styles.text]}>
              {title}
            </Text>
          ) : null}
          {subtitle ? (
            <Text allowFontScaling style={[sheetStyles.text, styles.text]}>
              {subtitle}
            </Text>
          ) : null}
          <View style={styles.stars}>
            {STARS.map((star) => (
              <StarButton key={star} index={star} size={38} onPress={press} />
            ))}
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * Half of it, 32, is the radius that makes the box round. Circles after the first start 20 inside
 * the one before, so three of them are 64 + 44 + 44 = 152 wide.
 */
const CIRCLE = 64;

const styles = StyleSheet.create({
  centred: { alignItems: "center" },
  pictures: { flexDirection: "row" },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: "$instantProductBoxBorderGray",
    borderRadius: CIRCLE / 2,
    backgroundColor: "$whiteColor",
  },
  overlapping: { marginStart: -20 },
  picture: { width: "100%", height: "100%" },
  extra: { fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  more: { fontSize: 10, color: "$instantGrayColor" },
  delivered: { fontSize: 13, color: "$instantGrayColor" },
  text: { textAlign: "center" },
  stars: { alignSelf: "stretch", flexDirection: "row", justifyContent: "space-evenly" },
});
