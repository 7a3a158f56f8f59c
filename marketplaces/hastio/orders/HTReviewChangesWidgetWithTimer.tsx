/*
 * Draws a pressable row telling how many changes to an order wait for an answer and how long is
 * left to give it. The wording follows from the count and the number of adjustments, and the time
 * comes from `useTimeToAnswer`, which renders the row anew as it counts down. A press pushes the
 * replacement screen for the same order.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import type { HTAdjustmentRequest } from "./HTOrderData";
import { getChangesText } from "./HTReviewChangesWidget";
import { useTimeToAnswer } from "./useTimeToAnswer";

interface HTReviewChangesWidgetWithTimerProps {
  changesNr: number;
  adjustments?: readonly HTAdjustmentRequest[];
  navigator: ScreenNavigator;
  orderNumber: string;
}

/** Changes that wait for the customer, for so long, and the way to them. */
export function HTReviewChangesWidgetWithTimer(props: HTReviewChangesWidgetWithTimerProps) {
  // The number shown is `changesNr`, while singular or plural follows from the length of
  // `adjustments`. A missing list counts as an empty one, which gives the singular and no expiry.
  const { changesNr, adjustments = [], navigator, orderNumber } = props;
  // The first adjustment's expiry stands for the whole request; the others aren't looked at.
  // Without one the row shows "00:00".
  const left = useTimeToAnswer(adjustments[0]?.expiredAt);
  // The replacement screen knows the number as `orderNr`, so it is renamed on the way.
  const review = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.HTReplacementScreen",
      passProps: { orderNr: orderNumber },
    });
  return (
    <Touchable accessibilityLabel={undefined} onPress={review} style={styles.row}>
      <Text numberOfLines={2} style={styles.text}>
        {getChangesText(changesNr, adjustments.length > 1)}
      </Text>
      <Image source={Icons.clock()} style={styles.clock} />
      <View>
        <Text style={styles.time}>{left}</Text>
        <Text style={styles.remaining}>{I18n.t("ht_order_remaining")}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level3,
    width: "100%",
    height: HTSpacing.level14,
    paddingHorizontal: HTSpacing.level8,
    borderStartWidth: HTSpacing.level2 - 1,
    borderStartColor: HTColors.statusClosed,
    backgroundColor: HTColors.statusClosedBackground,
  },
  text: { flex: 1, fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.statusClosed },
  clock: { width: HTSpacing.level8, height: HTSpacing.level8 },
  time: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.primary },
  remaining: { fontSize: HTFontSizes.level5, color: HTColors.primary },
});
