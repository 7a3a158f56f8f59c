/*
 * Draws one product of a day's delivery and lets the customer change its quantity or leave it out
 * for that day. The product's facts come from two sources: item has price, quantity and rights,
 * while skuEnricher adds picture and title by sku. A change goes to DailySubscriptionService with
 * the date and the view, and the answer is handed up through onUpdateSuccess. The card doesn't
 * alter the item itself, so new numbers appear once the parent passes a new item.
 */
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Collapsible } from "../../../../../src/kit/Collapsible";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { ImageCDN } from "../../../../../src/kit/ImageCDN";
import { Loader } from "../../../../../src/kit/Loader";
import { Price } from "../../../../../src/kit/Price";
import { QuantitySelectorTicker } from "../../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import { currentPrice } from "../../../../../src/utils/currentPrice";
import { useChange } from "../../../useChange";
import { openProduct } from "../../openProduct";
import type {
  DailyOneDayItem,
  DailySkuEnricher,
  DailySubscriptionsData,
  DailySubscriptionView,
} from "../DailySubscriptionData";
import { DailySubscriptionDiscount } from "../DailySubscriptionDiscount";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { styles } from "./styles";

export interface DailySubscriptionOneDayItemProps {
  item: DailyOneDayItem;
  /**
   * Looked up by sku; without it, or without an entry for this sku, the card still renders, but
   * with no title or image key.
   */
  skuEnricher?: DailySkuEnricher;
  /**
   * Sent with both requests, which is what ties the change to this one day.
   */
  deliveryDate: string;
  navigator: ScreenNavigator;
  /** Gets the whole new `view`. */
  onUpdateSuccess: (info?: DailySubscriptionsData) => void;
  /**
   * Sent along with each change, so that the answer can be for the view the parent is showing.
   */
  view: DailySubscriptionView;
  /** The picture and the title then open the product. */
  enableItemLink?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A product in the delivery of one day, which can have more or less of it than usual, or none. */
export function DailySubscriptionOneDayItem(props: DailySubscriptionOneDayItemProps) {
  // With enableItemLink left out, the title's Touchable is disabled and has the role "none", so it
  // isn't announced as a button.
  const { item, skuEnricher, deliveryDate, navigator, onUpdateSuccess, view, enableItemLink = false } = props;
  // The defaults stand in for undefined fields: an item without a quantity counts as 1. A missing
  // isChangeAllowed acts as false, which hides the delete button and the arrow and disables the
  // quantity.
  const {
    sku = "",
    quantity = 1,
    quantityMax,
    price,
    salePrice,
    subDiscount,
    message,
    isChangeAllowed,
  } = item;
  const { imageKey, title } = skuEnricher?.[sku] ?? {};
  // Whether the customer has unfolded the selector. The Collapsible also asks isChangeAllowed, so
  // an open selector folds up when a new item no longer allows changes, although isOpen stays
  // true.
  const [isOpen, setOpen] = useState(false);
  const { isChanging, change } = useChange();
  // A second useChange, apart from the one for the quantity, so that the spinner replaces the
  // delete icon during a removal and not during a change of quantity.
  const { isChanging: isRemoving, change: changeAll } = useChange();
  // Either request locks both controls, so a removal and a new quantity for the same product can't
  // be started from this card side by side.
  const isBusy = isChanging || isRemoving;
  // What the customer pays. It is shown where it is truthy or exactly 0, since a bare truthiness
  // check would drop a price of 0. The regular price joins it when it is higher: 20 against 15
  // shows both, 20 against 20 shows one.
  const paid = currentPrice(price, salePrice);

  // The request is passed as a function for change to start. The selector goes on showing
  // item.quantity, so after picking 3 in place of 2 it reads 3 when the parent has passed the
  // updated item.
  const setQuantity = (next: number) =>
    change(
      () => DailySubscriptionService.setSubscriptionItemQuantity(sku, { deliveryDate, view, quantity: next }),
      onUpdateSuccess,
    );
  // Leaves the product out of this deliveryDate; the subscription itself has another call,
  // deleteSubscriptionItem.
  const remove = () =>
    changeAll(
      () => DailySubscriptionService.deleteSubscriptionOneDayItem(sku, { deliveryDate, view }),
      onUpdateSuccess,
    );
  const { dailyAutoDeliveryGreen, dailyDeleteRed, dailyArrowDownBlack } = ThemeManager.icons;

  return (
    <View style={[styles.card, props.style]}>
      <View style={styles.top}>
        <View style={styles.start}>
          <ImageCDN imageKey={imageKey} style={styles.picture} resizeMode="contain" />
          {subDiscount ? <Image source={dailyAutoDeliveryGreen()} style={styles.flag} /> : null}
          <DailySubscriptionDiscount subDiscount={subDiscount} size={38} arrowSize={8} fontSize={10} />
        </View>
        <View style={styles.facts}>
          <Touchable
            accessibilityLabel={undefined}
            accessibilityRole={enableItemLink ? "button" : "none"}
            disabled={!enableItemLink}
            onPress={() => openProduct(navigator, sku)}
          >
            <Text allowFontScaling numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </Touchable>
          {paid || paid === 0 ? <Price price={paid} style={styles.price} /> : null}
          {amountOf(price) > amountOf(paid) ? <Price price={price} style={styles.regularPrice} /> : null}
        </View>
        {isChangeAllowed ? (
          <Touchable
            accessibilityLabel={`${I18n.t("daily_leave_out")}: ${title ?? ""}`}
            disabled={isBusy}
            isBusy={isRemoving}
            onPress={remove}
            style={styles.action}
          >
            {isRemoving ? <Loader size={20} /> : <Image source={dailyDeleteRed()} style={styles.icon} />}
          </Touchable>
        ) : null}
      </View>
      <View style={styles.bottom}>
        <Touchable
          accessibilityLabel={`${I18n.t("QTY")} ${quantity}`}
          accessibilityState={{ expanded: isOpen }}
          disabled={!isChangeAllowed}
          onPress={() => setOpen(!isOpen)}
          style={[styles.quantity, !isChangeAllowed && styles.fixed]}
        >
          <Text style={styles.quantityText}>
            {I18n.t("QTY")} {quantity}
          </Text>
          {isChangeAllowed ? (
            <Image source={dailyArrowDownBlack()} style={[styles.arrow, isOpen && styles.turned]} />
          ) : null}
        </Touchable>
        <HtmlView value={message} style={styles.message} stylesheet={{ p: styles.messageText }} />
      </View>
      <Collapsible isCollapsed={!isOpen || !isChangeAllowed}>
        <View style={styles.selector}>
          <Text style={styles.hint}>{I18n.t("daily_only_this_day")}</Text>
          <QuantitySelectorTicker
            quantity={quantity}
            quantityMax={quantityMax}
            size={36}
            disabled={isBusy}
            onSelectQuantity={setQuantity}
          />
        </View>
      </Collapsible>
    </View>
  );
}
