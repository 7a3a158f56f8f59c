/*
 * Says how many other offers there are for the chosen variant and from what price, with a button
 * to a screen that compares them. Without other offers it renders nothing. It keeps no state: the
 * chosen offer comes from the parent, and onSelectOffer is handed on to the pushed screen, so a
 * choice made there goes straight back to the parent.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { Text } from "../../kit/Text";
import type { CountrySettings } from "../../marketplace/settings";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { currentPrice } from "../../utils/currentPrice";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import { cityNameOf } from "../cityNameOf";
import type { OfferData, ProductData, ProductVariant } from "../ProductDetailData";
import type { OverallRating } from "../reviewsOfProduct";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  variant?: ProductVariant;
  product: ProductData;
  /** The chosen one. */
  offer?: OfferData;
  /**
   * Not called in this component, only passed on to the screen with the offers.
   */
  onSelectOffer: (offer: OfferData) => void;
  /**
   * Needed only to name the city of delivery for that screen.
   */
  country: CountrySettings;
  reviews: OverallRating;
  parentContext?: ParentContext;
  storeCode?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Prices may be numbers or texts, so each goes through toAmount before they are compared: 1300 and
 * "1,250.50" give 1250.5. Missing amounts have to go first, as a single undefined would make the
 * minimum NaN. The list must not be empty, since Math.min of nothing is Infinity; the early return
 * in Offers sees to that.
 */
const cheapestOf = (offers: readonly OfferData[]) =>
  Math.min(...present(offers.map(({ price, sale_price }) => toAmount(currentPrice(price, sale_price)))));

/** That others sell the same thing, from what price, and the way to compare them. */
export const Offers = memo(function Offers(props: Props) {
  const { navigator, variant, product, offer, reviews, wrapperStyle, style } = props;
  const offers = variant?.offers ?? [];
  // Compared by code and not by object, so the chosen offer is recognised even in another copy.
  // While none is chosen, each offer that has a code counts as another one.
  const others = offers.filter(({ offer_code }) => offer_code !== offer?.offer_code);
  if (others.length === 0) return null;

  // The screen gets all the offers, the chosen one included, while the row counts only the others:
  // with three offers the text says 2 and the screen receives 3.
  const showOffers = () =>
    void navigator.push({
      screen: "zarn.ProductOffersScreen",
      passProps: {
        offers,
        selectedOffer: offer,
        deliveryCityName: cityNameOf(props.country, product),
        productOverview: {
          imageKey: product.image_keys[0],
          brand: product.brand,
          title: product.product_title,
          reviewsOverview: reviews,
        },
        parentContext: props.parentContext,
        storeCode: props.storeCode,
        onSelectOffer: props.onSelectOffer,
      },
    });

  // The wrapperStyle goes to the outer view, while style goes to the row and comes after its own,
  // so it can override them.
  return (
    <View style={wrapperStyle}>
      <View style={[styles.row, style]}>
        <View style={styles.badge}>
          <Image source={ThemeManager.icons.seller()} style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <Text allowFontScaling style={styles.text}>
            {I18n.t("other_offers_from", { count: others.length })}
          </Text>
          <Price price={cheapestOf(others)} style={styles.price} />
        </View>
        <Button
          title={I18n.t("other_offers_view")}
          onPress={showOffers}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </View>
  );
});
