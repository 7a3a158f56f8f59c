import { type ComponentType, type ReactElement, useEffectEvent, useMemo, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { ErrorBoundary } from "../../../src/kit/ErrorBoundary";
import { FlatList } from "../../../src/kit/FlatList";
import { Loader } from "../../../src/kit/Loader";
import { ScrollPositionProvider } from "../../../src/kit/ScrollPositionProvider";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTBasketHook } from "../basket/useHTBasket";
import type { HTStoreData } from "../catalog/HTStoreData";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { HTListModuleCardType, HTWidgetType } from "../codes";
import { HTLoader } from "../kit/HTLoader";
import { HTStoreInfoHeader } from "../store/HTStoreInfoHeader";
import { DeviceHeight, HTColors, HTSpacing } from "../theme/tokens";
import { HTBanner } from "../widgets/HTBanner";
import { HTCategoryGrid } from "../widgets/HTCategoryGrid";
import { HTDepartmentGrid } from "../widgets/HTDepartmentGrid";
import { HTModuleHeader } from "../widgets/HTModuleHeader";
import { HTStoreModule } from "../widgets/HTStoreModule";
import { HTListModule } from "./HTListModule";
import { rowsOf } from "./rowsOf";

/** What the rows need of the screen around them. */
interface Surroundings extends Partial<HTBasketHook> {
  navigator: ScreenNavigator;
  showHeaders?: boolean;
  /** On a store's own page. */
  store?: HTStoreData;
  /** Remembers what is searched for. */
  onAddSearchQuery?: (query: string) => void;
}

export interface HTModuleWrapperProps extends Surroundings {
  modules?: readonly HTWidgetData[];
  loadMore?: () => void;
  onReload?: () => void;
  isDataLoading?: boolean;
  /** Called with true while the customer goes down the page. */
  onSwitcherBottomBarHidden?: (isHidden: boolean) => void;
  /** Instead of the rows, where there are none. */
  emptyView?: ReactElement;
}

type Widget = ComponentType<Surroundings & { data: HTWidgetData }>;

const cardsIn = ({ stores, products, orders }: HTWidgetData): number =>
  (stores ?? products ?? orders ?? []).length;

const listOf =
  (type: HTListModuleCardType, horizontal = true): Widget =>
  ({ showHeaders, ...props }) =>
    cardsIn(props.data) === 0 ? null : (
      <View style={styles.list}>
        {showHeaders && props.data.moduleHeader?.titleText ? (
          <HTModuleHeader title={props.data.moduleHeader.titleText} spacing={HTSpacing.level6} />
        ) : null}
        <HTListModule {...props} type={type} horizontal={horizontal} />
      </View>
    );

const Banners: Widget = (props) => <HTBanner {...props} headerContStyles={styles.bannerHeader} />;
const StoreHeader: Widget = ({ store, navigator }) =>
  store ? <HTStoreInfoHeader store={store} navigator={navigator} /> : null;
const Categories: Widget = ({ data, store, navigator }) => (
  <HTCategoryGrid
    data={data}
    navigator={navigator}
    title={data.moduleHeader?.titleText ?? I18n.t("ht_store_categories")}
    storeCode={store?.storeCode}
  />
);
const Store: Widget = ({ data, navigator }) => (
  <View style={styles.list}>
    <HTStoreModule store={data as unknown as HTStoreData} navigator={navigator} />
  </View>
);

const { ShortStoreCard, MiniStoreCard, RegularStoreCard, NewStoreCard } = HTListModuleCardType;
const { RecentOrderCard, ProductCardRegular, ProductCardSlim } = HTListModuleCardType;

const widgets = new Map<string | undefined, Widget>([
  [HTWidgetType.Departments, HTDepartmentGrid],
  [HTWidgetType.DepartmentsNew, HTDepartmentGrid],
  [HTWidgetType.CampaignBanners, Banners],
  [HTWidgetType.PromotionBanners, Banners],
  [HTWidgetType.FeatureBanners, Banners],
  [HTWidgetType.SuperCategories, Categories],
  [HTWidgetType.StoreModule, Store],
  [HTWidgetType.StoreHeader, StoreHeader],
  [HTWidgetType.StoreHeaderModule, StoreHeader],
  [HTWidgetType.RecentOrders, listOf(RecentOrderCard)],
  [HTWidgetType.TopOffers, listOf(ShortStoreCard)],
  [HTWidgetType.StoreCarouselMini, listOf(MiniStoreCard)],
  [HTWidgetType.NearbyStores, listOf(NewStoreCard)],
  [HTWidgetType.StoreList, listOf(RegularStoreCard, false)],
  [HTWidgetType.ProductTopOffers, listOf(ProductCardRegular)],
  [HTWidgetType.ProductModule, listOf(ProductCardRegular)],
  [HTWidgetType.GroupedProductsModule, listOf(ProductCardSlim)],
]);

/** The rows of a page as the server describes them. What it names and the app doesn't know is left out. */
export function HTModuleWrapper(props: HTModuleWrapperProps) {
  const { modules, loadMore, onReload, isDataLoading, onSwitcherBottomBarHidden, emptyView, ...rest } = props;
  const rows = useMemo(() => rowsOf(modules ?? []).filter(({ type }) => widgets.has(type)), [modules]);
  const hideBar = useEffectEvent((isHidden: boolean) => onSwitcherBottomBarHidden?.(isHidden));
  const [position] = useState(
    () => new ScrollPositionProvider({ onEnterTop: () => hideBar(false), onExitTop: () => hideBar(true) }),
  );
  if (isDataLoading && rows.length === 0) return <HTLoader style={styles.loader} />;

  return (
    <FlatList
      offsetHeader="none"
      data={rows}
      extraData={rest}
      keyExtractor={({ widgetCode, stores }, index) =>
        `${index} ${widgetCode ?? ""} ${stores?.[0]?.storeCode ?? ""}`
      }
      renderItem={({ item }) => {
        const Widget = widgets.get(item.type);
        return Widget ? (
          <ErrorBoundary>
            <Widget {...rest} data={item} />
          </ErrorBoundary>
        ) : null;
      }}
      ListEmptyComponent={emptyView}
      ListFooterComponent={isDataLoading ? <Loader style={styles.more} color={HTColors.primary} /> : null}
      onEndReached={loadMore}
      onRefresh={onReload}
      onScroll={position.onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: HTSpacing.level5, paddingVertical: HTSpacing.level4 },
  bannerHeader: { marginBottom: 16 },
  loader: { flexGrow: 0, flexBasis: DeviceHeight / 2 },
  more: { padding: HTSpacing.level8 },
});
