/*
 * Draws one shipment: its items, a header with the main callout, and below it a part that folds
 * away with the other promise and the dates. Whether onEdit is given decides between a shipment
 * that can still be changed and a settled one, which has no folding part. The header's press only
 * folds and tracks, while choosing a date hands a request to onEdit. The only state kept here is
 * whether the block is folded, so a new date has to arrive through the shipment prop.
 */
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Collapsible } from "../../kit/Collapsible";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { DeliveryPromise, SessionShipment } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { styles } from "../styles";
import { ExpressBanner } from "./ExpressBanner";
import { OtherPromise } from "./OtherPromise";
import { PromiseRow } from "./PromiseRow";
import { ShipmentItem } from "./ShipmentItem";

interface Props {
  shipment: SessionShipment;
  /**
   * Counted from zero: with a length of 3, the last shipment has index 2, and only that one passes
   * on onExpandLastShipmentCallout.
   */
  shipmentIndex: number;
  /** How many shipments there are. */
  length: number;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  /** Without it the delivery is settled: there is nothing to choose. */
  onEdit?: EditSession;
  /** Whether the dates are shown when the block is drawn first. */
  isCalloutExpanded?: boolean;
  /**
   * Has the block start folded, unless isCalloutExpanded is set, which wins over it.
   */
  shouldCollapseShipmentSelections?: boolean;
  /** The dates of the last shipment stand open, perhaps below the screen's end. */
  onExpandLastShipmentCallout?: () => void;
}

/** A parcel: what is in it, and when it comes. */
export function CheckoutV2Shipment(props: Props) {
  const { shipment, shipmentIndex, length, navigator, style, onEdit } = props;
  const { isCalloutExpanded = false, shouldCollapseShipmentSelections = false } = props;
  const { id, items, promises, altPromiseCallout, dartexPromise } = shipment;
  // Starts folded only with shouldCollapseShipmentSelections true and isCalloutExpanded false.
  // Both props count for the first drawing alone: changing them later doesn't fold or open a block
  // that is already mounted.
  const [isCollapsed, setCollapsed] = useState(!isCalloutExpanded && shouldCollapseShipmentSelections);
  const { icons } = ThemeManager;
  const dates = onEdit ? present(promises) : [];
  // The other promise is enough on its own, so a shipment without dates can still be opened.
  // Without onEdit both halves are false, and the header is disabled and shows no arrow.
  const hasMore = dates.length > 0 || Boolean(onEdit && altPromiseCallout?.message);
  // Where nothing is to choose any more, the chosen date may be all that says when the parcel comes.
  const settled = onEdit ? undefined : present(promises).find(({ isSelected }) => isSelected);
  // An empty message counts as none. While dates can be chosen there is no fallback, so the header
  // may be missing altogether. The folding part is then kept open whatever isCollapsed says, as
  // there would be nothing to press to open it.
  const mainCallout = shipment.mainCallout?.message ? shipment.mainCallout : { message: settled?.message };

  const toggle = () => {
    // Reports the state that the press leads to: closing an open block sends true, opening it
    // again sends false.
    AnalyticsZAT.track("faster_shipping_click", { status: !isCollapsed });
    setCollapsed(!isCollapsed);
  };
  const choose = ({ deliveryDate }: DeliveryPromise) => {
    AnalyticsZAT.track("shipping_click", { shipmentId: id, date: deliveryDate });
    // The request is passed as a function, so it is up to onEdit when it is sent, or whether it
    // is. The edit of useCheckoutSession, for one, drops it while another request is under way,
    // though the click has been tracked by then.
    onEdit?.(() => CheckoutService.setShipmentOption({ shipmentId: id, selectedDate: deliveryDate }));
  };
  return (
    <View style={[styles.card, style]}>
      {dartexPromise?.message ? <ExpressBanner message={dartexPromise.message} /> : null}
      {present(items).map((item, index) => (
        <ShipmentItem key={index} item={item} />
      ))}
      {mainCallout?.message ? (
        <Touchable
          accessibilityLabel={undefined}
          aria-expanded={hasMore ? !isCollapsed : undefined}
          disabled={!hasMore}
          onPress={toggle}
          style={styles.choice}
        >
          <HtmlView value={mainCallout.message} stylesheet={{ p: styles.title }} style={styles.grow} />
          {mainCallout.icon ? (
            <Image source={{ uri: mainCallout.icon }} resizeMode="contain" style={styles.icon} />
          ) : null}
          {hasMore ? (
            <Image source={(isCollapsed ? icons.arrowDown : icons.arrowUp)()} style={styles.icon} />
          ) : null}
        </Touchable>
      ) : null}
      {hasMore ? (
        <Collapsible
          isCollapsed={isCollapsed && Boolean(mainCallout?.message)}
          openingTime={50}
          closingTime={300}
          onOpened={shipmentIndex === length - 1 ? props.onExpandLastShipmentCallout : undefined}
        >
          {altPromiseCallout?.message ? (
            <OtherPromise callout={altPromiseCallout} navigator={navigator} />
          ) : null}
          <View accessibilityRole="radiogroup">
            {dates.map((promise) => (
              <PromiseRow
                key={promise.deliveryDate}
                promise={promise}
                navigator={navigator}
                onChoose={() => choose(promise)}
              />
            ))}
          </View>
        </Collapsible>
      ) : null}
    </View>
  );
}
