/*
 * Picks the one bar that stands at the foot of the product page, through a chain of early returns.
 * Without an offer it is the form for news of fresh stock, or nothing; before a deal begins it is
 * a countdown, or nothing; otherwise it is the bar that adds to the cart. The order matters: the
 * deal is looked at only once an offer is known, so its start can be read without a further check.
 * The cart comes from the store, everything else through the props.
 */
import { View } from "react-native";
import type { CartActions } from "../../cart/CartActions";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Timer } from "../../kit/Timer";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { AddToCartQuantity } from "../AddToCartQuantity";
import { barStyle } from "../barStyle";
import { NotifyMe } from "../NotifyMe";
import type { OfferData } from "../ProductDetailData";
import type { Choice } from "./choice";
import type { ProductPage } from "./page";

interface Props {
  page: ProductPage;
  choice: Choice;
  /**
   * Reaches the quantity bar untouched through `...bar`, together with `onChangeQuantity` and
   * `onAdd`.
   */
  cartActions: Pick<typeof CartActions, "addToCart">;
  /** Another product is about to take this one's place. */
  isChanging: boolean;
  onChangeQuantity: (quantity: number) => void;
  onAdd: () => void;
  /**
   * Gets the offer and quantity as they stood in the render that made the callback.
   */
  onAdded: (offer: OfferData, quantity: number) => void;
  onSubscribed: () => void;
}

/** What the customer can do about the product now. */
export function ProductFoot({ page, choice, isChanging, onAdded, onSubscribed, ...bar }: Props) {
  const { product, variant, offer, navigator } = page;
  // Stands before the first return because React needs hooks to run in the same order on every
  // render.
  const itemsMap = useAppSelector(({ cart }) => cart.itemsMap);
  if (!offer) {
    return Marketplace.has("backInStock") && page.isBackInStockEnabled ? (
      <NotifyMe
        navigator={navigator}
        sku={variant?.sku ?? product.sku}
        skuConfig={product.sku}
        variant={variant?.variant}
        backInStockSubscriptionSkuMap={page.skuMap}
        onSubscriptionSuccess={onSubscribed}
      />
    ) : null;
  }
  // The other marketplaces have carts of their own.
  if (!Marketplace.isZarn() && !Marketplace.isDaily()) return null;
  // A locked deal never gets the cart bar, in either marketplace; only one of them shows the
  // countdown instead.
  if (page.flurraDealIsLocked) {
    return Marketplace.isZarn() ? <OpeningTime start={offer.deal_starts} /> : null;
  }
  // Undefined while the offer is not in the cart, hence the optional reads below. `??` steps over
  // null and undefined only, so a `quantityTotal` of 0 stays 0.
  const line = itemsMap[offer.offer_code];
  return (
    <AddToCartQuantity
      {...bar}
      offer={offer}
      quantity={choice.quantity}
      quantityMin={offer.stock_minimum_quantity}
      quantityInCart={line?.quantityTotal ?? line?.quantity}
      selectedAttachments={choice.selectedAttachments}
      isZuviraSelected={page.isZuviraSelected}
      storeCode={page.storeCode}
      parentContext={page.parentContext}
      navigator={navigator}
      itemsMap={itemsMap}
      product={product}
      disabled={isChanging}
      onAddToCartSuccess={() => onAdded(offer, choice.quantity)}
    />
  );
}

/** Nothing can be bought before a deal begins. */
const OpeningTime = ({ start }: { start?: string }) => (
  <View style={[styles.opening, barStyle()]}>
    <Text allowFontScaling style={styles.text}>
      {I18n.t("flurra_deal_opens_in")}
    </Text>
    <Timer expiry={start} textStyle={styles.time} />
  </View>
);

const styles = StyleSheet.create({
  opening: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    backgroundColor: "$whiteColor",
  },
  text: { fontSize: 16 },
  time: { fontSize: 16, fontWeight: "bold", color: "$accentColor" },
});
