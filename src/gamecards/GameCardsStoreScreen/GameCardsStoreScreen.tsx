/*
 * Shows a brand's cards in two columns and lets the customer narrow them by store, price and
 * search text. useBrand supplies the brand, an effect derives the starting filters from it, and
 * getFlatListData turns brand, filters and search into the list. The filter screen gets the
 * current choice and reports a new one through onApply, which changes the state here and so the
 * list. A press on a card opens its details with what that screen needs, taken from the list item.
 */
import { useEffect, useMemo, useState } from "react";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Price } from "../../kit/Price";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { isAmount } from "../../utils/isAmount";
import { creamOptions } from "../creamOptions";
import { NoResults } from "../NoResults";
import { BrandHeader } from "./BrandHeader";
import {
  fullPriceRange,
  type GameCardListItem,
  type GameCardStoreFilter,
  getFlatListData,
  initializeSelectedStoresFilter,
  type SelectedPrice,
} from "./cardList";
import { styles } from "./styles";
import { type BrandSource, useBrand } from "./useBrand";

export type GameCardsStoreScreenProps = ScreenProps & BrandSource;

/** All cards of a brand, from all of its regions. */
export const GameCardsStoreScreen: ScreenComponent<GameCardsStoreScreenProps> = (props) => {
  const { navigator } = props;
  const { data, screenState, load } = useBrand(props);
  // There is no data until the brand has arrived, so these may be undefined, and the code below
  // has to check for it.
  const { brand, maxQuantity, itemVatMessage } = data ?? {};
  // Undefined means not set up yet, which differs from an empty choice: the list isn't worked out
  // until both filters exist.
  const [selectedStores, setSelectedStores] = useState<readonly GameCardStoreFilter[]>();
  const [selectedPrice, setSelectedPrice] = useState<SelectedPrice>();
  const [search, setSearch] = useState("");
  // Kept in state so that the filter button and the cards share one guard across renders, and a
  // quick second tap doesn't open another screen.
  const [taps] = useState(() => oneAtATime(navigator));

  // A new brand resets stores and price, since choices made for another brand wouldn't fit its
  // stores or range. The search text is kept. The effect runs after the render that brings the
  // brand, so that render still lacks the filters and shows the loader.
  useEffect(() => {
    if (!brand) return;
    setSelectedStores(initializeSelectedStoresFilter(brand));
    setSelectedPrice(fullPriceRange(brand));
  }, [brand]);

  // Undefined and an empty list mean different things to ListEmptyComponent: the first shows the
  // loader, the second says that nothing was found. Returning [] too early would flash "nothing
  // found" before the filters are set.
  const cards = useMemo(
    () =>
      brand && selectedStores && selectedPrice
        ? getFlatListData(brand, selectedStores, selectedPrice, search)
        : undefined,
    [brand, selectedStores, selectedPrice, search],
  );

  const openFilters = () => {
    // A press before the filters are set up does nothing, and the check also narrows the types for
    // the props below.
    if (!brand || !selectedStores || !selectedPrice) return;
    void taps.showModal({
      screen: "zarn.GameCardsFiltersScreen",
      passProps: {
        stores: selectedStores,
        price: selectedPrice,
        priceRange: fullPriceRange(brand),
        // The search text isn't part of this, so it goes on applying together with the new stores
        // and price.
        onApply: (stores, price) => {
          setSelectedStores(stores);
          setSelectedPrice(price);
        },
      },
    });
  };
  // Renames the flat list item's fields to those of the details screen, for example cardId to
  // cardCode and cardPrice to price. maxQuantity and itemVatMessage come from the loaded data and
  // not from the item.
  const openCard = (item: GameCardListItem) =>
    void taps.push({
      screen: "zarn.GameCardsOrderDetailsScreen",
      passProps: {
        brandName: item.brandName,
        gameCard: {
          cardCode: item.cardId,
          name: item.cardName,
          imageUrl: item.cardImageUrl,
          price: item.cardPrice,
          vatAmount: item.cardVatAmount,
          vatPercentage: item.cardVatPercentage,
        },
        storeName: item.storeName,
        storeImageUrl: item.storeImageUrl,
        maxQuantity,
        howToRedeem: item.howToRedeem,
        tnc: item.tnc,
        description: item.description,
        itemVatMessage,
      },
    });
  // The content is a function, so FeedbackView decides by screenState when it is built. The button
  // of the error view calls load again.
  return (
    <FeedbackView
      state={screenState}
      style={styles.screen}
      errorView={{ message: I18n.t("common_something_went_wrong"), buttonAction: () => void load() }}
    >
      {() => (
        <ScreenView style={styles.screen}>
          <BrandHeader brand={brand} onSearch={setSearch} onOpenFilters={openFilters} />
          <FlatList
            data={cards}
            numColumns={2}
            initialNumToRender={20}
            offsetHeader="none"
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ cardId }) => cardId}
            columnWrapperStyle={styles.row}
            contentContainerStyle={styles.cards}
            ListEmptyComponent={cards ? <NoResults /> : <Loader style={styles.loader} />}
            renderItem={({ item }) => (
              <Touchable
                accessibilityLabel={undefined}
                activeOpacity={0.3}
                onPress={() => openCard(item)}
                style={styles.card}
              >
                <Image source={item.cardImageUrl} resizeMode="contain" style={styles.picture} />
                <Text allowFontScaling style={styles.name}>
                  {item.cardName}
                </Text>
                {isAmount(item.cardPrice) ? (
                  <Price price={item.cardPrice} precision={2} style={styles.price} />
                ) : null}
              </Touchable>
            )}
          />
        </ScreenView>
      )}
    </FeedbackView>
  );
};

GameCardsStoreScreen.options = () => creamOptions(I18n.t("gm_c_landing_screen_title"));
