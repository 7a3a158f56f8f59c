import { type ReactNode, useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { AddressSummary } from "../../address/AddressCard/AddressSummary";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useHelpButton } from "../../help/useHelpButton";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ReviewsType } from "../../reviews/CustomerReviewsConstants";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { loadTracking, type Tracked } from "../loadTracking";
import type { OrderPreference, OrderTrackingData, TrackingAction } from "../OrderData";
import { OrderItem } from "../OrderItem";
import type { OrderItemData } from "../OrderItemData";
import { OrderService } from "../OrderService";
import { changeAddress, type OrderContext, openOutside, pressOrderAction } from "../orderActions";
import { useNotice } from "../useNotice";
import { useRefreshed } from "../useRefreshed";
import { styles } from "./styles";
import { ItemStatus, Timeline } from "./Timeline";
import { trackingEvent } from "./trackingEvent";

export interface OrderTrackingDetailsScreenProps extends ScreenProps, Tracked {
  /** Of the list that opened it: loads again and shows the message. */
  onUpdateOrder?: (message: string, isError?: boolean) => void;
  scrollToCompleted?: () => void;
  /** The screen that opened it. */
  rootComponentId?: string;
}

/** Where an order, a shipment or an item stands, and every change that is still possible. */
export const OrderTrackingDetailsScreen: ScreenComponent = (props: OrderTrackingDetailsScreenProps) => {
  const { navigator, orderNumber, shipmentNumber, itemNumber } = props;
  const { notice, notify } = useNotice();
  const { data, screenState, message, reload } = useRefreshed<OrderTrackingData>(async () => {
    const tracking = await loadTracking({ orderNumber, shipmentNumber, itemNumber });
    if ("order" in tracking) return tracking.order;
    if (tracking.leaveFor === "order_list_completed") props.scrollToCompleted?.();
    void navigator.pop();
    return undefined;
  });
  useHelpButton(navigator, "tracking_details_page");
  const hasTracked = useRef(false);
  useEffect(() => {
    if (!data || hasTracked.current) return;
    hasTracked.current = true;
    AnalyticsZAT.trackPage("tracking_details", trackingEvent(data));
  }, [data]);

  const update = (text: string, isError = false) => {
    notify(text, isError);
    if (!isError) void reload();
  };
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: reload }}
      >
        {() => (data ? <Details {...props} order={data} update={update} /> : null)}
      </FeedbackView>
      {notice}
    </ScreenView>
  );
};
OrderTrackingDetailsScreen.options = () => ({
  topBar: { title: { text: toSentenceCase(I18n.t("tracking_details")) } },
});

interface DetailsProps extends OrderTrackingDetailsScreenProps {
  order: OrderTrackingData;
  update: (text: string, isError?: boolean) => void;
}

function Details({ navigator, order, update, onUpdateOrder }: DetailsProps) {
  const { orderNr = "", shipmentNr, itemNr, item, shippingAddress, actions = {} } = order;
  const context: OrderContext = {
    navigator,
    source: "tracking",
    orderNumber: orderNr,
    shipmentNumber: shipmentNr,
    shippingAddress,
    onUpdate: update,
  };
  const timeline = present(order.timeline);
  const press = (button: Parameters<typeof pressOrderAction>[1]) => pressOrderAction(context, button);
  /** What the server refuses is explained, and opens nothing. */
  const unlessRefused = (action: TrackingAction | undefined, run: () => void) => () =>
    action?.errorMessage ? update(action.errorMessage, true) : run();

  const cancelItems = () => {
    AnalyticsZAT.track("cancel_items", { bl: "tracking" });
    void navigator.showModal({
      screen: "zarn.OrderCancelItemsV2Screen",
      passProps: {
        orderNumber: orderNr,
        onCancelItems: () => {
          update(I18n.t("cancellation_success_text"));
          onUpdateOrder?.("");
        },
      },
    });
  };
  const drawItem = (one: OrderItemData, index: number) => (
    <OrderItem
      key={`${one.offerCode} ${index}`}
      item={one}
      navigator={navigator}
      showQuantity={(one.quantity ?? 0) > 1}
      showReturnability
      style={styles.item}
    />
  );
  const groups = present(order.itemGroups);
  const count = item ? 1 : groups.reduce((sum, { items }) => sum + present(items).length, 0);
  const { update_address, view_location, cancel_items } = actions;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {itemNr ? (
        <ItemStatus timeline={timeline} onPress={press} />
      ) : (
        <Timeline timeline={timeline} onPress={press} />
      )}
      {shippingAddress ? (
        <Section
          title={I18n.t("delivery_address")}
          link={update_address?.text}
          onPress={unlessRefused(update_address, () => changeAddress(context, shippingAddress.id))}
        >
          <AddressSummary address={shippingAddress} />
          {view_location?.text && view_location.data ? (
            <Button
              title={view_location.text}
              onPress={() => openOutside(view_location.data)}
              textStyle={styles.link}
            />
          ) : null}
        </Section>
      ) : null}
      {present(order.shippingPreferences).map((preference) => (
        <Preference key={preference.code} preference={preference} orderNumber={orderNr} update={update} />
      ))}
      <Section
        title={I18n.t("items_summary", { count })}
        link={cancel_items?.text}
        onPress={unlessRefused(cancel_items, cancelItems)}
      >
        {cancel_items ? <Text style={styles.note}>{I18n.t("items_summary_message")}</Text> : null}
        {item ? drawItem(item, 0) : null}
        {groups.map((group, index) => (
          <View key={group.text ?? index}>
            {group.isTextVisible ? <Text style={styles.group}>{group.text}</Text> : null}
            {present(group.items).map(drawItem)}
          </View>
        ))}
      </Section>
      <Reviews navigator={navigator} order={order} />
      <OrderId order={order} update={(text) => update(text)} />
    </ScrollView>
  );
}

interface SectionProps {
  title: string;
  link?: string;
  onPress: () => void;
  children: ReactNode;
}

const Section = ({ title, link, onPress, children }: SectionProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Button title={link} onPress={onPress} textStyle={styles.link} />
    </View>
    {children}
  </View>
);

interface PreferenceProps extends Pick<DetailsProps, "update"> {
  preference: OrderPreference;
  orderNumber: string;
}

/** A wish for the delivery, which can be changed while the parcel is here. */
function Preference({ preference, orderNumber, update }: PreferenceProps) {
  const { code, name, description, status, isChangeable } = preference;
  const [isBusy, setBusy] = useState(false);
  const isActive = status === "active";
  const toggle = async () => {
    AnalyticsZAT.track("leave_at_door_toggle", { bl: "tracking" });
    setBusy(true);
    try {
      await OrderService.updateShippingPreference(orderNumber, code, !isActive);
      update("");
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    setBusy(false);
  };
  const { checkbox2Checked, checkbox2Unchecked } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="checkbox"
      aria-checked={isActive}
      disabled={!isChangeable}
      isBusy={isBusy}
      onPress={toggle}
      style={[styles.block, styles.preference]}
    >
      <Image source={isActive ? checkbox2Checked() : checkbox2Unchecked()} style={styles.checkbox} />
      <View style={styles.stepTexts}>
        <Text>{name}</Text>
        <Text style={styles.note}>{description}</Text>
      </View>
    </Touchable>
  );
}

function Reviews({ navigator, order }: Pick<DetailsProps, "navigator" | "order">) {
  const entries = present(order.reviews?.entries);
  if (entries.length === 0) return null;
  const { reviewSellerYellow, reviewProductYellow, reviewDeliveryYellow, arrowRight } = ThemeManager.icons;
  const icons = new Map([
    ["seller", reviewSellerYellow],
    ["product", reviewProductYellow],
    ["delivery", reviewDeliveryYellow],
  ]);
  const open = (kind?: string) => {
    const shared = { orderNumber: order.orderNr, reviewEntryPoint: "orderdetail" };
    const { sku, shipmentNr, idPartner } = order.item ?? {};
    if (kind === ReviewsType.Product) {
      void navigator.push({ screen: "zarn.ReviewProductScreen", passProps: { ...shared, sku } });
    } else if (kind === ReviewsType.Delivery) {
      void navigator.push({ screen: "zarn.DeliveryReviewScreen", passProps: { ...shared, shipmentNr } });
    } else void navigator.push({ screen: "zarn.ReviewSellersScreen", passProps: { ...shared, idPartner } });
  };
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("share_your_shopping_experience")}
      </Text>
      {entries.map(({ key = "", title, desc }, index) => (
        <Touchable
          key={`${key} ${index}`}
          accessibilityLabel={undefined}
          onPress={() => open(key)}
          style={styles.review}
        >
          <Image source={icons.get(key)?.()} style={styles.stepIcon} />
          <View style={styles.stepTexts}>
            <Text>{title}</Text>
            <Text style={styles.note}>{desc}</Text>
          </View>
          <Image source={arrowRight()} style={styles.toggleIcon} />
        </Touchable>
      ))}
    </View>
  );
}

function OrderId({ order, update }: Pick<DetailsProps, "order" | "update">) {
  const { orderNr, shipmentNr, itemNr } = order;
  const number = itemNr || shipmentNr || orderNr;
  const kind = itemNr ? "tracking_item_id" : shipmentNr ? "tracking_shipment_id" : "tracking_order_id";
  const label = I18n.t(kind);
  const { orderCopyBlueBtn: CopyIcon } = ThemeManager.icons;
  const copy = () => {
    platform.clipboard.setString(`${label} ${number}`);
    update(I18n.t("tracking_order_copy_msg"));
  };
  return (
    <View style={styles.id}>
      <Text style={styles.note}>
        {label} <Text style={styles.number}>{number}</Text>
      </Text>
      <Touchable accessibilityLabel={I18n.t("copy_number")} onPress={copy}>
        <CopyIcon />
      </Touchable>
    </View>
  );
}
