/*
 * Draws one offer of the row with two separate press areas: the picture with its checkbox toggles
 * the offer, the price and name open its page. It keeps no state of its own; whether it is ticked
 * comes from the parent, which also handles the toggle. A plus sign joins it to the next tile.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Price } from "../../kit/Price";
import { hitPath } from "../../kit/ProductBox/hitPath";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { FbtOfferData } from "../../product/ProductDetailData";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { currentPrice } from "../../utils/currentPrice";
import { offerQuery } from "../../utils/offerQuery";
import { styles } from "./styles";

interface Props {
  offer: FbtOfferData;
  isTicked: boolean;
  /**
   * The last tile has nothing to be joined to and gets no plus sign.
   */
  isLast: boolean;
  onToggle: () => void;
  navigator: ScreenNavigator;
}

/** Where the amount alone takes all the room. */
const largest = 999.99;

/** A product to tick; its price and name lead to its page. */
export function OfferTile({ offer, isTicked, isLast, onToggle, navigator }: Props) {
  const { offer_code: offerCode, sku, title, brand, image_key, flags } = offer;
  const price = currentPrice(offer.price, offer.sale_price);
  // Serves both as the text and as the checkbox's label. A missing brand or title leaves no stray
  // space.
  const name = [brand, title].filter(Boolean).join(" ");
  // These are called without ThemeManager.icons in front, so they must not rely on "this".
  const { checkboxChecked, checkboxUnchecked, frequentlyBoughtPlus } = ThemeManager.icons;
  // The offer code goes into the query as well as into its own prop, so the page is asked for this
  // very offer and not just for the product.
  const openPage = () =>
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { unstructured: `${hitPath({ sku })}${offerQuery(offerCode)}`, offerCode },
    });
  // Prices above 999.99 lose their decimals to fit the narrow tile: 999.99 is shown with two,
  // 1234.5 with none. An unticked offer changes the style of its photo along with the checkbox.
  // ProductFlag is drawn in any case, with an empty list for offers that don't carry the flag.
  return (
    <View style={styles.place}>
      <View style={styles.tile}>
        <Touchable
          accessibilityLabel={name}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isTicked }}
          onPress={onToggle}
        >
          <View style={styles.picture}>
            <ImageCDN
              imageKey={image_key}
              resizeMode="contain"
              style={[styles.photo, !isTicked && styles.unticked]}
            />
            {Marketplace.isZarn() ? <View style={styles.tint} /> : null}
          </View>
          <Image source={isTicked ? checkboxChecked() : checkboxUnchecked()} style={styles.checkbox} />
        </Touchable>
        <Touchable accessibilityLabel={undefined} accessibilityRole="link" onPress={openPage}>
          <Price price={price} isCompact precision={amountOf(price) > largest ? 0 : 2} style={styles.price} />
          <Text style={styles.name} numberOfLines={3}>
            {name}
          </Text>
        </Touchable>
        <ProductFlag flags={ProductFlag.isFbz(flags) ? ["fbz"] : []} />
      </View>
      {isLast ? null : <Image source={frequentlyBoughtPlus()} style={styles.plus} />}
    </View>
  );
}
