/*
 * Shows what comes free with an offer in one of three forms: a row for a single freebie, one card
 * by itself, or a slider of cards. Freebie picks the form from its props. The card and the row
 * both take their press handler from openFreebie, and where that gives undefined the press is
 * switched off.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Price } from "../../kit/Price";
import { Slider } from "../../kit/Slider";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { openProduct } from "../openProduct";
import type { FreebieData } from "../ProductDetailData";
import { cardWidth, sliderActiveIndicatorStyle, sliderIndicatorStyle, styles } from "./styles";

interface Props {
  /** All that comes with an offer. */
  zarnFreebies?: readonly FreebieData[];
  /** The one thing that comes with it. */
  freebie?: FreebieData;
  navigator: ScreenNavigator;
}

/** What the customer gets for nothing with the offer. */
export const Freebie = memo(function Freebie({ zarnFreebies = [], freebie, navigator }: Props) {
  // The single freebie wins: when both props are given, the list is not shown.
  if (freebie) return <FreebieRow freebie={freebie} navigator={navigator} />;
  // The offer code serves as React's key, with the position as fallback, so codes must not repeat
  // within the list. The default of an empty list covers undefined, but a null would throw here.
  const cards = zarnFreebies.map((entry, index) => (
    <FreebieCard key={entry.offer_code ?? index} freebie={entry} navigator={navigator} />
  ));
  // No cards show nothing, and one card stands in a plain view with its own margins. The slider
  // starts from two.
  if (cards.length < 2) return cards.length > 0 ? <View style={styles.single}>{cards}</View> : null;
  // cardWidth is called during the render, so the slides follow the screen width of that moment.
  // The left padding of 15 is half of the 30 that cardWidth leaves free.
  return (
    <Slider
      isSlideSizeScrolling
      views={cards}
      itemWidth={cardWidth()}
      slideSpacing={10}
      sliderLeftPadding={15}
      shouldShowPageIndicator
      indicatorStyle={sliderIndicatorStyle}
      activeIndicatorStyle={sliderActiveIndicatorStyle}
    />
  );
});

interface EntryProps {
  freebie: FreebieData;
  navigator: ScreenNavigator;
}

/**
 * Gives a handler, or undefined for a freebie without a SKU, which has no product to open. Callers
 * test the result itself, so it must not become a function that does nothing.
 */
const openFreebie = ({ freebie: { sku, offer_code }, navigator }: EntryProps) =>
  sku ? () => openProduct(navigator, sku, offer_code) : undefined;

/**
 * Without a handler the card loses its "view" line as well as its press. The badge comes after the
 * touchable, outside of it, so it is drawn over the card's corner and takes no part in the press.
 */
function FreebieCard(props: EntryProps) {
  const { title, description, image_key } = props.freebie;
  const open = openFreebie(props);
  return (
    <View style={styles.frame}>
      <Touchable accessibilityLabel={undefined} disabled={!open} onPress={open} style={styles.card}>
        <ImageCDN imageKey={image_key} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          <Text allowFontScaling numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling numberOfLines={2} style={styles.description}>
            {description}
          </Text>
          {open ? (
            <View style={styles.action}>
              <Text allowFontScaling style={styles.actionText}>
                {I18n.t("freebie_view")}
              </Text>
              <Image source={ThemeManager.icons.arrowRightBlue()} style={styles.arrow} />
            </View>
          ) : null}
        </View>
      </Touchable>
      <Image source={ThemeManager.images.freebieBadgeIcon()} style={styles.badge} />
    </View>
  );
}

/**
 * Unlike the card it shows brand and price, and no description. The price is struck through by its
 * style and is left out when it is missing or 0.
 */
function FreebieRow(props: EntryProps) {
  const { brand, title, image_key, price } = props.freebie;
  const open = openFreebie(props);
  return (
    <Touchable accessibilityLabel={undefined} disabled={!open} onPress={open} style={styles.row}>
      <ImageCDN imageKey={image_key} resizeMode="contain" style={styles.smallPicture} />
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.brand}>
          {brand}
        </Text>
        <Text allowFontScaling numberOfLines={2}>
          {title}
        </Text>
        <Text allowFontScaling style={styles.free}>
          <Text style={styles.bold}>{I18n.t("freebie_free")}</Text> {I18n.t("freebie_with_offer")}
        </Text>
        {price ? <Price price={price} style={styles.price} /> : null}
      </View>
      <View style={styles.label}>
        <Text style={styles.labelText}>{I18n.t("freebie_free")}</Text>
      </View>
    </Touchable>
  );
}
