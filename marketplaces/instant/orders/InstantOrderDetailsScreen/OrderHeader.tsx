/*
 * Draws the top of the order page: number and status, date and total, tracking, delivery code,
 * help and rating. Tracking can be opened from the track button and from the help entry, and both
 * share one function. A rating or a filed refund ends in onChange, so the owner of the order can
 * load it again; the header keeps no state of its own.
 */
import { View } from "react-native";
import { formatDate } from "../../../../src/i18n/formatDate";
import { I18n } from "../../../../src/i18n/I18n";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { isAmount } from "../../../../src/utils/isAmount";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { InstantOrderRating, isRatingShown } from "../../rating/InstantOrderRating";
import { rateOrder } from "../../rating/rateOrder";
import { InstantDeliveryCode } from "../../tracking/InstantDeliveryCode";
import type { InstantOrderDetailsData } from "../InstantOrderDetailsData";
import { openOrderTracking } from "../openOrder";
import { StatusLabel } from "../StatusLabel";
import { TrackButton } from "../TrackButton";
import { HelpEntry } from "./HelpEntry";

interface Props {
  order: InstantOrderDetailsData;
  orderNr: string;
  navigator: ScreenNavigator;
  /** The customer has changed something about it. */
  onChange: () => void;
}

/** Which order it is, how far it is, and what can be asked or said about it. */
export function OrderHeader({ order, orderNr, navigator, onChange }: Props) {
  const { status, statusColor, placedAt, orderTotal, isTrackable, deliveryCodeComponent, orderRating } =
    order;
  // Tracking and the summary go through this wrapper, while rateOrder, the delivery code and the
  // help entry receive the plain navigator.
  const screens = oneAtATime(navigator);
  const track = () => openOrderTracking(screens, orderNr);
  // isEditing comes from the rating component and is passed on as it is. The location tells
  // ratings made here from those made in the order list, which sends "order_list".
  const rate = (isEditing?: boolean) =>
    rateOrder(navigator, { isEditing, orderNumber: orderNr, location: "order_details", onRated: onChange });
  // Passes the whole order and not just its number. It is reached by pressing the total, so an
  // order whose orderTotal is no amount offers no way to it.
  const showSummary = () =>
    void screens.showOverlay({ screen: "zarn.InstantOrderSummaryScreen", passProps: { data: order } });
  // Date and time are formatted apart so that the dot stands only between two real parts. If one
  // of them comes out empty, filter drops it and the other stands alone.
  const date = [formatDate(placedAt, "MMM DD, YYYY"), formatDate(placedAt, "h:mm A")].filter(Boolean);
  // A missing component and an empty object both count as no code, so {} gives false and an object
  // with one field gives true.
  const hasCode = Object.keys(deliveryCodeComponent ?? {}).length > 0;
  // The separator is left out in one case: a trackable order without a code, where the track
  // button is directly followed by the help row. With a code, or without the button, the line is
  // drawn.
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <Text allowFontScaling selectable accessibilityRole="header" style={styles.number}>
          {`${I18n.t("instant_order")} ${leftToRight(`#${orderNr}`)}`}
        </Text>
        <StatusLabel status={status} statusColor={statusColor} />
      </View>
      <View style={styles.line}>
        <Text style={styles.date}>{date.join(" • ")}</Text>
        {isAmount(orderTotal) ? (
          <Touchable accessibilityLabel={undefined} onPress={showSummary}>
            <Price allowFontScaling price={orderTotal} style={styles.total} />
          </Touchable>
        ) : null}
      </View>
      {isTrackable ? (
        <TrackButton estimatedDeliveryText={order.estimatedDeliveryText} onPress={track} />
      ) : null}
      {isTrackable && !hasCode ? null : <View style={styles.separator} />}
      <InstantDeliveryCode navigator={navigator} deliveryCodeComponent={deliveryCodeComponent} />
      <View style={styles.ends}>
        <HelpEntry
          {...{ orderNr, navigator }}
          helpMode={order.helpMode}
          openTracking={track}
          onRefundFiled={onChange}
        />
        {isRatingShown(orderRating) ? (
          <InstantOrderRating
            orderRating={orderRating ?? {}}
            unratedWrapperStyle={[styles.rating, { borderColor: orderRating?.rateOrderTextColor }]}
            onPressRateOrder={rate}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * flexShrink is 0 by default in React Native, so number and date set it to 1 to let a long text
 * narrow within its row. rating names no border colour because that comes with the order.
 */
const styles = StyleSheet.create({
  header: { gap: 12, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  /** Large letters put what stands at its end on a line of its own. */
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 10,
    rowGap: 4,
  },
  number: { flexShrink: 1, fontSize: 17, fontWeight: "bold", color: "$instantCTAColor" },
  date: { flexShrink: 1, fontSize: 14, color: "$instantGrayColor" },
  total: { fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  separator: { height: 1, backgroundColor: "$borderColor" },
  ends: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 12,
    rowGap: 6,
  },
  rating: { minHeight: 38, paddingHorizontal: 12, borderWidth: 1, borderRadius: 8 },
});
