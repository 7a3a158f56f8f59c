/*
 * Draws one return as a card: number, date and tracking link on top, then pickup address and
 * product, then the reason with its status. The card keeps no state and opens nothing itself; each
 * press calls a callback from the props with the return's number or the whole item. Parts without
 * data, such as the date or the product, are left out.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { OrderItem } from "../../orders/OrderItem";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { formatUtcDate } from "../formatUtcDate";
import { MailIcon } from "../MailIcon";
import type { ReturnItemData } from "../ReturnData";
import { ReturnPickupAddress } from "../ReturnPickupAddress";
import { StatusPill } from "../StatusPill";
import { TrackingLink } from "../TrackingLink";
import { styles } from "./styles";

interface Props {
  item: ReturnItemData;
  /**
   * Belongs to the list as a whole and not to the item, so the tracking link shows on each card or
   * on none.
   */
  isTrackingAvailable: boolean;
  showReturnDetailsScreen: (returnNumber: string) => void;
  /**
   * Gets the whole item, while the details and tracking callbacks need just its number.
   */
  showStatusInfo: (item: ReturnItemData) => void;
  showSellerMessages: (item: ReturnItemData) => void;
  openTrackingRequestTimeline: (returnNumber: string) => void;
}

export function ReturnCard(props: Props) {
  const { item, isTrackingAvailable } = props;
  // reason may be missing: the label of the row's button then falls back to an empty string, so
  // that it doesn't read "undefined".
  const { returnItemNr, itemCreatedAt, pickupAddress, productDetails, reason, status } = item;
  const { returnStatusInfo, arrowRight } = ThemeManager.icons;
  // The reason row has two press targets that lie side by side in the tree. An empty Touchable
  // covers the row and opens the details; the texts and the arrow above it ignore touches, so
  // presses on them reach it. The view around the status uses box-none, which lets its own area
  // through but keeps the status button pressable. The mail button depends on isChatInitiated
  // alone, so an unread count without a conversation isn't shown.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.heading}>
          <Text selectable style={styles.number}>
            {I18n.t("return_id")} {leftToRight(returnItemNr)}
          </Text>
          {itemCreatedAt ? (
            <Text style={styles.date}>
              {I18n.t("return_requested_on")} {formatUtcDate(itemCreatedAt)}
            </Text>
          ) : null}
          {isTrackingAvailable ? (
            <TrackingLink onPress={() => props.openTrackingRequestTimeline(returnItemNr)} />
          ) : null}
        </View>
        {item.isChatInitiated ? (
          <Touchable
            accessibilityLabel={I18n.t("return_seller_messages_title")}
            onPress={() => props.showSellerMessages(item)}
            style={styles.mail}
          >
            <MailIcon unread={item.numberOfUnreadMessages} />
          </Touchable>
        ) : null}
      </View>
      <ReturnPickupAddress pickupAddress={pickupAddress} />
      {productDetails ? (
        <OrderItem item={productDetails} isClickable={false} showQuantity={false} style={styles.product} />
      ) : null}
      <View style={styles.reasonRow}>
        <Touchable
          accessibilityLabel={`${I18n.t("return_reason")} ${reason ?? ""}`}
          activeOpacity={1}
          onPress={() => props.showReturnDetailsScreen(returnItemNr)}
          style={styles.wholeRow}
        />
        <View pointerEvents="box-none" style={styles.heading}>
          <View pointerEvents="none">
            <Text style={styles.reasonTitle}>{I18n.t("return_reason")}</Text>
            <Text style={styles.reason}>{reason}</Text>
          </View>
          <Touchable
            accessibilityLabel={undefined}
            onPress={() => props.showStatusInfo(item)}
            style={styles.status}
          >
            <StatusPill status={status} />
            <Image source={returnStatusInfo()} style={styles.info} />
          </Touchable>
        </View>
        <View pointerEvents="none">
          <Image source={arrowRight()} style={styles.arrow} />
        </View>
      </View>
    </View>
  );
}
