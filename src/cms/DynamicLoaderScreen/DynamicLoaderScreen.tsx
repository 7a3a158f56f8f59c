/*
 * Draws the screen behind a catalog path and picks its content by the type of the answer. usePage
 * owns the request and its state; each fetched answer it shows also goes through applyStore, which
 * keeps the header in step. FeedbackView then turns the state into a loader, an error with a
 * retry, or the content from renderContent. The content and the home's switcher both hang on
 * page.screenId: a new number mounts the content afresh and puts the switcher back to its top
 * position. Listings and products need the late code from contents, so getContents has to find it
 * loaded.
 */
import { useCallback, useEffect, useRef, useSyncExternalStore } from "react";
import { View } from "react-native";
import type { CatalogPageData } from "../../catalog/CatalogPageData";
import { tellThatHomeIsShown } from "../../home/homeShown";
import { FeedbackView } from "../../kit/FeedbackView";
import { HomeScreenSkeletonLoader } from "../../kit/HomeScreenSkeletonLoader";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useIsActiveScreen } from "../../navigation/useIsActiveScreen";
import type { LastChosen } from "../../product/ProductDetails";
import { isProductPath, ProductSkeleton } from "../../product/ProductSkeleton";
import { ScreenState } from "../../store/states";
import { ExperienceSwitcher } from "../../switcher/ExperienceSwitcher";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CmsSection, PageAnalytics } from "../CmsPage";
import { StaticPage } from "../StaticPage";
import { BackButton } from "./BackButton";
import { getContents, loadContents } from "./contents";
import { lateSnackBar } from "./lateSnackBar";
import { useHomeSwitcher } from "./useHomeSwitcher";
import { type PageRequest, usePage } from "./usePage";
import { useStoreHeader } from "./useStoreHeader";

/**
 * The fields of PageRequest steer the fetch in usePage; others, such as offerCode and searchQuery,
 * are only handed on to the content that has use for them.
 */
export interface DynamicLoaderScreenProps extends ScreenProps, PageRequest {
  /**
   * Counts on the home alone: without isHomeScreen the switcher is never expandable.
   */
  isExpandableSwitcher?: boolean;
  /** The first screen of a tab, which has no way back and brings its own top bar. */
  isTabRoot?: boolean;
  shouldRenderExperienceSwitch?: boolean;
  /** Sections ahead of a static page's own. */
  extraCmsData?: readonly CmsSection[];
  isCategoriesScreen?: boolean;
  offerCode?: string;
  recommendationToken?: string;
  parentContext?: ParentContext;
  /** For the listing: the typed text, the query, and the food marketplace's tracking context. */
  userInput?: string;
  searchQuery?: string;
  context?: Record<string, unknown>;
  analytics?: PageAnalytics;
  /** The picture that was searched for. */
  asset?: { uri?: string };
}

/** Whatever stands behind a path of the catalog: a page of modules, a listing or a product. */
export const DynamicLoaderScreen: ScreenComponent = (props: DynamicLoaderScreenProps) => {
  const { navigator, screenTabIndex, isHomeScreen = false, isExpandableSwitcher = false } = props;
  const applyStore = useStoreHeader(navigator, screenTabIndex, props.data);
  const page = usePage(props, applyStore);
  const { data, screenState, refreshing, load, openPath } = page;
  const switcher = useHomeSwitcher(isHomeScreen && isExpandableSwitcher, page.screenId);
  const isActiveScreen = useIsActiveScreen(navigator, true);
  const { SnackBar: InstantSnackBar } = useSyncExternalStore(lateSnackBar.subscribe, lateSnackBar.getState);
  // Kept here and not in the product's component, so that it outlives a remount of the content
  // under a new screenId.
  const lastChosen: LastChosen = useRef(undefined);

  useEffect(() => {
    // The arrow keeps the event's arguments away from load, whose first parameter is the way of
    // loading.
    const subscription = EventEmitter.onCatalogReload(() => void load());
    return () => subscription.remove();
  }, [load]);

  // Runs once the home has an answer or an error. A change of state within the 2000 ms, say to
  // RELOADING, cancels the timer, and the next SUCCESS starts a new one. A failed import is
  // swallowed, since loadContents keeps nothing of it and tries again when a page needs the code.
  useEffect(() => {
    if (!isHomeScreen || (screenState !== ScreenState.SUCCESS && screenState !== ScreenState.ERROR)) return;
    tellThatHomeIsShown();
    // The home has been drawn: what is opened from it gets ready.
    const timer = setTimeout(() => void loadContents().catch(() => undefined), 2000);
    return () => clearTimeout(timer);
  }, [isHomeScreen, screenState]);

  const refresh = useCallback(() => void load("refresh"), [load]);

  const isGrocery = Marketplace.isGrocery();
  // It brings its own way back, and into search.
  const isOwnListing = isGrocery && data.type === "catalog" && screenState === ScreenState.SUCCESS;
  // Shown while a listing still loads or after it failed, as isOwnListing needs SUCCESS. On a
  // product page it stays, since only the catalog type brings its own.
  const hasBackButton = isGrocery && !isHomeScreen && !props.isTabRoot && !isOwnListing;

  const renderLoader = () => {
    if (isHomeScreen) return <HomeScreenSkeletonLoader />;
    return isProductPath(props.unstructured) ? <ProductSkeleton /> : <ProgressLoader />;
  };
  // FeedbackView gets this behind a function, so getContents, which throws while its code is
  // missing, runs only when the content is asked for.
  const renderContent = (answer: CatalogPageData) => {
    const shared = { navigator, onStoreTabPress: openPath };
    // Only a static page gets the whole of `list`; a listing takes just onScroll from it and so
    // has no refresh from here.
    const list = { refreshing, onRefresh: refresh, onScroll: isHomeScreen ? switcher.onScroll : undefined };
    switch (answer.type) {
      case "static":
        return (
          <StaticPage
            {...shared}
            {...list}
            content={answer}
            isActiveScreen={isActiveScreen}
            extraCmsData={props.extraCmsData}
            isHomeScreen={isHomeScreen}
            isCategoriesScreen={props.isCategoriesScreen}
          />
        );
      case "catalog": {
        const { CatalogList, GroceryCatalogList, InstantCatalogList } = getContents();
        const List = isGrocery
          ? GroceryCatalogList
          : Marketplace.isInstant()
            ? InstantCatalogList
            : CatalogList;
        return (
          <List
            {...shared}
            catalog={answer}
            isActiveScreen={isActiveScreen}
            isHomeScreen={isHomeScreen}
            searchQuery={props.searchQuery}
            userInput={props.userInput}
            isImageSearch={props.isImageSearch}
            asset={props.asset}
            analytics={props.analytics}
            context={props.context}
            onScroll={list.onScroll}
            expandedSwitcher={switcher.expandedSwitcher}
          />
        );
      }
      case "detail": {
        const { ProductDetails, DailyProductDetails } = getContents();
        const Details = Marketplace.isDaily() ? DailyProductDetails : ProductDetails;
        return (
          <Details
            navigator={navigator}
            content={answer}
            offerCode={props.offerCode}
            isActiveScreen={isActiveScreen}
            recommendationToken={props.recommendationToken}
            parentContext={props.parentContext}
            analytics={props.analytics}
            lastChosen={lastChosen}
          />
        );
      }
      // Before the first answer `data` is an empty object without a type, so nothing is drawn for
      // it.
      default:
        return null;
    }
  };

  // The retry passes true for isFullOnly, so on the food home it waits for the whole page and
  // skips the light request. The key on the inner View throws the old content away, with its local
  // state, whenever screenId changes.
  return (
    <View style={styles.screen}>
      {isHomeScreen && (
        <ExperienceSwitcher
          isHomeScreen
          tab={TabBarItemIndex.HOME}
          navigator={navigator}
          animatedSearchConfig={data.searchPlaceholderConfig}
          expandedSwitcher={switcher.expandedSwitcher}
          isSwitcherBottomBarHidden={switcher.isSwitcherBottomBarHidden || isOwnListing}
          isActiveScreen={isActiveScreen}
          style={{ marginTop: ThemeManager.metrics.homeSwitcherTopOffset(true) }}
        />
      )}
      <FeedbackView
        state={screenState}
        errorView={{ message: page.message, buttonAction: () => void load("load", true) }}
        renderLoader={renderLoader}
        offsetHeader={isHomeScreen ? "none" : "header"}
      >
        {() => (
          <View key={page.screenId} style={styles.screen}>
            {renderContent(data)}
          </View>
        )}
      </FeedbackView>
      {hasBackButton && <BackButton navigator={navigator} />}
      {Marketplace.isInstant() ? InstantSnackBar && <InstantSnackBar /> : <SnackBarAnimated />}
    </View>
  );
};

// Hides the native bar for grocery, where the screen or its listing brings the way back, and
// changes nothing elsewhere.
DynamicLoaderScreen.options = (_, context) =>
  context.isGrocery() ? { topBar: { visible: false, drawBehind: true, height: 0 }, animations: {} } : {};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: "$whiteColor" } });
