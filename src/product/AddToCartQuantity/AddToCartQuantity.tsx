/*
 * Lets a customer choose a quantity and put the offer into the cart, from a bar with a foldable
 * row of numbers. The page owns the quantity; the bar reports changes and keeps only whether the
 * row is open and whether an add is running. A press goes through onAddToCart to addToCart, which
 * hands onDone to the cart action, and that callback ends the loader. What the cart already holds
 * decides whether more can be added, which caption shows and which buttons work.
 */
import { useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { InitUtil } from "../../account/InitUtil";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { CartActions } from "../../cart/CartActions";
import type { CartItemData } from "../../cart/CartData";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Collapsible } from "../../kit/Collapsible";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ProductBoxHelper } from "../../kit/ProductBox/ProductBoxHelper";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { barStyle } from "../barStyle";
import type { OfferData, ProductData, SelectedAttachments } from "../ProductDetailData";
import { QuantityChoices } from "./QuantityChoices";
import { getAvailableStock, getCartQuantity } from "./quantities";
import { styles } from "./styles";

export interface AddToCartQuantityProps {
  /**
   * Passed in rather than imported, so that the gallery and the tests can answer in the cart's
   * place.
   */
  cartActions: Pick<typeof CartActions, "addToCart">;
  offer: OfferData;
  /** The page holds it, and gets every change. */
  quantity: number;
  onChangeQuantity?: (quantity: number) => void;
  /**
   * Where the choices begin, and what the quantity returns to after an add; without it both use 1.
   */
  quantityMin?: number;
  /**
   * Shortens the row of choices. It is separate from itemsMap, from which the bar works out
   * whether the limit is reached.
   */
  quantityInCart?: number;
  /** Called at the press: a guest may have to sign in before it goes into the cart. */
  onAdd?: () => void;
  /**
   * Runs after the quantity was set back, and not after a refusal.
   */
  onAddToCartSuccess?: () => void;
  /**
   * Its values are sent along as attachments, and the number of its keys goes into the caption.
   */
  selectedAttachments?: SelectedAttachments;
  isZuviraSelected?: boolean;
  storeCode?: string;
  parentContext?: ParentContext;
  navigator: ScreenNavigator;
  /**
   * Keyed by offer code; an offer that isn't in the cart has no entry.
   */
  itemsMap: Readonly<Record<string, CartItemData | undefined>>;
  product?: Pick<ProductData, "brand">;
  /** Another offer is on its way, which the customer would take this one for. */
  disabled?: boolean;
  qtyBtnStyle?: StyleProp<ViewStyle>;
  addToCartBtnStyle?: StyleProp<ViewStyle>;
  hideShadow?: boolean;
}

/**
 * A pre-order keeps its title even when the limit is reached. Outside Daily the title stays the
 * same at the limit, and the caption tells the customer.
 */
function getTitle(isMaximumReached: boolean, flags?: readonly string[]): string {
  if (ProductFlag.isPreOrder(flags)) return I18n.t("pre_order");
  return I18n.t(Marketplace.isDaily() && isMaximumReached ? "daily_max_quantity" : "add_to_cart");
}

/** The foot of a product's page: how many, and into the cart. */
export function AddToCartQuantity(props: AddToCartQuantityProps) {
  const { cartActions, offer, quantity, quantityMin, navigator, parentContext, storeCode, product } = props;
  const { offer_code: offerCode, sku_config: skuConfig, flags } = offer;
  const [showQuantity, setShowQuantity] = useState(false);
  const [addToCartIsLoading, setAddToCartIsLoading] = useState(false);
  // A ref, because it changes at once, while state is seen only after the next render.
  const isAdding = useRef(false);
  const plx = parentContext?.plx;

  const toggleShowQuantity = () => {
    AnalyticsZAT.track("qty_click", { plx });
    setShowQuantity(!showQuantity);
  };
  // onDone calls this too, so a successful add is also tracked as a quantity option and closes the
  // row.
  const setItemQuantity = (items: number) => {
    AnalyticsZAT.track("qty_option", { plx, items });
    props.onChangeQuantity?.(items);
    setShowQuantity(false);
  };

  // The cart action has to call this after a refusal as well, with nothing: until then isAdding
  // stays true and further presses do nothing. A refusal leaves the quantity as it was, for
  // another try.
  const onDone = (isAdded?: true) => {
    isAdding.current = false;
    setAddToCartIsLoading(false);
    if (!isAdded) return;
    // "||" also turns a least quantity of 0 into 1.
    setItemQuantity(quantityMin || 1);
    props.onAddToCartSuccess?.();
  };
  const addToCart = () => {
    // A second finger may be quicker than the loader.
    if (isAdding.current) return;
    isAdding.current = true;
    // Only the values are sent: { care: "1", cover: "2" } becomes ["1", "2"].
    const attachments = Object.values(props.selectedAttachments ?? {});
    setShowQuantity(false);
    setAddToCartIsLoading(true);
    // Attachments and store code are left out altogether when there are none, while
    // isZuviraSelected is always sent, as false by default.
    cartActions.addToCart(offerCode, quantity, { parentContext }, onDone, {
      ...(attachments.length > 0 && { attachments }),
      isZuviraSelected: props.isZuviraSelected ?? false,
      ...(storeCode && { storeCode }),
    });
    // Sent right after the add has started, without waiting for onDone, so it counts presses that
    // reach the cart action, not confirmed adds.
    Analytics.trackAddToCart(
      "cart",
      {
        offerCode,
        skuConfig,
        quantity,
        eventLocation: "page_detail",
        isDartex: ProductFlag.isDartex(flags),
        serviceMode: ProductBoxHelper.getServiceMode(flags),
      },
      [{ skuConfig, price: offer.price, salePrice: offer.sale_price, quantity, brand: product?.brand }],
      storeCode,
    );
  };
  // Daily hands both this handler and the plain add to InitUtil.handleRequiredInfo; elsewhere the
  // add starts straight away. onAdd comes first either way, and runs again if this handler is
  // called again.
  const onAddToCart = () => {
    props.onAdd?.();
    if (Marketplace.isDaily()) InitUtil.handleRequiredInfo(navigator, onAddToCart, addToCart);
    else addToCart();
  };

  const line = props.itemsMap[offerCode];
  const inCart = getCartQuantity(line);
  // Only an offer that is already in the cart can reach the limit: 5 in the cart with a maximum of
  // 5 leaves 0, while 4 with a maximum of 10 leaves 6.
  const isMaximumReached = inCart !== undefined && getAvailableStock(offer, line) <= 0;
  const planCount = Object.keys(props.selectedAttachments ?? {}).length;
  // The full cart goes before the plans, as it explains why the button is disabled.
  const caption = isMaximumReached
    ? I18n.t("cart_maximum_reached", { count: inCart })
    : planCount > 0
      ? I18n.t("with_plans", { count: planCount })
      : undefined;
  // The disabled prop stops only the add; the quantity can still be changed unless the limit is
  // reached.
  const isDisabled = props.disabled || isMaximumReached;
  const title = getTitle(isMaximumReached, flags);

  return (
    <View style={[styles.bar, props.hideShadow ? null : barStyle()]}>
      <Collapsible isCollapsed={!showQuantity}>
        <QuantityChoices
          offer={offer}
          quantity={quantity}
          quantityMin={quantityMin}
          quantityInCart={props.quantityInCart}
          inCart={inCart}
          onSelect={setItemQuantity}
          onClose={toggleShowQuantity}
        />
      </Collapsible>
      <View style={styles.row}>
        <Touchable
          accessibilityLabel={`${I18n.t("quantity_short")} ${quantity}`}
          accessibilityState={{ expanded: showQuantity }}
          disabled={isMaximumReached}
          onPress={toggleShowQuantity}
          style={[styles.quantityButton, isMaximumReached && styles.disabledQuantity, props.qtyBtnStyle]}
        >
          <Text style={styles.quantityCaption}>{I18n.t("quantity_short")}</Text>
          <View style={styles.quantityRow}>
            <Text style={styles.quantity}>{quantity}</Text>
            <Image
              source={showQuantity ? ThemeManager.icons.chevronDown() : ThemeManager.icons.chevronUp()}
              style={styles.chevron}
            />
          </View>
        </Touchable>
        <Button
          accessibilityLabel={caption ? `${title}, ${caption}` : title}
          isLoading={addToCartIsLoading}
          renderLoader={() => <Loader size={32} color={ThemeManager.colors.whiteColor()} />}
          disabled={isDisabled}
          onPress={onAddToCart}
          style={[styles.addButton, isDisabled && styles.disabledButton, props.addToCartBtnStyle]}
        >
          <Text allowFontScaling numberOfLines={1} style={[styles.title, isDisabled && styles.disabledTitle]}>
            {title}
          </Text>
          {caption ? (
            <Text numberOfLines={1} style={[styles.caption, isDisabled && styles.disabledTitle]}>
              {caption}
            </Text>
          ) : null}
        </Button>
      </View>
    </View>
  );
}
