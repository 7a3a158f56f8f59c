/*
 * Shows the progress of one food order to a signed-in customer and a sign-in page to a guest. The
 * outer component settles how the page is left and hands that to Tracking, which gets its data
 * from useTracking and passes it to the map or artwork, the status and the details. Each fetched
 * answer also goes through showOverlay, which opens at most one prompt while the page is mounted.
 * A rating given in a child is kept in Tracking, so it outlives the answers that replace the data.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { BackHandler, ScrollView } from "react-native";
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { FlavorManager } from "../../../../src/api/FlavorManager";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { openRestaurant } from "../../../../src/kit/FoodRestaurantBox/openRestaurant";
import { HapticsButton } from "../../../../src/kit/HapticsButton";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { usePushOnce } from "../../../../src/navigation/usePushOnce";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { AndroidHapticsStyles } from "../../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../../src/utils/IOSHapticsStyles";
import {
  FoodOrderStatus,
  type FoodOrderTrackingBackMode,
  FoodOrderTrackingBackModes,
} from "../../FoodConstants";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import { useCustomerPriority } from "../../useCustomerPriority";
import { FoodOrderTrackingArtwork } from "../FoodOrderTrackingArtwork";
import type { FoodOrderTrackingData } from "../FoodOrderTrackingData";
import { FoodOrderTrackingDetails } from "../FoodOrderTrackingDetails";
import { FoodOrderTrackingHeader } from "../FoodOrderTrackingHeader";
import { FoodOrderTrackingMap, getPlaces } from "../FoodOrderTrackingMap";
import { FoodOrderTrackingStatus } from "../FoodOrderTrackingStatus";
import { showPrompt } from "./showPrompt";
import { useTracking } from "./useTracking";

export interface FoodOrderTrackingScreenProps extends ScreenProps {
  orderNr: string;
  /** How the page is left. */
  backMode?: FoodOrderTrackingBackMode;
  prefetchedData?: FoodOrderTrackingData;
  /** A swipe from the edge leads back. */
  allowPopGesture?: boolean;
}

const { placed, preparing, delivering, failed } = FoodOrderStatus;
/**
 * Typed as plain strings so that includes accepts whatever status the server sends, known or not.
 */
const underWay: readonly string[] = [placed, preparing, delivering];

/** A meal from the restaurant's yes to the customer's door. */
export const FoodOrderTrackingScreen: ScreenComponent = (props: FoodOrderTrackingScreenProps) => {
  const { backMode } = props;
  const navigator = usePushOnce(props.navigator);
  // The opener knows how the page was put up, so backMode has to match it: POP for one step back,
  // POP_TO_ROOT for the bottom of the stack, CLOSE for a modal. Without a backMode nothing
  // happens.
  const dismiss = () => {
    if (backMode === FoodOrderTrackingBackModes.POP) void navigator.pop();
    else if (backMode === FoodOrderTrackingBackModes.POP_TO_ROOT) void navigator.popToRoot();
    else if (backMode === FoodOrderTrackingBackModes.CLOSE) void navigator.dismissModal();
  };
  return (
    <OfCustomer
      navigator={navigator}
      renderGuest={(signIn) => (
        <ScreenView offsetHeader="statusbar">
          <FoodOrderTrackingHeader onDismiss={dismiss} />
          <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
        </ScreenView>
      )}
    >
      <Tracking {...props} navigator={navigator} dismiss={dismiss} />
    </OfCustomer>
  );
};

function Tracking({
  navigator,
  orderNr,
  prefetchedData,
  dismiss,
}: FoodOrderTrackingScreenProps & { dismiss: () => void }) {
  const customerCode = useAppSelector(({ customer }) => customer.id);
  const isAlpha = useCustomerPriority(orderNr);
  // Handed to FoodOrderTrackingStatus beside the data, so that a rating just given shows before
  // the server's answers contain it.
  const [rating, updateRating] = useState<FoodOrderRatingData>();

  // A ref rather than state: the next answer must see the change at once, and nothing drawn
  // depends on it.
  const handledOverlays = useRef(false);
  // Runs for fetched answers only; prefetched data doesn't reach it, so a prompt waits for the
  // first request to be answered.
  const showOverlay = ({ status = "", rewardPopup }: FoodOrderTrackingData) => {
    // An answer that arrives while another screen covers the page leaves the flag unset, so a
    // later answer can still bring the prompt.
    if (handledOverlays.current || !underWay.includes(status) || !navigator.screenIsCurrentlyVisible())
      return;
    // Set before showPrompt starts, because that reads storage first and a second answer could
    // otherwise start another prompt meanwhile.
    handledOverlays.current = true;
    // A prompt is an extra: if storage or the permission check fails, the page carries on, and the
    // flag keeps it from being tried again until the page is opened anew.
    showPrompt({ navigator, orderNr, customerCode }, rewardPopup).catch(() => undefined);
  };
  const { data, screenState, getTracking } = useTracking({ orderNr, prefetchedData, onAnswer: showOverlay });

  // The effect event lets the listener, registered once, use the dismiss of the latest render.
  const handleHardwareBackButton = useEffectEvent(() => {
    // False passes the press on to the listeners registered earlier, so a page lying beneath
    // another doesn't take its back button; true ends the press here.
    if (!navigator.screenIsCurrentlyVisible()) return false;
    dismiss();
    return true;
  });
  useEffect(() => {
    const subscriptions = [
      BackHandler.addEventListener("hardwareBackPress", () => handleHardwareBackButton()),
      EventEmitter.onVipMembershipChanged(() => EventEmitter.catalogReload()),
    ];
    // Without this both listeners would outlive the page.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  // Also usable before any data has come: the help page then gets the order number with isVip
  // undefined.
  const goToOrderHelpScreen = () => {
    void navigator.push({
      screen: "zarn.FoodOrderHelp",
      passProps: { orderNumber: orderNr, isVip: data?.customer?.isVip, isAlpha },
    });
    // The value of ont is true unless isDelayed is exactly true, so an order without an estimate
    // gets true as well.
    AnalyticsZAT.track("need_help_clicked", {
      oid: orderNr,
      stat: data?.status,
      ont: data?.estimate?.isDelayed !== true,
      screen: "OrderTracking",
    });
  };
  // No second question mark is needed, since useTracking fills in an empty restaurant when the
  // answer names none; outletCode is then undefined and the menu button is not drawn.
  const outletCode = data?.restaurant.outletCode;
  const goToMenu = () => {
    AnalyticsZAT.track("pg_failure_page_btn_clicks", { oid: orderNr, ocd: outletCode });
    openRestaurant(navigator, { outletCode });
  };
  // The header is hidden in the error state, and its close button with it, so the error view needs
  // this way out below its retry button.
  const renderWayBack = () => (
    <Button title={I18n.t("menu_back")} onPress={dismiss} style={styles.back} textStyle={styles.backText} />
  );
  const shared = { orderNr, navigator, onSubmitFeedback: updateRating };
  // The map needs three things at once: the status delivering, all places known and isHuawei
  // false. In every other case the artwork takes its place, for instance when the rider has no
  // location yet.
  return (
    <ScreenView offsetHeader="statusbar">
      {screenState === ScreenState.ERROR ? null : (
        <FoodOrderTrackingHeader onDismiss={dismiss} onHelp={goToOrderHelpScreen} />
      )}
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ buttonAction: getTracking, renderChildren: renderWayBack }}
      >
        {() =>
          data ? (
            <ScrollView bounces={false} contentContainerStyle={styles.content}>
              {data.status === delivering && getPlaces(data) && !FlavorManager.isHuawei ? (
                <FoodOrderTrackingMap data={data} />
              ) : (
                <FoodOrderTrackingArtwork imageCode={data.imageCode} />
              )}
              <FoodOrderTrackingStatus {...shared} data={data} rating={rating} />
              <FoodOrderTrackingDetails {...shared} data={data} />
              {data.status === failed && outletCode ? (
                <HapticsButton
                  title={I18n.t("food_back_to_menu")}
                  iosHapticsStyle={IOSHapticsStyles.IMPACT_LIGHT}
                  androidHapticsStyle={AndroidHapticsStyles.CONFIRM}
                  onPress={goToMenu}
                  style={styles.menu}
                  textStyle={styles.menuText}
                />
              ) : null}
            </ScrollView>
          ) : null
        }
      </FeedbackView>
    </ScreenView>
  );
}

// Only an explicit true turns the swipe on; leaving the prop out turns it off.
FoodOrderTrackingScreen.options = ({ allowPopGesture }) => ({ popGesture: allowPopGesture === true });

const styles = StyleSheet.create({
  content: { paddingBottom: "$safeAreaBottomSpacing + 16" },
  back: { minHeight: 48, alignItems: "center", justifyContent: "center" },
  backText: { fontSize: "$appFontBody", fontWeight: "bold", color: "$accentColor" },
  menu: {
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    marginHorizontal: "$edgeSpacing",
    borderRadius: 14,
    backgroundColor: "$accentColor",
  },
  menuText: { fontSize: "$appFontBody", fontWeight: "bold", color: "$whiteColor" },
});
