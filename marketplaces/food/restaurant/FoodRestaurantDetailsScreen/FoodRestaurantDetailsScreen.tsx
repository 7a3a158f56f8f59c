/*
 * Puts a restaurant's page together: the header with its actions, the menu and the checkout bar.
 * useRestaurantPage supplies the page, its state and the handler for pressed dishes, and the parts
 * below either draw that state or act through the page. Until a restaurant has arrived a skeleton
 * stands in, unless loading failed, when the error takes its place. Scrolling in the menu is
 * passed on to the frame, so that its header can change once the picture is passed.
 */
import { useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import config from "../../../../src/api/altConfig";
import { shareAddress } from "../../../../src/device/shareAddress";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import {
  ScreenWithDrawBehindHeader,
  type ScreenWithDrawBehindHeaderHandle,
} from "../../../../src/kit/ScreenWithDrawBehindHeader";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { OutletSource } from "../../FoodAnalytics";
import { FoodOutletUrlPrefix } from "../../FoodConstants";
import type { OnPressMenuItem } from "../../menu/FoodMenuItemWithAdd";
import { FoodRestaurantMenu, type FoodRestaurantMenuHandle } from "../../menu/FoodRestaurantMenu";
import { goToCheckout } from "../goToCheckout";
import type { RestaurantPage } from "../RestaurantPage";
import { firstState } from "../RestaurantState";
import { CheckoutBar, checkoutBarHeight } from "./CheckoutBar";
import { RestaurantHeader } from "./RestaurantHeader";
import { getPictureHeight } from "./RestaurantPictures";
import { RestaurantSkeleton } from "./RestaurantSkeleton";
import { useRestaurantPage } from "./useRestaurantPage";

export interface FoodRestaurantDetailsScreenProps extends ScreenProps, OutletSource {
  outletCode?: string;
  /** A dish to open once the menu is there. */
  deeplinkItemCode?: string;
  /** A dish to scroll to. */
  scrollToItemCode?: string;
}

/**
 * The search gets the same press handler as the menu, so a dish found there is treated like one
 * pressed here. The basket handed over is the one at the time of opening.
 */
function openSearch(page: RestaurantPage, onPressItem: OnPressMenuItem): void {
  const { outletCode } = page.visit;
  AnalyticsZAT.track("menu_search", { oc: outletCode });
  const { checkoutSessionData } = page.state;
  void page.opener.showModal({
    screen: "zarn.FoodRestaurantSearchScreen",
    passProps: {
      data: page.getRestaurantMappedData(),
      checkoutSessionData,
      onPressMenuItem: onPressItem,
    },
  });
}

function share({ visit, state }: RestaurantPage): void {
  AnalyticsZAT.track("outlet_share_click", { oc: visit.outletCode });
  const { productionFoodBaseUrl } = config;
  // No slash is added around the prefix, so it has to bring its own: for the outlet "wok" the
  // address ends in the locale, the prefix and "wok".
  const url = `${productionFoodBaseUrl}/${I18n.selectedLocale()}${FoodOutletUrlPrefix}${visit.outletCode}`;
  shareAddress(url, state.restaurant.name);
}

/** A restaurant: what it is like, what it cooks, and what the customer has chosen so far. */
export function FoodRestaurantDetailsScreen(props: FoodRestaurantDetailsScreenProps) {
  const { navigator, outletCode = "", context, sourceIsHomeScreen, campaignId } = props;
  // Gives access to the frame, which needs to hear of each scroll of the menu.
  const frame = useRef<ScreenWithDrawBehindHeaderHandle>(null);
  // Filled by the menu below and shared with the hook, which can thereby reach the menu; it is
  // null while the skeleton is shown.
  const menu = useRef<FoodRestaurantMenuHandle>(null);
  // A new object at each rendering, so its identity says nothing about whether the visit has
  // changed.
  const visit = { outletCode, context, sourceIsHomeScreen, campaignId };
  const { page, state, onPressItem } = useRestaurantPage(navigator, visit, props, menu);
  const { restaurant, screenState, message, checkoutSessionData } = state;
  // Compared by identity: as long as the state holds the very object it began with, nothing has
  // arrived. A copy of that object would count as loaded.
  const isLoaded = restaurant !== firstState.restaurant;
  const isFailed = screenState === ScreenState.ERROR;
  // Has to agree with the conditions in CheckoutBar. If they part, the menu either leaves room for
  // no bar or lacks it and jumps when the bar comes.
  const hasBar = restaurant.isAcceptingOrders === false || page.countUnits() > 0;

  // The button under an error repeats what failed: a failed session conversion goes to checkout
  // again, and anything else loads the restaurant again.
  const retry = () => {
    if (state.requestErrorType === "SESSION_CONVERSION_FAILED") goToCheckout(page, true);
    else void page.getRestaurant();
  };

  const { icons } = ThemeManager;
  // Search and share both need a loaded restaurant, so the header has neither during the first
  // load nor on an error.
  const renderActions = () =>
    isLoaded && !isFailed ? (
      <>
        <Touchable
          accessibilityLabel={I18n.t("search")}
          onPress={() => openSearch(page, onPressItem)}
          style={styles.action}
        >
          <Image source={icons.foodRestaurantSearch()} style={styles.icon} />
        </Touchable>
        <Touchable accessibilityLabel={I18n.t("share")} onPress={() => share(page)} style={styles.action}>
          <Image source={icons.foodShareRestaurant()} style={styles.icon} />
        </Touchable>
      </>
    ) : null;

  // A new number of visits changes the key, and React then builds everything below afresh, scroll
  // position and local state included. A first load shows the skeleton; a later one finds a
  // restaurant in the state, so LOADING is passed on as RELOADING.
  return (
    <ScreenWithDrawBehindHeader
      key={state.visits}
      ref={frame}
      navigator={navigator}
      headerTitle={restaurant.name}
      headerChangeAfter={getPictureHeight()}
      isFixedHeader={isFailed}
      renderHeaderRightView={renderActions}
    >
      {isLoaded || isFailed ? (
        <FeedbackView
          // What is there already stays in sight under the loader.
          state={screenState === ScreenState.LOADING ? ScreenState.RELOADING : screenState}
          offsetHeader="none"
          errorView={{ message, buttonAction: retry }}
        >
          {() => (
            <View style={styles.page}>
              <FoodRestaurantMenu
                ref={menu}
                navigator={page.opener}
                restaurant={restaurant}
                menuItemsMap={state.menuItemsMap}
                buyXGetYDiscountsMap={state.buyXGetYDiscountsMap}
                sessionItems={checkoutSessionData.items}
                onPressItem={onPressItem}
                header={<RestaurantHeader page={page} restaurant={restaurant} />}
                topOffset={ThemeManager.metrics.drawBehindHeaderHeight()}
                bottomOffset={hasBar ? 0 : checkoutBarHeight()}
                onScroll={(event) => frame.current?.onScreenScroll(event)}
              />
              <CheckoutBar
                restaurant={restaurant}
                session={checkoutSessionData}
                onCheckout={() => goToCheckout(page)}
              />
            </View>
          )}
        </FeedbackView>
      ) : (
        <RestaurantSkeleton />
      )}
    </ScreenWithDrawBehindHeader>
  );
}

/**
 * The radius of 18 is half of 36, which makes the actions round. Their white ground keeps the
 * icons visible over a picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$whiteColor" },
  action: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    marginStart: 8,
    borderRadius: 18,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 20, height: 20 },
});
