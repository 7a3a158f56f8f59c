/*
 * Maps the widget types of the server to the components that draw them. HTModuleWrapper uses the
 * map twice, to leave out types that have no entry and to find the component of each row. A
 * component gets the widget as data together with the surroundings of the screen. Rows of stores,
 * products and orders all end in Cards, which adds the title and picks the direction; rows of
 * products pass through Products first, which decides between basket and link.
 */
import type { ComponentType } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTBasketHook } from "../basket/useHTBasket";
import type { HTStoreData } from "../catalog/HTStoreData";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { HTListModuleCardType, HTWidgetType } from "../codes";
import { htNavigation } from "../navigation/htNavigation";
import { HTSearchResultsListing } from "../search/HTSearchResultsListing";
import { HTStoreInfoHeader } from "../store/HTStoreInfoHeader";
import { HTSpacing } from "../theme/tokens";
import { HTBanner } from "../widgets/HTBanner";
import { HTCategoryGrid } from "../widgets/HTCategoryGrid";
import { HTDepartmentGrid } from "../widgets/HTDepartmentGrid";
import { HTModuleHeader } from "../widgets/HTModuleHeader";
import { HTStoreModule } from "../widgets/HTStoreModule";
import { HTListModule } from "./HTListModule";

/** What the rows need of the screen around them. */
export interface RowSurroundings extends Partial<HTBasketHook> {
  navigator: ScreenNavigator;
  /**
   * Without it Cards draws no title, even where the widget brings one.
   */
  showHeaders?: boolean;
  /** On a store's own page. */
  store?: HTStoreData;
  /** Remembers what is searched for. */
  onAddSearchQuery?: (query: string) => void;
}

/**
 * For most types data holds lists to draw. For StoreModule the widget is itself the store, which
 * is why the map casts it.
 */
interface RowProps extends RowSurroundings {
  data: HTWidgetData;
}

/**
 * Here type is the kind of card to draw, not the type of the widget, which stays in data.type.
 */
interface CardsProps extends RowProps {
  type: HTListModuleCardType;
  isColumn?: boolean;
  onViewAllPress?: () => void;
}

/**
 * Draws a titled row of cards, sideways unless isColumn is set. The three props taken out here
 * don't reach HTListModule through the spread; isColumn arrives there turned round, as horizontal.
 */
function Cards({ showHeaders, isColumn = false, onViewAllPress, ...props }: CardsProps) {
  const { stores, products, orders, moduleHeader } = props.data;
  // The first list that is present decides. If it is empty, or there is none, the whole row goes,
  // title included, so no header stands above nothing.
  if (!(stores ?? products ?? orders)?.length) return null;
  // The header offers "view all" just where a handler was given, so passing undefined is the way
  // to switch it off.
  return (
    <View style={styles.cards}>
      {showHeaders && moduleHeader?.titleText ? (
        <HTModuleHeader
          title={moduleHeader.titleText}
          showViewAll={onViewAllPress !== undefined}
          onViewAllPress={onViewAllPress}
          spacing={HTSpacing.level6}
        />
      ) : null}
      <HTListModule {...props} horizontal={!isColumn} />
    </View>
  );
}

/** Products go into the basket of the store whose page this is. Anywhere else they lead to their store. */
function Products(props: CardsProps) {
  const { data, store, navigator } = props;
  // The undefined values must come after the spread: they override basket handlers that the
  // surroundings may carry, so cards outside a store's page get none.
  if (!store) return <Cards {...props} incrementItemQty={undefined} decrementItemQty={undefined} />;
  const { products = [], moduleHeader, showViewMore } = data;
  const { storeCode } = store;
  // Hands over the products that this row already has, with the store's code and the row's title.
  const showAll = () =>
    htNavigation(navigator).goToStoreTopOffers({ products, storeCode, title: moduleHeader?.titleText });
  // The server decides through showViewMore whether the way to the full list is offered.
  return <Cards {...props} onViewAllPress={showViewMore ? showAll : undefined} />;
}

const { ShortStoreCard, MiniStoreCard, RegularStoreCard, NewStoreCard } = HTListModuleCardType;
const { RecentOrderCard, ProductCardRegular, ProductCardSlim } = HTListModuleCardType;

/**
 * Like the functions inside the map, this is created once when the module loads. Made during a
 * render, it would be a new component each time, and React would mount the row afresh.
 */
const Banners = (props: RowProps) => <HTBanner {...props} headerContStyles={styles.bannerHeader} />;
/**
 * The header is drawn from the store of the surroundings, not from the widget, so off a store's
 * page the row stays empty.
 */
const StoreHeader = ({ store, navigator }: RowProps) =>
  store ? <HTStoreInfoHeader store={store} navigator={navigator} /> : null;
/**
 * Also draws the single products that rowsOf finds among the widgets and wraps as a ProductModule
 * with one product.
 */
const RegularProducts = (props: RowProps) => <Products {...props} type={ProductCardRegular} />;

/** The rows by the type that the server sends. */
export const rowWidgets = new Map<string | undefined, ComponentType<RowProps>>([
  [HTWidgetType.Departments, HTDepartmentGrid],
  [HTWidgetType.DepartmentsNew, HTDepartmentGrid],
  [HTWidgetType.CampaignBanners, Banners],
  [HTWidgetType.PromotionBanners, Banners],
  [HTWidgetType.FeatureBanners, Banners],
  [
    HTWidgetType.SuperCategories,
    ({ data, store, navigator }) => (
      <HTCategoryGrid
        data={data}
        navigator={navigator}
        title={data.moduleHeader?.titleText ?? I18n.t("ht_store_categories")}
        storeCode={store?.storeCode}
      />
    ),
  ],
  [
    HTWidgetType.StoreModule,
    ({ data, navigator }) => (
      <View style={styles.store}>
        <HTStoreModule store={data as unknown as HTStoreData} navigator={navigator} />
      </View>
    ),
  ],
  [HTWidgetType.StoreHeader, StoreHeader],
  [HTWidgetType.StoreHeaderModule, StoreHeader],
  [
    HTWidgetType.SuggestionModule,
    ({ data, navigator, store, onAddSearchQuery }) => (
      <HTSearchResultsListing data={data.suggestions ?? []} {...{ navigator, store, onAddSearchQuery }} />
    ),
  ],
  [HTWidgetType.RecentOrders, (props) => <Cards {...props} type={RecentOrderCard} />],
  [HTWidgetType.TopOffers, (props) => <Cards {...props} type={ShortStoreCard} />],
  [HTWidgetType.StoreCarouselMini, (props) => <Cards {...props} type={MiniStoreCard} />],
  [HTWidgetType.NearbyStores, (props) => <Cards {...props} type={NewStoreCard} />],
  [HTWidgetType.StoreList, (props) => <Cards {...props} isColumn type={RegularStoreCard} />],
  [HTWidgetType.ProductTopOffers, RegularProducts],
  [HTWidgetType.ProductModule, RegularProducts],
  [HTWidgetType.GroupedProductsModule, (props) => <Products {...props} type={ProductCardSlim} />],
]);

/**
 * A long store list is one Cards row per store, so the vertical padding in cards also sets the
 * distance between neighbours: level4 below one and level4 above the next.
 */
const styles = StyleSheet.create({
  cards: { gap: HTSpacing.level5, paddingVertical: HTSpacing.level4 },
  store: { paddingHorizontal: HTSpacing.level6, paddingVertical: HTSpacing.level4 },
  bannerHeader: { marginBottom: 16 },
});
