/*
 * Shows the state of an order from one tracking record: a segmented progress bar, title and
 * description, the delivery code, the estimate and the destination. It holds no state, so each new
 * record or address simply redraws it. Parts whose data is missing are left out, and the estimate
 * opens an overlay with its terms when the record carries any.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { joinWords } from "../../../src/i18n/joinWords";
import { GrowingFill } from "../../../src/kit/GrowingFill";
import { HtmlView } from "../../../src/kit/HtmlView";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { amountOf } from "../../../src/utils/amountOf";
import { present } from "../../../src/utils/present";
import { InstantDeliveryCode } from "./InstantDeliveryCode";
import type { InstantOrderTrackingData, InstantTrackedAddress } from "./InstantOrderTrackingData";

interface Props {
  data: InstantOrderTrackingData;
  /**
   * Comes apart from the record because useTracking keeps the first address it receives, while
   * later answers may lack one.
   */
  address?: InstantTrackedAddress;
  navigator: ScreenNavigator;
  orderNr: string;
}

/** Where the order stands, when it comes and where to. */
export function InstantOrderTrackingStatus({ data, address, navigator, orderNr }: Props) {
  const { title, description, deliveryCodeComponent, estimate, shouldStillTrack } = data;
  // Before an address is known, the empty object makes all three parts undefined instead of
  // throwing here.
  const { street, area, cityName } = address ?? {};
  const place = joinWords([street, area, cityName]);
  // A missing estimate, a missing modal and an empty modal all count as no terms. The estimate
  // text is still shown then, but pressing it is disabled.
  const hasTerms = Object.keys(estimate?.modal ?? {}).length > 0;
  // Reports the page view itself before asking for the overlay, with the order number as its id.
  const showTerms = () => {
    AnalyticsZAT.trackPage("df_modal", { oid: orderNr });
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantFreeDeliveryTermsScreen",
      passProps: { modal: estimate?.modal },
    });
  };
  return (
    <View style={styles.block}>
      <ProgressBar {...data} />
      <View accessibilityLiveRegion="polite" style={styles.texts}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {description ? (
          <Text allowFontScaling style={styles.description}>
            {description}
          </Text>
        ) : null}
      </View>
      <InstantDeliveryCode navigator={navigator} deliveryCodeComponent={deliveryCodeComponent} />
      {estimate?.text ? (
        <Touchable accessibilityLabel={undefined} disabled={!hasTerms} onPress={showTerms}>
          <HtmlView
            value={estimate.text}
            stylesheet={{ p: styles.estimate, b: styles.time, a: styles.link }}
          />
        </Touchable>
      ) : null}
      {shouldStillTrack && place ? (
        <View style={styles.texts}>
          <Text style={styles.description}>{I18n.t("instant_delivering_to")}</Text>
          <Text style={styles.place}>{place}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Draws one segment per step and takes title out of the record as the spoken label. With
 * stepLengths [1, 2, 1] and position 2, the first segment is full, the second gets the growing
 * fill and the third stays empty. As flexBasis is 0, the segments take a quarter, a half and a
 * quarter of the width left after the gaps.
 */
function ProgressBar({ title, ...order }: InstantOrderTrackingData) {
  const stepLengths = present(order.stepLengths);
  // Position counts from 1, while the map index counts from 0, hence the index + 1 below. Position
  // 0 fills nothing. Position 5 of three steps fills all of them, and the value given to screen
  // readers is capped at 3.
  const position = amountOf(order.position);
  // Without steps there is nothing to measure, so no bar is drawn, not even an empty one.
  if (stepLengths.length === 0) return null;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={title}
      aria-valuemin={0}
      aria-valuemax={stepLengths.length}
      aria-valuenow={Math.min(position, stepLengths.length)}
      style={styles.bar}
    >
      {stepLengths.map((length, index) => (
        <View key={index} style={[styles.segment, { flexGrow: length }]}>
          {index + 1 < position ? <View testID="complete" style={styles.fill} /> : null}
          {index + 1 === position ? <GrowingFill style={styles.fill} /> : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  bar: { flexDirection: "row", gap: 5 },
  segment: {
    flexBasis: 0,
    height: 5,
    overflow: "hidden",
    borderRadius: 3,
    backgroundColor: "$instantFadedBlueColor",
  },
  fill: { height: "100%", borderRadius: 3, backgroundColor: "$instantPrimaryColor" },
  texts: { gap: 4 },
  title: { textAlign: "center", fontSize: 22, fontWeight: "bold", color: "$instantCTAColor" },
  description: { textAlign: "center", fontSize: 15, color: "$instantGrayColor" },
  estimate: { textAlign: "center", fontSize: 16, color: "$instantCTAColor" },
  time: { fontWeight: "bold", color: "$instantRedColor" },
  link: { textDecorationLine: "underline" },
  place: { textAlign: "center", fontSize: 15, fontWeight: "600", color: "$instantCTAColor" },
});
