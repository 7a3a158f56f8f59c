/*
 * Shows the cart's gift offers below a common header, in one of three layouts: a slider for
 * several offers in the main shop, a plain box for a single one there, and a free scrolling row in
 * the other shops. The list that holds the row reports through the ref whether the row is in view,
 * and the slider reports its current page. Both are kept as state and together decide which card
 * may play its unlock animation.
 */
import { type Ref, useImperativeHandle, useState } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Slider } from "../../kit/Slider";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { CartData } from "../CartData";
import { CartFreebiesItem } from "../CartFreebiesItem";
import { FreebieHeader } from "../FreebieHeader";

export interface CartFreebiesProps {
  /** For the list that shows the row. */
  ref?: Ref<ViewableRow>;
  /**
   * Missing data and an empty list of offers both render nothing.
   */
  cartFreebies?: CartData["cartFreebies"];
  navigator: ScreenNavigator;
}

/** What the customer gets for nothing, or could. */
export function CartFreebies({ ref, cartFreebies, navigator }: CartFreebiesProps) {
  const offers = present(cartFreebies?.offers);
  // Starts false, so no animation is allowed until the list has reported the row as visible.
  const [isSeen, setSeen] = useState(false);
  // Only the slider changes it. In the other layouts it stays 0, which is the index of a single
  // card.
  const [page, setPage] = useState(0);
  // The state setter itself serves as the handle's method. React keeps setters stable, so the
  // empty dependency list never leaves an outdated one behind. The call stands above the early
  // return to keep the order of hooks the same.
  useImperativeHandle(ref, () => ({ onViewableChanged: setSeen }), []);
  if (offers.length === 0) return null;

  const { screenWidth, cartFreebiesItemWidth } = ThemeManager.metrics;
  const isMain = Marketplace.isZarn();
  const isSingle = offers.length === 1;
  // On page 1 of three offers, only the card with index 1 gets showUnlockAnimation, and only while
  // the row is seen; the others wait until they are swiped to.
  const cards = offers.map((item, index) => (
    <CartFreebiesItem
      key={index}
      item={item}
      navigator={navigator}
      showUnlockAnimation={isSeen && index === page}
      style={isMain ? styles.slide : { width: cartFreebiesItemWidth(offers.length) }}
    />
  ));
  // On a screen 390 wide a slide measures 390 - 30 = 360, the same as the main card's own width.
  // With 15 of padding on the left, 15 remain on the right. Changing one of these numbers means
  // changing the card's width, too.
  return (
    <View style={styles.band}>
      <FreebieHeader
        title={I18n.t("cart_freebies_title")}
        linkUrl={cartFreebies?.linkUrl}
        navigator={navigator}
      />
      {isMain && !isSingle ? (
        <View style={styles.slider}>
          <Slider
            views={cards}
            isSlideSizeScrolling
            itemWidth={screenWidth() - 30}
            slideSpacing={20}
            sliderLeftPadding={15}
            onVisibleSlideChange={setPage}
            indicatorStyle={styles.dot}
            pagerStyle={styles.dots}
          />
        </View>
      ) : isMain ? (
        <View style={styles.single}>{cards}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {cards}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * A function, so that the shop is looked up when a style asks for it and not when the module
 * loads.
 */
const isClear = () => Marketplace.isDaily();

/**
 * In the daily shop the band has no visible border or background of its own, and the outer margin
 * of 10 below takes the place of the inner padding of 13.
 */
const styles = StyleSheet.create({
  band: {
    marginTop: 10,
    marginBottom: () => (isClear() ? 10 : 0),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: () => (isClear() ? "transparent" : "$borderColor"),
    backgroundColor: () => (isClear() ? "transparent" : "$whiteColor"),
  },
  slider: { paddingTop: 12, paddingBottom: 30, backgroundColor: "$whiteColor" },
  /** The slider keeps the distance. */
  slide: { marginEnd: 0 },
  dots: { position: "absolute", bottom: -20, paddingVertical: 0 },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4 },
  single: { paddingStart: 15, paddingTop: 12, paddingBottom: 12 },
  cards: {
    gap: "$cartFreebiesItemSpacing",
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: () => (isClear() ? 0 : 13),
  },
});
