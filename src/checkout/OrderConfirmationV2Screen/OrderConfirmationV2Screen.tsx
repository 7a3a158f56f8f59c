/*
 * Confirms an order from the second checkout: a list with a confirmation card, the address,
 * pick-up instructions where they apply and the shipments, with CMS modules at four positions
 * between them. The data arrives in the props, and the screen fetches nothing itself. Two buttons
 * below the list leave the checkout through one function from useWayHome, either to the orders or
 * back to the shop.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import type { AddressData } from "../../address/AddressData";
import { OrderAddress } from "../../address/OrderAddress";
import type { StaticPageData } from "../../catalog/CatalogPageData";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { useModulesAt } from "../../cms/useModulesAt";
import { useVisibility } from "../../cms/useVisibility";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useWayHome } from "../../ordering/useWayHome";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { hasMembers } from "../../utils/hasMembers";
import { present } from "../../utils/present";
import type { CheckoutV2OrderStatusData, SessionShipment } from "../CheckoutSessionData";
import { CheckoutV2Shipment } from "../CheckoutV2Shipment";
import { ordersLink } from "../orderList";
import { styles as shared } from "../styles";
import { PickUpInstructions } from "./PickUpInstructions";
import type { PostOrderInfoData } from "./PostOrderInfoData";

export interface OrderConfirmationV2ScreenProps extends ScreenProps {
  placeOrderResponse?: CheckoutV2OrderStatusData;
  selectedAddress?: AddressData;
  orderNumber?: string;
  cms?: StaticPageData;
  postOrderInfo?: PostOrderInfoData | null;
}

const { TOP, MID_HIGH, MID_LOW, BOTTOM } = StaticPageUtil.cmsPosition;
/**
 * Kept outside the component so that every render passes the same object to useModulesAt.
 */
const parentContext = { pageName: "page_post_order" };

/** The order is placed: where it goes, and when. */
export const OrderConfirmationV2Screen: ScreenComponent = (props: OrderConfirmationV2ScreenProps) => {
  // The default covers a missing address only; null would still fail in the destructuring below.
  const { navigator, placeOrderResponse, selectedAddress = {}, cms, postOrderInfo } = props;
  const { firstName, lastName, streetAddress, area, type } = selectedAddress;
  // Instructions for any other address type are ignored even if the shop sent them. An order to a
  // "latlng" address therefore gets undefined here, and its instructions row stays empty.
  const instructions = type === "collection" ? postOrderInfo?.deliveryInstructions : undefined;
  const shipments = present(placeOrderResponse?.shipments);
  const { handler, referenceOf } = useVisibility();
  // The modules get referenceOf from the same useVisibility call whose callback pairs the list
  // receives. The canonical URL is that of the CMS page, so it is undefined when no page was
  // passed.
  const modulesAt = useModulesAt(cms, {
    referenceOf,
    isActiveScreen: true,
    navigator,
    canonicalUrl: cms?.canonical_url,
    parentContext,
  });

  // Takes an optional destination. The screen is popped to the root first and the link followed
  // after that: the orders link for the first button, "/" when called with nothing.
  const leaveFor = useWayHome(navigator);

  // The sections appear in the order in which they are listed. The buttons are a sibling of the
  // list, so they don't scroll with it.
  return (
    <View style={shared.screen}>
      <CompoundFlatList
        offsetHeader="statusbar"
        viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
        contentContainerStyle={shared.content}
        compoundData={[
          modulesAt(TOP),
          section({
            keyExtractor: () => "confirmation",
            // The platform's views are looked up while rendering, since the platform may be
            // provided after this module has loaded.
            renderItem: () => (
              <View style={[shared.card, styles.confirmation]}>
                <platform.views.VectorAnimation
                  source={ThemeManager.icons.orderConfirmedCheckmarkAnimation()}
                  autoPlay
                  loop={false}
                  style={styles.tick}
                />
                <Text accessibilityRole="header" style={styles.title}>
                  {I18n.t("order_confirmation_title")}
                </Text>
                <Text style={styles.text}>{I18n.t("order_confirmation_message")}</Text>
              </View>
            ),
          }),
          modulesAt(MID_HIGH),
          section({
            keyExtractor: () => "address",
            // The joined name and address come after the spread and so replace fields of the same
            // name. Missing parts are filtered out before joining: "Layla" without a last name
            // stays "Layla" with no trailing space, and a street without an area gets no dash.
            renderItem: () => (
              <View style={shared.card}>
                <OrderAddress
                  navigator={navigator}
                  shippingAddress={{
                    ...selectedAddress,
                    name: [firstName, lastName].filter(Boolean).join(" "),
                    address: [streetAddress, area].filter(Boolean).join(" - "),
                  }}
                />
              </View>
            ),
          }),
          section({
            keyExtractor: () => "instructions",
            // Tests for members and not just for a value, because an empty object from the shop
            // would otherwise give a card with an empty heading.
            renderItem: () => (hasMembers(instructions) ? <PickUpInstructions {...instructions} /> : null),
          }),
          modulesAt(MID_LOW),
          section<SessionShipment>({
            headerKeyExtractor: () => "shipments",
            renderHeader: () => (
              <Text accessibilityRole="header" style={styles.heading}>
                {I18n.t("order_confirmation_shipments_header")}
              </Text>
            ),
            data: shipments,
            // The id must be unique among the shipments of the order, as it is the row's key.
            keyExtractor: ({ id }) => id,
            // The second argument is skipped; the third is passed on as the shipment's index, next
            // to the total, so the two have to count the same shipments.
            renderItem: (shipment, _index, shipmentIndex) => (
              <CheckoutV2Shipment
                shipment={shipment}
                shipmentIndex={shipmentIndex}
                length={shipments.length}
                navigator={navigator}
              />
            ),
          }),
          modulesAt(BOTTOM),
        ]}
      />
      <View style={[shared.actions, styles.actions]}>
        <PrimaryButton
          isOutlined
          title={I18n.t("order_confirmation_view_order")}
          onPress={() => leaveFor(ordersLink)}
        />
        <PrimaryButton title={I18n.t("CONTINUE_SHOPPING")} onPress={() => leaveFor()} />
      </View>
      <SnackBarAnimated />
    </View>
  );
};
// The swipe back would bypass useWayHome, which also answers the hardware back button by leaving
// for the shop.
OrderConfirmationV2Screen.options = () => ({ popGesture: false });

/**
 * The actions style is applied after the shared one and overrides its background. The heading
 * stands outside the cards, so it brings its own margins.
 */
const styles = StyleSheet.create({
  confirmation: { alignItems: "center", paddingVertical: 24 },
  tick: { width: 72, height: 72 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: "bold", textAlign: "center" },
  text: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
  heading: { marginTop: 20, marginHorizontal: "$edgeSpacing", fontSize: 16, fontWeight: "bold" },
  actions: { backgroundColor: "$whiteColor" },
});
