/*
 * Draws a pressable block that names an offer's seller, with the offer's note below it. On Zarn it
 * adds a logo, the score and the figures, and a press opens the seller's profile; elsewhere a
 * press goes through BrandUtil. The ratings arrive inside the offer, so nothing is fetched here.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { OfferData, ProductData } from "../../product/ProductDetailData";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { BrandUtil } from "../BrandUtil";
import { SellerFigure } from "./SellerFigure";
import { SellerScore } from "./SellerScore";
import { styles } from "./styles";

export interface SellerProps {
  /** The chosen one; its seller is shown. */
  offer?: OfferData;
  navigator: ScreenNavigator;
  /** Of the page, where it belongs to a store. */
  storeCode?: string;
  isZuviraSelected?: boolean;
  parentContext?: ParentContext;
  /** Says who it is and no more. */
  isShort?: boolean;
  product?: ProductData;
  recommendationToken?: string;
  /**
   * Goes on the outer view, which holds the note too, while containerStyle goes on the pressable
   * part alone.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The offer and product travel along because OfferBar, which takes the same props, draws nothing
 * without them. The parent context is copied and its plx replaced, so the caller's object stays as
 * it was.
 */
function openProfile({ offer, navigator, parentContext, product, ...rest }: SellerProps): void {
  const { storeCode, isZuviraSelected, recommendationToken } = rest;
  void navigator.push({
    screen: "zarn.SellerScreen",
    passProps: {
      partnerCode: offer?.partner_code,
      offer,
      storeCode,
      isZuviraSelected,
      recommendationToken,
      product,
      parentContext: { ...parentContext, plx: "page_detail" },
      source: "pdp",
    },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
}

/** Who sells the offer, how well, and the way to more of theirs. */
export function Seller(props: SellerProps) {
  const { offer, navigator, storeCode, isShort, style, containerStyle } = props;
  // Past this point the offer is known to exist, which the lines below rely on.
  if (!offer?.store_name) return null;
  const { store_name: name, store_code: sellerCode, note, assets } = offer;
  const ratings = offer.partner_ratings_sellerlab;
  const isZarn = Marketplace.isZarn();
  // Metrics come first and badges after them, so two metrics and one badge make three figures. The
  // list is empty off Zarn and in the short form, which also keeps the figures' row and its top
  // margin away.
  const figures = isZarn && !isShort ? [...present(ratings?.metrics), ...present(ratings?.badges)] : [];
  // Off Zarn two codes are passed on: first the seller's own from the offer, then that of the
  // page.
  const open = () =>
    isZarn ? openProfile(props) : BrandUtil.goToBrand(navigator, sellerCode ?? "", storeCode);

  return (
    <View style={style}>
      <Touchable accessibilityLabel={undefined} activeOpacity={1} onPress={open} style={containerStyle}>
        <View style={styles.row}>
          {isZarn && (
            <Image
              source={assets?.logo || ThemeManager.icons.sellerLogo()}
              resizeMode="contain"
              style={styles.logo}
            />
          )}
          <View style={styles.texts}>
            <Text allowFontScaling style={styles.soldBy}>
              {I18n.t("sold_by")} <Text style={styles.name}>{name}</Text>
            </Text>
            {isZarn && (
              <SellerScore rating={ratings?.partner_rating} positive={ratings?.positive_seller_rating} />
            )}
          </View>
          <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
        </View>
        {figures.length > 0 && (
          <View style={styles.figures}>
            {figures.map((figure, index) => (
              <SellerFigure key={figure.metric ?? index} figure={figure} isAlone={figures.length === 1} />
            ))}
          </View>
        )}
      </Touchable>
      {note && !isShort ? (
        <Text allowFontScaling selectable style={styles.note}>
          {note}
        </Text>
      ) : null}
    </View>
  );
}
