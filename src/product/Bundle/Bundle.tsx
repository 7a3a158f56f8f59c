/*
 * Shows a bundle as a strip of items joined by plus signs, above a button that puts the whole
 * bundle into the cart under its own offer code. A press sets the loading state and hands
 * addToCart a callback; that callback ends the loading and decides whether the label says that the
 * bundle was added. Each Item gets the bundle's props along with its own data, and opens its
 * product when pressed, unless that product is the one selected.
 */
import { Fragment, memo, useState } from "react";
import { ScrollView, View } from "react-native";
import type { CartActions } from "../../cart/CartActions";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Price } from "../../kit/Price";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { currentPrice } from "../../utils/currentPrice";
import { toAmount } from "../../utils/toAmount";
import { openProduct } from "../openProduct";
import type { BundleData, BundleItemData } from "../ProductDetailData";
import { styles } from "./styles";

interface Props {
  bundle?: BundleData;
  /**
   * The result of addToCart is not dispatched here, so the function passed in has to do the work
   * by itself when called.
   */
  cartActions: Pick<typeof CartActions, "addToCart">;
  navigator: ScreenNavigator;
  selectedOfferCode: string;
  selectedSkuConfig: string;
  parentContext?: ParentContext;
  /** The deal that the bundle belongs to has not begun. */
  buyDisabled: boolean;
  /**
   * Goes along to the cart when it is set; an empty one is treated like a missing one.
   */
  storeCode?: string;
}

/** What the offer is sold with for one price. */
export const Bundle = memo(function Bundle(props: Props) {
  const { bundle, cartActions, parentContext, buyDisabled, storeCode } = props;
  const [isLoading, setLoading] = useState(false);
  const [isAdded, setAdded] = useState(false);
  // A missing bundle, missing items and an empty list all show nothing. The return has to stay
  // below the useState calls, since React needs the same hooks in each render.
  if (!bundle?.items?.length) return null;

  const add = () => {
    setLoading(true);
    // By its type the callback gets true or nothing. Whatever is not true clears isAdded, so a
    // failed second press also takes back the "added" label of the first.
    const onDone = (isDone?: true) => {
      setLoading(false);
      setAdded(isDone === true);
    };
    // One unit of the bundle's offer is added, not its items one by one.
    cartActions.addToCart(bundle.offer_code, 1, { parentContext }, onDone, storeCode ? { storeCode } : {});
  };

  // The price on the button is left out for undefined alone, so a unit_price of 0 is still shown.
  // Items without a SKU are keyed by their position.
  return (
    <View style={styles.section}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {bundle.title}
      </Text>
      {bundle.message ? <HtmlView value={bundle.message} style={styles.message} /> : null}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {bundle.items.map((item, index) => (
          <Fragment key={item.sku ?? index}>
            {index > 0 ? (
              <Image source={ThemeManager.icons.frequentlyBoughtPlus()} style={styles.plus} />
            ) : null}
            <Item {...props} item={item} />
          </Fragment>
        ))}
      </ScrollView>
      <Button
        accessibilityLabel={I18n.t(isAdded ? "added_to_cart" : "bundle_add")}
        isLoading={isLoading}
        disabled={buyDisabled}
        onPress={add}
        style={[styles.button, buyDisabled && styles.disabled]}
        childrenStyle={styles.buttonContent}
      >
        <Text allowFontScaling style={styles.buttonText}>
          {I18n.t(isAdded ? "added_to_cart" : "bundle_add")}
        </Text>
        {bundle.unit_price === undefined ? null : (
          <Price price={bundle.unit_price} style={styles.unitPrice} />
        )}
      </Button>
    </View>
  );
});

/**
 * The old price appears when the paid amount is lower than it; at equal amounts a single price is
 * shown. The quantity falls back to 1 when it is undefined, but not when it is null.
 */
function Item({ item, navigator, selectedSkuConfig }: Props & { item: BundleItemData }) {
  const { sku, title, image_key, price, sale_price: salePrice, quantity = 1 } = item;
  const paid = currentPrice(price, salePrice);
  // Looks at the sale price alone: with a price of 50 and a sale price of 0, the old price of 50
  // stands above the word for free.
  const isFree = toAmount(salePrice) === 0;
  // An item without a SKU, or with the SKU that is already selected, cannot be pressed. The check
  // also narrows sku to a string for openProduct.
  const isOther = sku !== undefined && sku !== selectedSkuConfig;
  return (
    <Touchable
      accessibilityLabel={title}
      disabled={!isOther}
      onPress={() => isOther && openProduct(navigator, sku, undefined)}
      style={styles.item}
    >
      <ImageCDN imageKey={image_key} resizeMode="contain" style={styles.picture} />
      {amountOf(paid) < amountOf(price) ? <Price price={price} style={styles.oldPrice} /> : null}
      {isFree ? (
        <Text style={styles.free}>{I18n.t("freebie_free")}</Text>
      ) : (
        <Price price={paid} style={styles.price} />
      )}
      <Text style={styles.quantity}>{`× ${quantity}`}</Text>
    </Touchable>
  );
}
