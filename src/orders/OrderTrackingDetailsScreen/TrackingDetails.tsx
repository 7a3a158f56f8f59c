/*
 * Lays out the sections of a loaded order in one scroll view and connects their buttons to the
 * order actions. A shared context carries the order's numbers, its address and the update callback
 * to both the pressed buttons and the offered actions, so their results take the same way back to
 * the screen. While the page scrolls, the measured lower edge of the status section is compared
 * with the header, and the outcome is reported upwards so that the header can take over the
 * status.
 */
import { useRef } from "react";
import { type LayoutChangeEvent, type NativeScrollEvent, ScrollView, View } from "react-native";
import { ShippingPreferencesUtil } from "../../checkout/ShippingPreferencesUtil";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Loader } from "../../kit/Loader";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { LinkRow } from "../LinkRow";
import type { OrderTrackingData } from "../OrderData";
import { type OrderContext, openTradeInOrder, pressOrderAction } from "../orderActions";
import { AddressSection } from "./AddressSection";
import { ExpressProgress } from "./ExpressProgress";
import { ItemsSection } from "./ItemsSection";
import { OrderId } from "./OrderId";
import type { OrderTrackingDetailsScreenProps } from "./OrderTrackingDetailsScreen";
import { Preference } from "./Preference";
import { Reviews } from "./Reviews";
import { styles } from "./styles";
import { ItemStatus, Timeline } from "./Timeline";
import { useTrackingActions } from "./useTrackingActions";

interface Props extends OrderTrackingDetailsScreenProps {
  order: OrderTrackingData;
  isExpress: boolean;
  /** Says what came of something, and loads again unless nothing has changed. */
  update: (text: string, isError?: boolean) => void;
  onCopy: () => void;
  /** The part that says how the order stands has left the screen, or is back. */
  onStatusLeave: (hasLeft: boolean) => void;
}

/** All that is known about an order on its way, and all that can still be changed. */
export function TrackingDetails({ order, isExpress, update, onCopy, onStatusLeave, ...props }: Props) {
  const { navigator, onUpdateOrder, rootComponentId } = props;
  const { orderNr = "", shipmentNr, itemNr, shippingAddress, tradeInRef } = order;
  const timeline = present(order.timeline);
  const context: OrderContext = {
    navigator,
    source: "tracking",
    orderNumber: orderNr,
    shipmentNumber: shipmentNr,
    shippingAddress,
    onUpdate: update,
  };
  const { offer, isBusy } = useTrackingActions({ navigator, order, context, onUpdateOrder, rootComponentId });
  const press = (button: Parameters<typeof pressOrderAction>[1]) => pressOrderAction(context, button);

  const { contentTopOffset, statusBarHeight } = ThemeManager.metrics;
  // A ref and not state, since a new measurement needn't draw the page again; onScroll reads the
  // latest value.
  const statusEnd = useRef(0);
  // The layout is relative to the scroll content, whose direct child the measured view is, so it
  // can be set against contentOffset.y.
  const measureStatus = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    statusEnd.current = layout.y + layout.height;
  };
  // With a contentTopOffset of 90, a status bar of 30 and a section that ends at 200, 90 + 200 - y
  // <= 60 + 30 holds from y = 200 on. The answer is reported on each scroll event and not just
  // when it changes; a repeated value leaves the parent's state as it was.
  const onScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
    onStatusLeave(
      contentTopOffset() + statusEnd.current - nativeEvent.contentOffset.y <= 60 + statusBarHeight(),
    );

  const summary = offer("view_order_summary");
  // Built once and placed in one of two spots: after the preferences for an item, after the
  // summary otherwise.
  const tradeIn = tradeInRef ? (
    <Button
      title={I18n.t("view_trade_in_request").toUpperCase()}
      onPress={() => openTradeInOrder(navigator, tradeInRef)}
      style={styles.tradeIn}
      textStyle={styles.link}
    />
  ) : null;
  // For an item or an express order the status comes first; otherwise the timeline follows the
  // preferences. The two conditions exclude each other, so a single view feeds measureStatus.
  return (
    <View style={styles.screen}>
      <ScrollView onScroll={onScroll} scrollEventThrottle={50} contentContainerStyle={styles.content}>
        {itemNr || isExpress ? (
          <View onLayout={measureStatus}>
            {itemNr ? <ItemStatus timeline={timeline} /> : <ExpressProgress order={order} onPress={press} />}
          </View>
        ) : null}
        <AddressSection
          navigator={navigator}
          address={shippingAddress}
          location={offer("view_location")}
          change={offer("update_address")}
          onVerify={update}
        />
        {ShippingPreferencesUtil.flattenPreferences(order.shippingPreferences).map((preference) => (
          <Preference
            key={preference.code}
            preference={preference}
            orderNumber={orderNr}
            onChange={() => update("")}
          />
        ))}
        {itemNr ? tradeIn : null}
        {itemNr || isExpress ? null : (
          <View onLayout={measureStatus}>
            <Timeline timeline={timeline} onPress={press} />
          </View>
        )}
        {summary ? (
          <View style={[styles.block, styles.summary]}>
            <LinkRow title={summary.text} description={summary.description} onPress={summary.press} />
          </View>
        ) : null}
        {itemNr ? null : tradeIn}
        <ItemsSection navigator={navigator} order={order} offer={offer} />
        <Reviews navigator={navigator} order={order} />
        <OrderId order={order} onCopy={onCopy} />
      </ScrollView>
      {isBusy ? <Loader style={styles.busy} /> : null}
    </View>
  );
}
