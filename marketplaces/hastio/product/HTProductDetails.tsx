/*
 * Shows one product large and lets its quantity be changed. The product is copied into state when
 * the sheet opens and is replaced from each basket that a change answers with, so the sheet
 * follows the basket without new props from its opener. Both increment and decrement go through
 * change, which counts the requests under way and takes over the answer; around it they decide
 * whether the sheet closes.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState, ScreenState } from "../../../src/store/states";
import { leftToRight } from "../../../src/utils/leftToRight";
import { useIsHere } from "../../../src/utils/useIsHere";
import { inCurrency } from "../basket/amounts";
import type { HTBasketData } from "../basket/HTBasketData";
import { isAtLimit } from "../basket/isAtLimit";
import type { HTProductData } from "../catalog/HTProductData";
import { HTImage } from "../kit/HTImage";
import { HTTag } from "../kit/HTTag";
import { pricesOf } from "../utils/prices";
import { ProductQuantity } from "./ProductQuantity";
import { sizeOf } from "./sizeOf";
import { styles } from "./styles";

/** Answers with the basket as it is then; with nothing where the change failed, of which the customer has been told. */
export type QuantityChange = (
  productCode: string,
  qty?: number,
  maxQty?: number,
) => Promise<HTBasketData | undefined>;

/**
 * The default operation. Its undefined is read by change as no new basket, so the product shown
 * stays as it was.
 */
export const leaveAsItIs: QuantityChange = async () => undefined;

export interface HTProductDetailsProps {
  product: HTProductData;
  incrementItemQty?: QuantityChange;
  decrementItemQty?: QuantityChange;
  /** The product was being changed when this opened, and is until the basket has answered. */
  isLoading?: boolean;
  /** Of the basket or the order that holds it. */
  currencyCode?: string;
  /** Of what can't be changed here: how many there are is only told. */
  hideActions?: boolean;
  /**
   * Optional: without it the sheet stays open after the changes that would close it.
   */
  closeOverlay?: () => void;
}

/** A product large, with what can be done with it. */
export function HTProductDetails(props: HTProductDetailsProps) {
  const { incrementItemQty = leaveAsItIs, decrementItemQty = leaveAsItIs } = props;
  const { currencyCode, hideActions, closeOverlay } = props;
  // Seeded once. A later product in the props doesn't replace it; the answered baskets do.
  const [product, setProduct] = useState(props.product);
  // A count and not a flag: with two changes under way, the first answer brings it from 2 to 1 and
  // the stepper is still loading.
  const [changes, setChanges] = useState(0);
  const [isOpenerBusy, setOpenerBusy] = useState(props.isLoading);
  // The opener's change isn't counted in changes, so the cart's own event tells when it is over.
  // The subscription has to go with the sheet.
  useEffect(() => {
    const subscription = EventEmitter.onHTCartChange(() => setOpenerBusy(false));
    return () => subscription.remove();
  }, []);
  const isHere = useIsHere();
  // An empty address list counts once it has loaded successfully; before that it may just not be
  // known yet.
  const cannotOrder = useAppSelector(
    ({ customer, address: { addresses, screenState } }) =>
      customer.status === CustomerState.SIGNED_OUT ||
      (addresses.length === 0 && screenState === ScreenState.SUCCESS),
  );

  // Sends the quantity held now, not the one wanted, and resolves to the new basket or to
  // undefined.
  const change = async (send: QuantityChange): Promise<HTBasketData | undefined> => {
    setChanges((count) => count + 1);
    const { productCode, qty = 0, maxQty } = product;
    // A rejection becomes undefined, so the count below still goes down and the stepper doesn't
    // stay loading.
    const basket = await send(productCode, qty, maxQty).catch(() => undefined);
    // Nothing is set on a sheet that has gone, and the undefined keeps decrement from closing it
    // again.
    if (!isHere()) return undefined;
    setChanges((count) => count - 1);
    if (basket) {
      const line = basket.products?.find((one) => one.productCode === productCode);
      // A basket without the line means that none are left. The product as it was opened then
      // stays on show with qty 0.
      setProduct(line ?? { ...props.product, qty: 0 });
    }
    return basket;
  };
  // The first one for a customer who can't order closes the sheet at once. The request has already
  // been sent by then, and its answer isn't waited for.
  const increment = () => {
    const isFirst = !product.qty;
    const changed = change(incrementItemQty);
    // What is missing is asked for below.
    if (isFirst && cannotOrder) closeOverlay?.();
    return changed;
  };
  // Closes after the last one is taken out, but waits for the basket: with qty 1 and an answer of
  // undefined the sheet stays open and still shows 1.
  const decrement = async () => {
    const isLast = product.qty === 1;
    const basket = await change(decrementItemQty);
    if (isLast && basket) closeOverlay?.();
    return basket;
  };

  const { name, images, qty = 0, maxQty } = product;
  // With price 10 and discountedPrice 8, now is 8, before is 10 and the discount reads 20%.
  // Without a discount the value is the string "0", which hides the tag.
  const { now, before, discount } = pricesOf(product);
  return (
    <View style={styles.details}>
      {discount === "0" ? null : (
        <HTTag type="rhombus" text={I18n.t("off", { value: discount })} customStyle={styles.discount} />
      )}
      <View>
        <HTImage source={images?.[0]} style={styles.largeImage} otherProps={{ resizeMode: "contain" }} />
        {isAtLimit(qty, maxQty) ? <HTTag type="limit-tag" text={String(maxQty)} /> : null}
      </View>
      <Text numberOfLines={2} style={styles.largeName}>
        {name}
      </Text>
      <Text style={styles.weight}>{sizeOf(product)}</Text>
      <View style={styles.footer}>
        <Text style={styles.largePrice}>
          {now === undefined ? null : inCurrency(currencyCode, now)}
          {before === undefined ? null : (
            <>
              {" "}
              <Text style={styles.oldPrice}>{inCurrency(currencyCode, before)}</Text>
            </>
          )}
        </Text>
        {hideActions ? (
          qty ? (
            <Text style={styles.held}>{leftToRight(`x${qty}`)}</Text>
          ) : null
        ) : (
          <ProductQuantity
            product={product}
            qty={qty}
            isLoading={changes > 0 || isOpenerBusy}
            incrementItemQty={increment}
            decrementItemQty={decrement}
            customBtnStyle={styles.largeStep}
          />
        )}
      </View>
    </View>
  );
}
