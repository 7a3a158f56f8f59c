/*
 * Follows one order from its placing to its end and offers what its status allows: cancelling,
 * rating, tipping, help, or a way back to the shop. The outer component settles how the page is
 * left and shows guests a sign-in view; `Tracking` does the rest for customers. `useTracking`
 * supplies the data, the kept address and the loading state, and `FeedbackView` turns that state
 * into an error view or the page. Actions that change the order call `getTracking` again, so what
 * is shown comes from a new answer and not from a local guess.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { MapUtil } from "../../../../src/address/MapUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useBackKey } from "../../../../src/navigation/useBackKey";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantCartActions } from "../../cart/InstantCartActions";
import {
  type InstantOrderTrackingBackMode,
  InstantOrderTrackingBackModes,
  InstantPlaceOrderStatus,
} from "../../instantConstants";
import { InstantOrderService } from "../../orders/InstantOrderService";
import { openOrderDetails } from "../../orders/openOrder";
import { rateOrder } from "../../rating/rateOrder";
import { InstantOrderTrackingDetails } from "../InstantOrderTrackingDetails";
import { InstantOrderTrackingHeader } from "../InstantOrderTrackingHeader";
import { InstantOrderTrackingMap } from "../InstantOrderTrackingMap";
import { InstantOrderTrackingPicture } from "../InstantOrderTrackingPicture";
import { InstantOrderTrackingStatus } from "../InstantOrderTrackingStatus";
import { InstantRiderDetails } from "../InstantRiderDetails";
import { TrackingPage } from "./TrackingPage";
import { useTracking } from "./useTracking";

export interface InstantOrderTrackingScreenProps extends ScreenProps {
  orderNr: string;
  /** How the page is left. */
  backMode?: InstantOrderTrackingBackMode;
  /** A swipe from the edge leads back. */
  allowPopGesture?: boolean;
  /** The order has just come out of the cart. */
  reloadCart?: boolean;
}

const { FAILED, CANCELLED, DELIVERED, UNDELIVERED, PICKED_UP, ARRIVED_AT_DELIVERY } = InstantPlaceOrderStatus;
/**
 * Typed as plain strings so that `includes` takes whatever status the data holds.
 */
const lost: readonly string[] = [FAILED, CANCELLED, UNDELIVERED];
/**
 * The statuses for which a map may take the picture's place.
 */
const onBike: readonly string[] = [PICKED_UP, ARRIVED_AT_DELIVERY];

const follow = (link: string) => EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" });

/** An order from the shelves to the customer's door. */
export const InstantOrderTrackingScreen: ScreenComponent = (props: InstantOrderTrackingScreenProps) => {
  const { navigator, backMode } = props;
  // The pop is awaited so that the link is followed after this page has gone. Its failure is
  // swallowed: the customer should still get to the next page when there was nothing to pop.
  const leaveTo = async (link: string) => {
    await navigator.pop({ animations: { pop: { enabled: false } } }).catch(() => undefined);
    follow(link);
  };
  // The mode must match how the page was opened, since a modal is dismissed and a pushed page
  // popped. `POP` and a missing mode both end in the last branch.
  const dismiss = () => {
    const { POP_TO_ROOT, CLOSE, GO_TO_HOME } = InstantOrderTrackingBackModes;
    if (backMode === GO_TO_HOME) void leaveTo("/");
    else if (backMode === POP_TO_ROOT) void navigator.popToRoot();
    else if (backMode === CLOSE) void navigator.dismissModal();
    else void navigator.pop();
  };
  // The back key takes the same way out as the header's button, so both respect `backMode`.
  useBackKey(dismiss);
  return (
    <OfCustomer
      navigator={navigator}
      renderGuest={(signIn) => (
        <ScreenView offsetHeader="statusbar">
          <InstantOrderTrackingHeader backMode={backMode} onDismiss={dismiss} />
          <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
        </ScreenView>
      )}
    >
      <Tracking {...props} dismiss={dismiss} leaveTo={leaveTo} />
    </OfCustomer>
  );
};

/**
 * Adds the two ways out, which are made in the outer component because guests need `dismiss` as
 * well.
 */
interface TrackingProps extends InstantOrderTrackingScreenProps {
  dismiss: () => void;
  /** Closes the page on the way to another. */
  leaveTo: (link: string) => Promise<void>;
}

/**
 * A component of its own so that its hooks start when `OfCustomer` renders its children: until
 * then there is no request for the order and no reload of the cart.
 */
function Tracking({ navigator, orderNr, backMode, reloadCart, dismiss, leaveTo }: TrackingProps) {
  const dispatch = useAppDispatch();
  const tracking = useTracking(navigator, orderNr);
  const { data, address, screenState, message, getTracking, showTracking } = tracking;
  // Counts only where the answer has no `orderRating`. A delivered order then offers the rating
  // until this turns true; with `orderRating` present, its `canBeRated` decides alone.
  const [isRated, setRated] = useState(false);
  // Runs on mount when the order has just left the cart, so the cart held in the store catches up.
  // Polling redraws the page but doesn't repeat this, as neither dependency changes with it.
  useEffect(() => {
    if (reloadCart) dispatch(InstantCartActions.getCartData({}));
  }, [dispatch, reloadCart]);

  // Reasons and message are those of the latest answer at the time of the tap. The header offers
  // this only while the order is still tracked and has at least one reason: an empty list has
  // length 0 and hides the button.
  const showCancelOrderScreen = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantCancelOrderScreen",
      passProps: {
        orderNr,
        cancelationReasons: data?.cancelationReasons,
        cancelationMessage: data?.cancelationMessage,
        // The wrapping arrow keeps anything the overlay might pass from reaching `getTracking` as
        // its argument.
        onCancelOrderSuccess: () => getTracking(),
      },
    });
  // `openDetails` carries this page's navigator into the modal, so the order's details open on top
  // of this page.
  const startCSWorkFlow = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.InstantOrderHelpScreen",
      passProps: { orderNr, dismissOnBack: true, openDetails: () => openOrderDetails(navigator, orderNr) },
    });
  const showOrderRatingFlow = () =>
    rateOrder(navigator, {
      orderNumber: orderNr,
      location: "track_screen",
      // The flag hides the button at once where the server doesn't speak of ratings; the request
      // then fetches the order anew for those that do.
      onRated: () => {
        setRated(true);
        getTracking(true);
      },
      // Tells the server not to bring the callout up again. Nothing on this page waits for it, so
      // a failure is ignored.
      onModalClose: () => void InstantOrderService.hideOrderRatingCallout({ orderNr }).catch(() => undefined),
    });
  // Given to the error view, so that a failed load offers a way out beside the retry.
  const renderWayBack = () => (
    <Button title={I18n.t("menu_back")} onPress={dismiss} style={styles.back} textStyle={styles.backText} />
  );
  // Not every server tells here what can be rated.
  const canBeRated = data?.orderRating ? data.orderRating.canBeRated : data?.status === DELIVERED && !isRated;
  // A failed order gets two buttons, back to the cart and, outlined, on to the shop. A cancelled
  // or undelivered one gets just the second, filled.
  const isLost = lost.includes(data?.status ?? "");
  // Spread into the parts below that need both.
  const shared = { navigator, orderNr };
  // The map needs a status from `onBike` and a door that `formatLocation` accepts; otherwise the
  // picture stands in. The location is checked here as well as in the map, because the map would
  // draw nothing and leave a gap. The address comes from `useTracking` and not from `data`, since
  // it is asked for until it has come and later answers may lack it.
  return (
    <ScreenView offsetHeader="statusbar">
      <InstantOrderTrackingHeader
        backMode={backMode}
        onDismiss={dismiss}
        onCancel={showCancelOrderScreen}
        canCancel={Boolean(data?.shouldStillTrack && data.cancelationReasons?.length)}
      />
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{
          message,
          buttonText: I18n.t("retry"),
          buttonAction: () => getTracking(true),
          renderChildren: renderWayBack,
        }}
      >
        {() =>
          data ? (
            <TrackingPage navigator={navigator} modules={data.modules}>
              {onBike.includes(data.status ?? "") && MapUtil.formatLocation(address?.location) ? (
                <InstantOrderTrackingMap data={data} address={address} />
              ) : (
                <InstantOrderTrackingPicture {...data} />
              )}
              <InstantOrderTrackingStatus {...shared} data={data} address={address} />
              {isLost ? (
                <View style={styles.ways}>
                  {data.status === FAILED ? (
                    <PrimaryButton
                      title={I18n.t("instant_back_to_cart")}
                      onPress={() => void leaveTo("/cart")}
                      style={styles.way}
                    />
                  ) : null}
                  <PrimaryButton
                    isOutlined={data.status === FAILED}
                    title={I18n.t("CONTINUE_SHOPPING")}
                    onPress={() => void leaveTo("/")}
                    style={styles.way}
                  />
                </View>
              ) : null}
              {canBeRated ? (
                <View style={styles.ways}>
                  <PrimaryButton
                    title={I18n.t("instant_rate_order")}
                    onPress={showOrderRatingFlow}
                    style={styles.way}
                  />
                </View>
              ) : null}
              <InstantRiderDetails
                {...shared}
                isTracking
                padding={24}
                rider={data.rider}
                orderStatus={data.status}
                poTipPaymentMethodConfigs={data.poTipPaymentMethodConfigs}
                onPostOrderTipScreenUpdated={showTracking}
              />
              <InstantOrderTrackingDetails {...shared} data={data} />
              <Button
                title={I18n.t("instant_order_details_need_help")}
                onPress={startCSWorkFlow}
                style={styles.help}
                textStyle={styles.helpText}
              />
            </TrackingPage>
          ) : null
        }
      </FeedbackView>
    </ScreenView>
  );
}

// The swipe has to be allowed outright: a missing `allowPopGesture` turns it off, because a swipe
// would bypass `dismiss` and with it the chosen `backMode`.
InstantOrderTrackingScreen.options = ({ allowPopGesture }) => ({ popGesture: allowPopGesture === true });

const styles = StyleSheet.create({
  back: { minHeight: 50, minWidth: 160, alignItems: "center", justifyContent: "center" },
  backText: { fontSize: 15, fontWeight: "bold", color: "$instantPrimaryColor" },
  help: { alignSelf: "center", minHeight: 48, justifyContent: "center" },
  helpText: { fontSize: 14, textDecorationLine: "underline", color: "$instantCTAColor" },
  ways: { gap: 10, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  way: { minHeight: 48, borderRadius: 10 },
});
