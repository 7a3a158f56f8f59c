/*
 * Draws one recommended product: a picture with its badges and the plus on top, and prices and
 * title beneath. It holds no state; the carousel tells it whether it is being added and whether
 * the plus may be pressed, and both presses go back through callbacks. The plus and the words are
 * separate touchables, so adding and opening do not get in each other's way.
 */
import { View } from "react-native";
import { PriceDiscountUtil } from "../../../../../src/device/PriceDiscountUtil";
import { I18n } from "../../../../../src/i18n/I18n";
import { Discount } from "../../../../../src/kit/Discount";
import { Image } from "../../../../../src/kit/Image";
import { ImageCDN } from "../../../../../src/kit/ImageCDN";
import { Loader } from "../../../../../src/kit/Loader";
import { Price } from "../../../../../src/kit/Price";
import type { CatalogHit } from "../../../../../src/kit/ProductBox/CatalogHit";
import { ProductFlag } from "../../../../../src/kit/ProductFlag";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { currentPrice } from "../../../../../src/utils/currentPrice";
import { sizes, styles } from "./styles";

interface Props {
  product: CatalogHit;
  /** Its own press is under way, or that of any tile. */
  isAdding: boolean;
  /**
   * Holds back the plus alone; the words still open the product's page while something is being
   * added.
   */
  isDisabled: boolean;
  onAdd: () => void;
  onPress: () => void;
}

/** A small tile: the plus adds one, and the words lead to the product's page. */
export function ProductTile({ product, isAdding, isDisabled, onAdd, onPress }: Props) {
  const { price, sale_price: salePrice, image_key, flags, brand, name } = product;
  // The same size goes to the picture and to the box around it, so the badges and the plus, which
  // are placed absolutely, sit on the picture's corners.
  const { tile, picture } = sizes();
  // The check for undefined comes first, so the discount badge and the struck-through old price
  // are drawn only where there is a price to compare with.
  const isDiscounted = price !== undefined && PriceDiscountUtil.shouldShowDiscount(price, salePrice);
  // A missing brand or name leaves no stray space. The title is also part of the plus's
  // accessibility label, since "+" alone does not say what is added.
  const title = [brand, name].filter(Boolean).join(" ");
  const { dailyInstantTag } = ThemeManager.icons;
  return (
    <View style={{ width: tile }}>
      <View style={picture}>
        <ImageCDN imageKey={image_key} resizeMode="contain" style={picture} />
        {isDiscounted ? (
          <Discount price={price} salePrice={salePrice} hideOffText style={styles.discount} />
        ) : null}
        {ProductFlag.isInstant(flags) ? <Image source={dailyInstantTag()} style={styles.instant} /> : null}
        <Touchable
          accessibilityLabel={`${I18n.t("add_to_cart")}: ${title}`}
          disabled={isDisabled}
          onPress={onAdd}
          style={styles.add}
        >
          {isAdding ? (
            <Loader size={26} color={ThemeManager.colors.whiteColor()} />
          ) : (
            <Text style={styles.plus}>+</Text>
          )}
        </Touchable>
      </View>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityRole="link"
        onPress={onPress}
        style={styles.words}
      >
        <View style={styles.prices}>
          <Price price={currentPrice(price, salePrice)} isCompact style={styles.price} />
          {isDiscounted ? <Price price={price} isCompact style={styles.oldPrice} /> : null}
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {title}
        </Text>
      </Touchable>
    </View>
  );
}
