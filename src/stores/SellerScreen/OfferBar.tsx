/*
 * Draws a bar with the product and offer that led to the seller, and a control that adds the offer
 * to the cart. The chosen quantity lives here and changes through AddToCartQuantity, which also
 * reports when adding has succeeded. What the cart already holds is read from the store by offer
 * code. A press on the product goes back one screen.
 */
import { useMemo, useState } from "react";
import { View } from "react-native";
import { bindActionCreators } from "redux";
import { platform } from "../../../platform";
import { CartActions } from "../../cart/CartActions";
import { ImageCDN } from "../../kit/ImageCDN";
import { PriceDiscounted } from "../../kit/Price";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { AddToCartQuantity } from "../../product/AddToCartQuantity";
import type { SelectedAttachments } from "../../product/ProductDetailData";
import { ProductRating } from "../../reviews/ProductRating";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { getScoreRating } from "../../utils/getScoreRating";
import type { SellerScreenProps } from "./SellerScreen";
import { styles } from "./styles";

interface Props extends SellerScreenProps {
  selectedAttachments: SelectedAttachments;
  /**
   * Gets the quantity chosen in this bar, not the total that the cart then holds.
   */
  onAdded: (quantity: number) => void;
}

/** The offer that the customer came from, to buy without going back. */
export function OfferBar(props: Props) {
  const { offer, product, navigator } = props;
  // A minimum of 0 counts as none and becomes 1, which ?? would not do. A minimum of 3 makes the
  // quantity start at 3.
  const minimum = offer?.stock_minimum_quantity || 1;
  // Takes the minimum on the first render only; from then on it changes through setQuantity.
  const [quantity, setQuantity] = useState(minimum);
  const itemsMap = useAppSelector(({ cart }) => cart.itemsMap);
  const dispatch = useAppDispatch();
  // Kept between renders, so that AddToCartQuantity isn't handed new functions each time the
  // quantity changes.
  const cartActions = useMemo(() => bindActionCreators(CartActions, dispatch), [dispatch]);
  // Must stay below the hooks, since React needs the same hooks to run on every render. A seller's
  // screen opened without a product or an offer simply has no bar.
  if (!product?.sku || !offer) return null;

  const { image_keys: imageKeys, product_title: title, product_rating: rating } = product;
  const { offer_code: offerCode, price, sale_price: salePrice, messages, flags } = offer;
  const warning = messages?.stockWarning?.message;
  // May be undefined when the cart doesn't hold this offer, hence the optional reads where the
  // quantity in the cart is passed on.
  const line = itemsMap[offerCode];
  const { Gradient } = platform.views;
  return (
    <View style={styles.foot}>
      <Gradient colors={["rgba(0,0,0,0)", "rgba(0,0,0,0.08)"]} style={styles.shadow} />
      <Touchable accessibilityLabel={undefined} onPress={() => void navigator.pop()} style={styles.product}>
        <ImageCDN imageKey={imageKeys?.[0]} resizeMode="contain" style={styles.productPicture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.productTitle}>
            {title}
          </Text>
          <View style={styles.productLine}>
            <ProductRating rating={getScoreRating(rating?.value)} count={rating?.count} />
            {warning ? <Text style={styles.warning}>{warning}</Text> : null}
          </View>
          <View style={styles.productLine}>
            {price === undefined ? null : <PriceDiscounted price={price} salePrice={salePrice} />}
            <ProductFlag flags={flags} />
          </View>
        </View>
      </Touchable>
      <AddToCartQuantity
        cartActions={cartActions}
        offer={offer}
        quantity={quantity}
        quantityMin={minimum}
        quantityInCart={line?.quantityTotal ?? line?.quantity}
        onChangeQuantity={setQuantity}
        onAddToCartSuccess={() => props.onAdded(quantity)}
        parentContext={props.parentContext}
        navigator={navigator}
        itemsMap={itemsMap}
        isZuviraSelected={props.isZuviraSelected}
        storeCode={props.storeCode}
        selectedAttachments={props.selectedAttachments}
        product={product}
        hideShadow
      />
    </View>
  );
}
