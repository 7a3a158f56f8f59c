/*
 * Draws a product row from one item, with flags that let carts, checkouts and orders choose the
 * parts. OrderItem lays out the picture, title and price, and hands its props on to TopDetails and
 * Delivery inside the pressable area and to BottomDetails beneath it. Parts whose data is missing
 * are left out. The navigator decides what can open: without it the row is plain.
 */
import type { ReactNode } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { DailyOrderStatusPill } from "../../../marketplaces/daily/DailyOrderStatusPill";
import { BundleTag } from "../../cart/BundleTag";
import { DiscountTag } from "../../cart/DiscountTag";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { PriceDiscounted } from "../../kit/Price";
import { hitPath } from "../../kit/ProductBox/hitPath";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { DigitalAttachTag } from "../../product/blocks/DigitalAttachTag";
import { Returnability } from "../../product/blocks/Returnability";
import { Tag } from "../../product/blocks/Tag";
import { ThemeManager } from "../../theme/ThemeManager";
import { offerQuery } from "../../utils/offerQuery";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import type { OrderItemData } from "../OrderItemData";
import { DeliveryLine } from "./DeliveryLine";
import { styles } from "./styles";

export interface OrderItemProps {
  item: OrderItemData;
  /** Without one the row opens nothing. */
  navigator?: ScreenNavigator;
  /** Goes on to the product's page. */
  parentContext?: ParentContext;
  /**
   * True by default. Turning it off affects the row alone; the links beneath it still get the
   * navigator.
   */
  isClickable?: boolean;
  /** The row stands in the cart, which knows its sellers. */
  isCart?: boolean;
  /**
   * On unless turned off, but a quantity of 0 or none is not shown in any case.
   */
  showQuantity?: boolean;
  /**
   * On by default. The delivery line appears if this or showOrderEstimatedDelivery is set, so
   * hiding it takes both being off.
   */
  showDeliveryTime?: boolean;
  showOrderEstimatedDelivery?: boolean;
  /** Says so where an item can't be returned. */
  showReturnability?: boolean;
  /**
   * On by default, and without effect unless showReturnability is set.
   */
  showReturnabilityMoreInfo?: boolean;
  showFastShippingMessage?: boolean;
  /**
   * Adds the gift label to items marked isFreebie; on others it does nothing.
   */
  showFreebieTag?: boolean;
  /**
   * On by default, but isCart hides the seller whatever this says.
   */
  showSeller?: boolean;
  /** Of the first daily generation. */
  showStatus?: boolean;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Stands beneath the details. */
  children?: ReactNode;
}

/** A product as a row of a cart, a checkout or an order. */
export function OrderItem(props: OrderItemProps) {
  const { item, navigator, parentContext, isClickable = true, showQuantity = true, children } = props;
  const { title, quantity, unitPrice, originalPrice, offerCode, skuConfig } = item;
  // Goes through toAmount because a price can arrive as text: "0.00" has to count as free, though
  // as a string it is neither 0 nor falsy.
  const isFree = toAmount(unitPrice) === 0;

  // The path comes from the skuConfig and the query from the offer code, so the page opens with
  // the same offer. The optional call covers a missing navigator, though the row is made pressable
  // only with one.
  const navigateToItem = () =>
    void navigator?.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: `${hitPath({ sku: skuConfig })}${offerQuery(offerCode)}`,
        offerCode,
        parentContext,
      },
    });

  // Built once and used in both forms of the row below. With unitPrice 844 and originalPrice 1299
  // the price shows 1299 and 844; without an originalPrice both are 844. A free item shows the
  // word instead, and one without a unitPrice shows no price. The conditions end in null because
  // React Native can't draw a bare 0 outside a Text.
  const product = (
    <>
      <View style={styles.picture}>
        <ImageCDN imageKey={item.imageKey} resizeMode="contain" style={[styles.photo, props.imageStyle]} />
        <View style={styles.tint} />
      </View>
      <View style={styles.details}>
        <TopDetails {...props} />
        <Text style={styles.title} numberOfLines={3}>
          {title}
        </Text>
        {isFree ? <Text style={styles.free}>{I18n.t("free")}</Text> : null}
        {unitPrice && !isFree ? (
          <PriceDiscounted price={originalPrice || unitPrice} salePrice={unitPrice} style={styles.price} />
        ) : null}
        {showQuantity && quantity ? (
          <Text style={styles.note}>
            {I18n.t("quantity")} <Text style={styles.bold}>{quantity}</Text>
          </Text>
        ) : null}
        <Delivery {...props} />
      </View>
    </>
  );
  // BottomDetails and the children stand outside the Touchable, so a press on the coupon or the
  // returns link doesn't open the product as well.
  return (
    <View style={[styles.item, props.style]}>
      {isClickable && navigator ? (
        <Touchable accessibilityLabel={undefined} onPress={navigateToItem} style={styles.product}>
          {product}
        </Touchable>
      ) : (
        <View style={styles.product}>{product}</View>
      )}
      <BottomDetails {...props} />
      {children}
    </View>
  );
}

/**
 * Draws the server's label, the daily status and the line with brand, gift and bundle. The status
 * pill needs a daily marketplace, showStatus and a status.
 */
function TopDetails({ item, showStatus, showFreebieTag }: OrderItemProps) {
  const { brand, bundleIx, status, statusDisplay, isFreebie } = item;
  const isGift = isFreebie && showFreebieTag;
  // The line appears if any of its three parts is there; a bundleIx of 0 alone isn't enough, being
  // falsy.
  return (
    <>
      <Tag catalogTag={item.catalogTag} catalogTagType={item.catalogTagType} />
      {Marketplace.isDaily() && showStatus && status ? (
        <DailyOrderStatusPill value={statusDisplay} statusCode={status} />
      ) : null}
      {brand || isGift || bundleIx ? (
        <View style={styles.line}>
          <Text style={styles.brand}>{brand}</Text>
          {isGift ? (
            <View style={styles.gift}>
              <Image source={ThemeManager.icons.groceryFreebieIcon()} style={styles.icon} />
              <Text style={styles.giftText}>{I18n.t("gift")}</Text>
            </View>
          ) : null}
          <BundleTag bundleIx={bundleIx} />
        </View>
      ) : null}
    </>
  );
}

/** How and when it comes, from whom, and what it costs to send. */
function Delivery({
  item,
  showDeliveryTime = true,
  showOrderEstimatedDelivery,
  showSeller = true,
  isCart,
}: OrderItemProps) {
  const { cancelReasonText, feeMsg, feeIcon, isFeeIconLeft, storeName, warranty } = item;
  // Made ahead because it may stand on either side of the fee text. An icon without a feeMsg is
  // never shown, as the whole line depends on the message.
  const feePicture = feeIcon ? (
    <Image source={{ uri: feeIcon }} resizeMode="contain" style={styles.feeIcon} />
  ) : null;
  // Each line depends on its own field, so the order here is the order on the screen, whichever
  // are present. The reason for a cancellation goes through HtmlView because it holds mark-up.
  return (
    <>
      {cancelReasonText ? <HtmlView value={cancelReasonText} style={styles.note} /> : null}
      {(showDeliveryTime || showOrderEstimatedDelivery) && item.estimatedDelivery ? (
        <DeliveryLine item={item} showOrderEstimatedDelivery={showOrderEstimatedDelivery} />
      ) : null}
      {feeMsg ? (
        <View style={styles.line}>
          {isFeeIconLeft ? feePicture : null}
          <Text style={styles.fee}>{feeMsg}</Text>
          {isFeeIconLeft ? null : feePicture}
        </View>
      ) : null}
      {showSeller && storeName && !isCart ? (
        <Text style={styles.note}>
          {I18n.t("sold_by")} <Text style={styles.bold}>{storeName}</Text>
        </Text>
      ) : null}
      {warranty ? (
        <View style={styles.line}>
          <Image source={ThemeManager.icons.warrantyCheckmark()} style={styles.icon} />
          <Text style={styles.fee}>{warranty}</Text>
        </View>
      ) : null}
    </>
  );
}

/**
 * Draws what may have links of its own: returns, coupon and bought plans, with the return status
 * and the stock notice among them. Returns and plans need a navigator, while the coupon is drawn
 * without one too.
 */
function BottomDetails({
  item,
  navigator,
  showReturnability,
  showReturnabilityMoreInfo = true,
  isCart,
}: OrderItemProps) {
  const { isReturnable, discountTags, returnStatus, flags, attachments } = item;
  // Takes the first coupon; an empty list leaves tag undefined and nothing is drawn.
  const [tag] = present(discountTags);
  // Comparing with true makes a missing isReturnable count like false, so an item of unknown
  // returnability gets the notice too.
  return (
    <>
      {showReturnability && isReturnable !== true && navigator ? (
        <Returnability navigator={navigator} showMoreInfo={showReturnabilityMoreInfo} style={styles.below} />
      ) : null}
      {tag ? (
        <DiscountTag tag={tag} navigator={navigator} height={20} isCart={isCart} style={styles.below} />
      ) : null}
      {returnStatus ? (
        <Text style={styles.below}>
          {I18n.t("return_status")} <Text style={styles.bold}>{returnStatus}</Text>
        </Text>
      ) : null}
      {ProductFlag.isLimitedStock(flags) ? (
        <Text style={[styles.below, styles.stock]}>{I18n.t("cart_freebie_stock_message")}</Text>
      ) : null}
      {attachments && navigator ? (
        <DigitalAttachTag cartAttachments={attachments} navigator={navigator} />
      ) : null}
    </>
  );
}
