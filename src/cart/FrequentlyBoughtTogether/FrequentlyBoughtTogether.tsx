/*
 * Shows the offers bought along with a product as tiles to tick, and puts the ticked ones into the
 * cart with a single request. One state object drives it: pressing the button sets loading, the
 * action's callback ends it, and a success shows for three seconds before the state starts over.
 * Impressions depend on the surrounding list, which reports through the ref whether the row is on
 * the screen; until then no tile counts as seen.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { ProductImpressionTracker } from "../../analytics/ProductImpressionTracker";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { OptimizedFlatList } from "../../kit/OptimizedFlatList";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { Text } from "../../kit/Text";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { FbtOfferData } from "../../product/ProductDetailData";
import { useAppDispatch } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CartActions } from "../CartActions";
import { OfferTile } from "./OfferTile";
import { styles } from "./styles";
import { impressionOf, trackAdding } from "./tracking";

export interface FrequentlyBoughtTogetherProps {
  /** For the list that shows the row. */
  ref?: Ref<ViewableRow>;
  fbtOffers?: readonly FbtOfferData[];
  navigator: ScreenNavigator;
  parentContext?: ParentContext;
  buyDisabled?: boolean;
  storeCode?: string;
  parentSku?: string;
  canonicalUrl?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Keeps the codes taken out rather than those chosen, so that all offers start ticked without
 * knowing them here.
 */
const initialState = { isLoading: false, isAddedToCart: false, isViewable: false, unticked: [] as string[] };
const addedTime = 3000;
/** Of a tile with its plus sign. */
const widthOfOne = 106;

/** What others buy with the product, for the cart in one press. */
export function FrequentlyBoughtTogether(props: FrequentlyBoughtTogetherProps) {
  const { ref, navigator, parentContext, buyDisabled, storeCode, parentSku, canonicalUrl } = props;
  const offers = present(props.fbtOffers);
  const dispatch = useAppDispatch();
  const [state, setState] = useState(initialState);
  const { isLoading, isAddedToCart, isViewable, unticked } = state;
  // Merges into the state as it is at that moment. The answer to a request comes much later than
  // the render that sent it, and ticks changed meanwhile must not be overwritten.
  const change = (changed: Partial<typeof initialState>) => setState((now) => ({ ...now, ...changed }));

  // The cleanup stops the timer if the component goes away before the time is up.
  useEffect(() => {
    if (!isAddedToCart) return undefined;
    const reset = setTimeout(() => setState(initialState), addedTime);
    return () => clearTimeout(reset);
  }, [isAddedToCart]);

  // Made once in the initializer and kept for the component's life, so that it can remember what
  // was tracked; the effect below ends it on unmount.
  const [impressions] = useState(() => new ProductImpressionTracker());
  useEffect(() => () => impressions.destroy(), [impressions]);
  const isCounted = isViewable && Marketplace.isZarn();
  const trackOffer = (index: number) => {
    const offer = offers[index];
    if (isCounted && offer) impressions.track(impressionOf(offer, index, { parentSku, canonicalUrl }));
  };
  // Has no dependency list, so it runs after every render, including the one in which the row
  // becomes viewable. It repeats itself freely and leaves it to the tracker to count an offer
  // once. A screen 375 wide holds 3 whole tiles of 106; tiles scrolled into view later are tracked
  // by the list's visibility callback.
  useEffect(() => {
    const shown = Math.floor(ThemeManager.metrics.screenWidth() / widthOfOne);
    for (const index of offers.slice(0, shown).keys()) trackOffer(index);
  });
  // The handle needs no dependencies, as it reads nothing from a render and only updates the state
  // from its latest value.
  useImperativeHandle(
    ref,
    () => ({ onViewableChanged: (isSeen) => setState((now) => ({ ...now, isViewable: isSeen })) }),
    [],
  );

  // Must stay below the hooks, which have to run in the same number whether or not there are
  // offers.
  if (offers.length === 0) return null;
  const ticked = offers.filter(({ offer_code }) => !unticked.includes(offer_code));
  // With "b" unticked, toggling "b" gives an empty list again and toggling "c" gives "b" and "c".
  // Offers that share a code are ticked together.
  const toggle = (code: string) =>
    change({
      unticked: unticked.includes(code) ? unticked.filter((one) => one !== code) : [...unticked, code],
    });
  // Loading is set before the dispatch, so an answer given at once is not overwritten by it. Only
  // an explicit true counts as success; onDone without an argument ends the loading and keeps the
  // ticks. Tracking looks up each offer in the full list, so positions match those of the
  // impressions.
  const buyTogether = () => {
    change({ isLoading: true });
    const onDone = (isDone?: true) => change({ isLoading: false, isAddedToCart: isDone === true });
    const codes = ticked.map(({ offer_code }) => offer_code);
    dispatch(CartActions.addMultipleProducts(codes, { parentContext }, onDone));
    for (const offer of ticked) trackAdding(offer, offers.indexOf(offer), { parentSku, storeCode });
  };

  const isDisabled = ticked.length === 0 || Boolean(buyDisabled);
  // The list is given unticked as extra data because the offers themselves don't change when one
  // is ticked, and the tiles would not be drawn anew. After a success the button is disabled but
  // takes the added style in place of the disabled one, so that it reads as a confirmation.
  return (
    <View style={[styles.block, props.style]}>
      <Text style={styles.title} accessibilityRole="header">
        {I18n.t("frequently_bought_together_pdp")}
      </Text>
      <OptimizedFlatList
        horizontal
        data={offers}
        extraData={unticked}
        initialItemWidth={widthOfOne}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        onItemVisibilityChange={(isSeen, index) => isSeen && trackOffer(index)}
        keyExtractor={({ offer_code }, index) => `${offer_code}-${index}`}
        renderItem={({ item, index }) => (
          <OfferTile
            offer={item}
            isTicked={ticked.includes(item)}
            isLast={index === offers.length - 1}
            onToggle={() => toggle(item.offer_code)}
            navigator={navigator}
          />
        )}
      />
      <Button
        title={
          isAddedToCart
            ? I18n.t("added_to_cart")
            : I18n.t("frequently_bought_buy_together", { count: ticked.length })
        }
        isLoading={isLoading}
        disabled={isAddedToCart || isDisabled}
        onPress={buyTogether}
        loaderColor={ThemeManager.colors.whiteColor()}
        renderBefore={() =>
          isAddedToCart ? <Image source={ThemeManager.icons.addedToCart()} style={styles.addedIcon} /> : null
        }
        style={[styles.button, isAddedToCart ? styles.added : isDisabled && styles.disabled]}
        textStyle={[styles.buttonText, isAddedToCart && styles.addedText]}
      />
    </View>
  );
}
