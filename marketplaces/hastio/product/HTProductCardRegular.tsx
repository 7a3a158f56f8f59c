/*
 * Draws a product card in one of four variants and decides what a tap on it does. The quantity
 * shown on the stepper and passed to the details comes from the basket's line with the same
 * productCode, while the showQty tag reads the product's own qty. Both basket operations have to
 * be given for the card to offer adding, and that same condition decides whether a tap may lead to
 * the store and whether the details can change anything. The card keeps no state, so a new count
 * appears when the parent passes a new basket.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { About, Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { currencyName } from "../basket/amounts";
import type { HTProductData } from "../catalog/HTProductData";
import { HTImage } from "../kit/HTImage";
import { HTTag } from "../kit/HTTag";
import { htNavigation } from "../navigation/htNavigation";
import { Icons } from "../theme/Icons";
import { pricesOf } from "../utils/prices";
import { type BasketOperations, ProductQuantity } from "./ProductQuantity";
import { showPDP } from "./showPDP";
import { sizeOf } from "./sizeOf";
import { styles } from "./styles";

export interface HTProductCardRegularProps extends Partial<BasketOperations> {
  product: HTProductData;
  /** Without one the product doesn't open. */
  navigator?: ScreenNavigator;
  /** "wide" takes a row for itself. */
  variant?: "regular" | "slim" | "selectable" | "wide";
  /** Of the selectable one. */
  isSelected?: boolean;
  /**
   * Called on a tap of a selectable card; without it such a card is disabled, even if it has a
   * navigator.
   */
  onSelect?: (product: HTProductData) => void;
  /** Where it isn't that of the basket. */
  currencyCode?: string;
  /** How many there will be, as a tag. */
  showQty?: boolean;
}

/** A product on a shelf. It opens by a tap, and goes into the store's basket from here. */
export function HTProductCardRegular(props: HTProductCardRegularProps) {
  const { product, navigator, variant = "regular", isSelected = false, onSelect, showQty } = props;
  const { basket, isLoading, incrementItemQty, decrementItemQty } = props;
  // A currency given by the caller wins; the basket's is taken when none is, and stays undefined
  // while there is no basket.
  const { currencyCode = basket?.currencyCode } = props;
  const { productCode, name, images, flags } = product;
  const isSelectable = variant === "selectable";
  // Decides on which side of the currency's name the amount stands: after it as a rule, before it
  // in a right-to-left language.
  const isArabic = I18n.isRTL();
  const isWide = variant === "wide";
  // Undefined where the basket hasn't loaded or doesn't hold the product; both count as zero
  // below.
  const held = basket?.products?.find((line) => line.productCode === productCode);
  const { now, before, discount } = pricesOf(product);
  // Both operations are needed, since the stepper can go either way. A selectable card offers
  // neither, even if they are passed.
  const canAdd = !isSelectable && incrementItemQty !== undefined && decrementItemQty !== undefined;

  const { storeCode } = product;
  // The order of the cases matters. A selectable card reports the choice and doesn't navigate. A
  // product with a storeCode that can't be added here leads to its store. Whatever else has a
  // navigator opens the details.
  const open = () => {
    if (isSelectable) onSelect?.(product);
    else if (navigator && storeCode && !canAdd) htNavigation(navigator).goToStore(storeCode);
    else if (navigator) {
      // The product's own qty may be old, so the basket's replaces it: a product listed with qty 7
      // that isn't in the basket opens with 0.
      const shown = { ...product, qty: held?.qty ?? 0 };
      const isBusy = isLoading?.[productCode] ?? false;
      // Where the card can't add, the details hide their actions too.
      showPDP(navigator, isBusy, shown, incrementItemQty, decrementItemQty, !canAdd, currencyCode);
    }
  };

  return (
    <View
      style={[
        styles.card,
        variant === "slim" && styles.slim,
        isWide && styles.wide,
        isSelected && styles.selected,
      ]}
    >
      <Touchable
        // What it is, how much of it, and what it costs.
        accessibilityLabel={undefined}
        accessibilityRole={isSelectable ? "radio" : "button"}
        accessibilityState={isSelectable ? { checked: isSelected } : undefined}
        disabled={!(isSelectable ? onSelect : navigator)}
        onPress={open}
        style={[styles.body, isWide && styles.wideBody]}
      >
        <HTImage
          source={images?.[0]}
          style={[styles.image, isWide && styles.wideImage]}
          otherProps={{ resizeMode: "contain" }}
        />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.weight}>
          {sizeOf(product)}
        </Text>
        <View style={[styles.prices, isWide && styles.widePrices]}>
          {now === undefined ? null : (
            <Text style={styles.price}>
              {isArabic ? `${now} ` : null}
              <Text style={styles.currency}>{currencyName(currencyCode)}</Text>
              {isArabic ? null : ` ${now}`}
            </Text>
          )}
          {before === undefined ? null : (
            <Text accessibilityLabel={I18n.t("price_before", { price: before })} style={styles.oldPrice}>
              {before}
            </Text>
          )}
        </View>
        {discount === "0" ? null : <Text style={styles.info}>{I18n.t("off", { value: discount })}</Text>}
      </Touchable>
      {flags?.isNew && !isSelectable ? (
        <HTTag type="rhombus" text={I18n.t("ht_store_new")} customStyle={styles.newTag} />
      ) : null}
      {showQty && product.qty ? <Text style={styles.quantity}>x{product.qty}</Text> : null}
      {isSelectable ? (
        <Image source={isSelected ? Icons.radioSelected() : Icons.tickUnselected()} style={styles.choice} />
      ) : null}
      {canAdd ? (
        <About value={product.name}>
          <ProductQuantity
            product={product}
            qty={held?.qty ?? 0}
            isLoading={isLoading?.[productCode]}
            incrementItemQty={incrementItemQty}
            decrementItemQty={decrementItemQty}
            customStyle={[styles.stepper, isWide && styles.wideStepper]}
          />
        </About>
      ) : null}
    </View>
  );
}
