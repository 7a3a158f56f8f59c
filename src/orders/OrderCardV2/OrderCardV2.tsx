/*
 * Draws one entry of the order list in one of three layouts: a completed entry shows its first
 * item and review buttons, an express one shows the delivery promise and up to two pictures, and
 * the others show a strip of pictures with messages and status. Pressing the body opens the
 * tracking details. Button presses go through press, which deals with tracking and reviews here
 * and leaves other codes to pressOrderAction along with a context. The tracking screen and that
 * context both receive onUpdateOrder, so either can report back to the list.
 */
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { About, Touchable } from "../../kit/Touchable";
import { Warning } from "../../kit/Warning";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ReviewPrompts } from "../../reviews/ReviewRecords";
import { ThemeManager } from "../../theme/ThemeManager";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import type { OrderActionButton } from "../OrderActionButton";
import { OrderButtons } from "../OrderButtons";
import type { OrderCardData } from "../OrderData";
import type { OrderItemData } from "../OrderItemData";
import { OrderPicture } from "../OrderPicture";
import { openReview } from "../openReview";
import { codeOf, type OrderContext, pressOrderAction } from "../orderActions";
import { useSingleReviewButton } from "../useSingleReviewButton";
import { styles } from "./styles";

export interface OrderCardV2Props {
  navigator: ScreenNavigator;
  order: OrderCardData;
  /** The group that it stands in; "completed" has a look of its own. */
  groupType?: string;
  onUpdateOrder: (message: string, isError?: boolean) => void;
  scrollToCompleted: () => void;
  /** The words of the choice between reviews. */
  reviewPrompts?: ReviewPrompts;
}

/** An order, a shipment or an item in the list of orders, with what can be done about it now. */
export function OrderCardV2(props: OrderCardV2Props) {
  const { navigator, order, groupType, onUpdateOrder, scrollToCompleted, reviewPrompts } = props;
  const { orderNr = "", shipmentNr, itemNr, status, type } = order;
  const singleReviewButton = useSingleReviewButton();
  // Just the first item, which the completed layout and its reviews are about. It is undefined
  // when the order has no items, hence the optional access further down.
  const [item] = present(order.items);
  const isCompleted = groupType === "completed";

  // Shared by the card's body and the view_tracking button, so both open the screen with the same
  // props. shipmentNumber and itemNumber may be undefined, depending on what the entry stands for.
  const trackingDetails = () =>
    void navigator.push({
      screen: "zarn.OrderTrackingDetailsScreen",
      passProps: {
        orderNumber: orderNr,
        shipmentNumber: shipmentNr,
        itemNumber: itemNr,
        onUpdateOrder,
        scrollToCompleted,
        rootComponentId: navigator.componentId,
      },
    });

  // target is the item under review. A button on a completed card passes it, while the overlay has
  // none to pass.
  const reviewOrder = (kind: string, target?: OrderItemData) =>
    openReview(
      navigator,
      kind,
      { orderNumber: orderNr, reviewEntryPoint: "orderlist", singleReviewButton },
      target,
    );
  // The wrapper passes on the kind alone, so a further argument from the overlay could not end up
  // as the target.
  const openReviewButtonsOverlay = () =>
    void navigator.showOverlay({
      screen: "zarn.OrderReviewButtonsListScreen",
      passProps: { reviewPrompts, onReviewButtonClicked: (kind) => reviewOrder(kind) },
    });

  // Rebuilt on each render, so an action works with the order as it is now shown. In events, rn
  // takes the most specific number there is: the item's, else the shipment's, else the order's.
  // With shipment S1 of order N1 and no itemNr, it is S1.
  const context: OrderContext = {
    navigator,
    source: "listing",
    orderNumber: orderNr,
    shipmentNumber: shipmentNr,
    status,
    events: { rn: itemNr || shipmentNr || orderNr, hs: status?.highStatusCode, ss: status?.subStatusCode },
    onUpdate: onUpdateOrder,
  };
  // Codes handled here need something only the card has: the props of the tracking screen, or the
  // item to review. Anything else is passed on with the whole button, since an action may need its
  // data too.
  const press = (button: OrderActionButton) => {
    const code = codeOf(button);
    if (code === "view_tracking") trackingDetails();
    else if (code === "product" || code === "seller" || code === "delivery") {
      // Outside the completed group no item is singled out, because the entry may stand for
      // several.
      reviewOrder(code, isCompleted ? item : undefined);
    } else pressOrderAction(context, button);
  };

  // The two sources are never mixed: a completed card ignores the order's actions, and other cards
  // ignore review entries. A completed card without entries gets an empty list and so no heading
  // above the buttons.
  const buttons = present(isCompleted ? item?.reviews?.entries : order.actions);
  // Completed is tested before express in the layout below, so a completed express order gets the
  // completed look and keeps only the logo, standing still.
  const isExpress = type === "dartex";
  // The buttons lie outside the Touchable, so pressing one does not open the tracking details as
  // well. About is given the item's title on a completed card that has one, and the order number
  // otherwise.
  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel={undefined} activeOpacity={0.5} onPress={trackingDetails}>
        <View style={styles.header}>
          <Text style={styles.number}>
            {I18n.t("order_id")} <Text style={styles.semibold}>{orderNr}</Text>
          </Text>
          {isExpress ? <ExpressLogo isMoving={!isCompleted && hasLiveTracking(order)} /> : null}
        </View>
        {isCompleted ? (
          <View style={styles.row}>
            {item ? <OrderPicture item={item} /> : null}
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.brand}>
                {item?.brand}
              </Text>
              <Text numberOfLines={2}>{item?.title}</Text>
              <StatusLine order={order} isShort />
              <Message order={order} />
            </View>
          </View>
        ) : isExpress ? (
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text style={styles.promise}>{order.description?.deliveryMessage}</Text>
              <StatusLine order={order} />
            </View>
            <FirstPictures order={order} />
          </View>
        ) : (
          <>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.strip}
            >
              {present(order.items).map((one, index) => (
                <OrderPicture key={`${one.offerCode} ${index}`} item={one} isAlone />
              ))}
            </ScrollView>
            <Warning message={order.delayedOrderMessage} />
            <Message order={order} />
            <StatusLine order={order} />
          </>
        )}
      </Touchable>
      <About value={isCompleted && item?.title ? item.title : `${I18n.t("order_id")} ${orderNr}`}>
        {isCompleted && buttons.length > 0 && singleReviewButton ? (
          <PrimaryButton
            isOutlined
            title={I18n.t("share_your_shopping_experience")}
            onPress={openReviewButtonsOverlay}
            style={styles.share}
          />
        ) : (
          <>
            {isCompleted && buttons.length > 0 ? (
              <Text style={styles.shareText}>{I18n.t("share_your_shopping_experience")}</Text>
            ) : null}
            <OrderButtons buttons={buttons} isReview={isCompleted} onPress={press} />
          </>
        )}
      </About>
    </View>
  );
}

const hasLiveTracking = ({ trackActions }: OrderCardData) => {
  // An empty object is truthy in JavaScript, so a record counts only if it has at least one key:
  // {} gives false, a record with one field gives true. Any other value counts by its truthiness,
  // and a missing one gives false.
  const live = trackActions?.view_live_tracking;
  return isRecord(live) ? Object.keys(live).length > 0 : Boolean(live);
};

/** Moves while the driver can be followed on a map. */
const ExpressLogo = ({ isMoving }: { isMoving: boolean }) =>
  isMoving ? (
    <platform.views.VectorAnimation
      source={ThemeManager.images.dartexAnimation()}
      autoPlay
      loop
      style={styles.express}
    />
  ) : (
    <Image source={ThemeManager.images.dartex()} style={styles.express} />
  );

/** When it comes. */
const Message = ({ order }: { order: OrderCardData }) =>
  order.description?.deliveryMessage ? (
    <View style={styles.message}>
      <Text style={styles.promise}>{order.description.deliveryMessage}</Text>
      <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
    </View>
  ) : null;

/**
 * An order without a status gives an empty line instead of an error. With "Packed" and "Late" the
 * line reads "Packed • Late", and with isShort only "Packed".
 */
function StatusLine({ order, isShort }: { order: OrderCardData; isShort?: boolean }) {
  const { highStatus, highStatusColor, subStatus } = order.status ?? {};
  return (
    <Text style={styles.status}>
      <Text style={[styles.semibold, { color: highStatusColor }]}>{highStatus}</Text>
      {subStatus && !isShort ? ` • ${subStatus}` : null}
    </Text>
  );
}

/** Two of an express order's items, and how many more there are. */
function FirstPictures({ order }: { order: OrderCardData }) {
  // Five items give two pictures and "+ 3". With one or two items slice takes what is there and
  // the count is left out. From the second picture on, the wrapper gets a style of its own.
  const items = present(order.items);
  return (
    <View style={styles.group}>
      {items.slice(0, 2).map((item, index) => (
        <View key={item.offerCode ?? index} style={index > 0 && styles.second}>
          <OrderPicture item={item} isAlone />
        </View>
      ))}
      {items.length > 2 ? (
        <Text style={styles.more}>
          + <Text style={styles.semibold}>{items.length - 2}</Text>
        </Text>
      ) : null}
    </View>
  );
}
