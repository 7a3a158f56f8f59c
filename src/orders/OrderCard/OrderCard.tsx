/*
 * Draws one order as a card: its number, date and notices on top, a strip of its items that
 * scrolls sideways, and review buttons below. itemsOf flattens the four places where an order
 * keeps items into the single list that the strip shows. Review buttons need two things at once, a
 * reviewable order and a prompt text for the kind of review. The card holds no order data of its
 * own; presses leave through the navigator it is given.
 */
import { ScrollView, useWindowDimensions, View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ReviewsType } from "../../reviews/CustomerReviewsConstants";
import type { ReviewPrompts } from "../../reviews/ReviewRecords";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { getOrderItemStatusColor } from "../getOrderItemStatusColor";
import type { ListedOrder } from "../OrderData";
import { openReview } from "../openReview";
import { useSingleReviewButton } from "../useSingleReviewButton";

export interface OrderCardProps {
  /**
   * Its items appear in a fixed sequence: pending, shipped, cancelled, payment failed. A shipped
   * item takes status and statusDisplay from its shipment unless it has its own, because the item
   * is spread last. In a shipment marked "Shipped", an item marked "Returned" stays "Returned". A
   * key that is present but undefined wins as well.
   */
  order: ListedOrder;
  /**
   * Button texts, looked up by kind of review. Without them the card has no review buttons, even
   * for a reviewable order.
   */
  reviewPrompts?: ReviewPrompts;
  navigator: ScreenNavigator;
  /** Something about the order may have changed. */
  onUpdateOrder: () => void;
}

/** All of an order, whatever became of it. */
const itemsOf = ({ itemsPending, shipments, itemsCancelled, itemsPaymentFailed }: ListedOrder) => [
  ...present(itemsPending),
  ...present(shipments).flatMap(({ items, status, statusDisplay }) =>
    present(items).map((item) => ({ status, statusDisplay, ...item })),
  ),
  ...present(itemsCancelled),
  ...present(itemsPaymentFailed),
];

/** An order with its items in a row. */
export function OrderCard({ order, reviewPrompts, navigator, onUpdateOrder }: OrderCardProps) {
  // Read through the hook so that the strip follows a rotated or resized window. At a width of 340
  // each item is 340 / 1.7 = 200 wide, which leaves room for part of the next one and hints that
  // the strip scrolls.
  const { width } = useWindowDimensions();
  // Only handed on to openReview. This card draws one button for each invited kind, whatever the
  // value.
  const singleReviewButton = useSingleReviewButton();
  const { orderNr } = order;
  // onUpdateOrder travels along in the props, so the details screen can report a change back to
  // whoever shows this card.
  const showDetails = () =>
    void navigator.push({
      screen: "zarn.OrderDetailsScreen",
      passProps: { orderNumber: orderNr, source: "orders", onUpdateOrder },
    });
  // Returns the text itself, which serves both as the test in the filter and as the title of the
  // button. For the kind "seller" it reads orderdetails_cta_seller; a missing or empty text means
  // no button.
  const invitationTo = (kind: string) => reviewPrompts?.[`orderdetails_cta_${kind}`];
  // The buttons keep the sequence of the values in ReviewsType. An order that is not reviewable
  // gives an empty list, and then the row is left out along with its margin.
  const reviews = order.isReviewable ? Object.values(ReviewsType).filter(invitationTo) : [];
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text style={styles.number}>{leftToRight(orderNr)}</Text>
            {order.giftMessage ? (
              <Image
                source={ThemeManager.icons.giftYellow()}
                accessibilityLabel={I18n.t("gift_order")}
                style={styles.gift}
              />
            ) : null}
          </View>
          <Text style={styles.note}>
            {I18n.t("placed_on")} {formatDate(order.createdAt)}
          </Text>
          {order.shippingAddress?.isPhoneVerified === false ? (
            <Text style={styles.warning}>{I18n.t("order_phone_not_verified")}</Text>
          ) : null}
        </View>
        <Button title={I18n.t("order_card_details")} onPress={showDetails} textStyle={styles.link} />
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.items}>
        {itemsOf(order).map((item, index) => (
          <View key={`${item.skuConfig} ${index}`} style={[styles.item, { width: width / 1.7 }]}>
            <ImageCDN imageKey={item.imageKey} resizeMode="contain" style={styles.picture} />
            <View style={styles.texts}>
              <Text numberOfLines={2} style={styles.title}>
                {item.title}
              </Text>
              <Text style={[styles.status, { color: getOrderItemStatusColor(item.status) }]}>
                {item.statusDisplay}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
      {reviews.length > 0 ? (
        <View style={styles.reviews}>
          {reviews.map((kind) => (
            <Button
              key={kind}
              title={invitationTo(kind)}
              onPress={() =>
                openReview(navigator, kind, {
                  orderNumber: orderNr,
                  reviewEntryPoint: "orderlist",
                  singleReviewButton,
                })
              }
              style={styles.review}
              textStyle={styles.link}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * Some entries are shared, so a change shows in two places: texts lays out both the header and
 * each item of the strip, and link styles both the details button and the review buttons. The flex
 * in texts makes it fill the width left beside the button or the picture.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 8,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  header: { flexDirection: "row", alignItems: "flex-start", gap: 12, paddingHorizontal: "$edgeSpacing" },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  number: { fontWeight: "bold" },
  gift: { width: 16, height: 16 },
  note: { fontSize: 12, color: "$grayColor" },
  warning: { fontSize: 12, color: "$redColor" },
  link: { fontSize: 13, color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
  items: { gap: 8, paddingTop: 12, paddingHorizontal: "$edgeSpacing" },
  item: {
    flexDirection: "row",
    gap: 10,
    padding: 8,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  picture: { width: 52, height: 62 },
  title: { fontSize: 13 },
  status: { fontSize: 12, fontWeight: "bold" },
  reviews: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 8,
    marginTop: 12,
    paddingHorizontal: "$edgeSpacing",
  },
  review: {
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 20,
  },
});
