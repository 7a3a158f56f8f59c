/*
 * Lists other ways to buy a product, each with a logo, a delivery estimate and, if known, a price
 * with its discount. BuyingOption draws an Option per entry and decides where a press leads: to
 * the caller's callback or to a deep link sent through EventEmitter. lookOf picks the logo and
 * colours from the option's codes. An overloaded option is covered and can't be pressed.
 */
import { I18nManager, type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../platform";
import config from "../../../api/altConfig";
import { PriceDiscountUtil } from "../../../device/PriceDiscountUtil";
import { I18n } from "../../../i18n/I18n";
import { HtmlView } from "../../../kit/HtmlView";
import { Image, type ImageSource } from "../../../kit/Image";
import { PriceDiscounted } from "../../../kit/Price";
import { hitPath } from "../../../kit/ProductBox/hitPath";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { EventEmitter } from "../../../links/EventEmitter";
import { ThemeManager } from "../../../theme/ThemeManager";
import { hostOf } from "../../../utils/hostOf";
import { offerQuery } from "../../../utils/offerQuery";
import type { BuyingOptionData } from "../../ProductDetailData";
import { DartexHighLoad } from "../DartexHighLoad";
import { dartexText, expressText, styles } from "./styles";

export interface BuyingOptionProps {
  sku: string;
  buyingOptions: readonly BuyingOptionData[];
  /** Opens the product with the chosen option's offer. */
  loadBuyingOption?: (sku: string, offerCode: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** What each way of buying looks like; one that isn't known stands for the main shop. */
function lookOf({ mp_code, code }: BuyingOptionData): {
  logo: ImageSource;
  /**
   * The gradient's two colours, the tinted one first; Option places it where reading starts.
   */
  ground: readonly [string, string];
} {
  const { images, colors } = ThemeManager;
  // Either field is enough to count as instant. Everything else, "dartex" included, gets the
  // express look; what sets "dartex" apart is the style of its estimate in Option.
  if (mp_code === "zarninstant" || code === "instant") {
    return { logo: images.instantLogo(), ground: [colors.lightPurpleColor(), colors.whiteColor()] };
  }
  return { logo: images.expressFilter(), ground: [colors.dartexYellowColor(), colors.whiteColor()] };
}

/** The same product with other deliveries and from other marketplaces. */
export function BuyingOption({ sku, buyingOptions, loadBuyingOption, style }: BuyingOptionProps) {
  // An option without its own sku uses the product's, and one without an offer code passes on an
  // empty string.
  const open = ({ link_url: link, sku: ownSku = sku, offer_code: offerCode = "" }: BuyingOptionData) => {
    // An option's own link wins over the callback. An empty link counts as none, here and in the
    // || below.
    if (!link && loadBuyingOption) return loadBuyingOption(ownSku, offerCode);
    // Reached with a link, or when the caller gave no callback. The product address is built in
    // either case but used only without a link.
    const product = `zarn://${hostOf(config.productionBaseUrl)}${hitPath({ sku: ownSku })}/${offerQuery(offerCode)}`;
    EventEmitter.handleDeepLink({ link: link || product, payload: "inAppDeepLink" });
  };
  // Keyed by index, since several options can carry the same sku. The rule stands before each
  // entry but the first: three options have two rules.
  return (
    <View style={[styles.list, style]}>
      {buyingOptions.map((option, index) => (
        <View key={index}>
          {index > 0 ? <View style={styles.rule} /> : null}
          <Option option={option} onPress={() => open(option)} />
        </View>
      ))}
    </View>
  );
}

function Option({ option, onPress }: { option: BuyingOptionData; onPress: () => void }) {
  const { price, sale_price: salePrice, estimation_text: estimate, is_overloaded: isOverloaded } = option;
  const { logo, ground } = lookOf(option);
  const { Gradient } = platform.views;
  // Gradient coordinates don't turn with the layout direction by themselves, so right-to-left runs
  // from x = 1 to 0 and the tint stays at the reading start.
  const [start, end] = I18nManager.isRTL ? [1, 0] : [0, 1];
  // Without a price the whole price line is left out, discount included. DartexHighLoad comes last
  // so that it is drawn over the rest of the row.
  return (
    <Touchable accessibilityLabel={undefined} disabled={isOverloaded} onPress={onPress} style={styles.option}>
      <View style={styles.content}>
        <View style={styles.line}>
          <Gradient colors={ground} start={{ x: start, y: 0 }} end={{ x: end, y: 0 }} style={styles.pill}>
            <Image source={logo} resizeMode="contain" style={styles.logo} />
          </Gradient>
          <HtmlView value={estimate} stylesheet={option.code === "dartex" ? dartexText : expressText} />
        </View>
        {price === undefined ? null : (
          <View style={styles.line}>
            <PriceDiscounted
              price={price}
              salePrice={salePrice}
              salePriceStyle={styles.price}
              saleCurrencyStyle={styles.price}
              priceStyle={styles.price}
            />
            {PriceDiscountUtil.shouldShowDiscount(price, salePrice) ? (
              <Text style={styles.discount}>
                {I18n.t("off", { value: PriceDiscountUtil.getDiscountPercent(price, salePrice) })}
              </Text>
            ) : null}
          </View>
        )}
      </View>
      <Image source={ThemeManager.icons.arrowRight()} style={styles.chevron} />
      {isOverloaded ? <DartexHighLoad /> : null}
    </Touchable>
  );
}
