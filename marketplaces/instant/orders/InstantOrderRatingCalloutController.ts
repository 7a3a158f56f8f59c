/*
 * Asks the server for a rating callout, shows it over the screen and leads a pressed star on to
 * the form and then to the thanks. The steps are tied together by callbacks handed to the screens
 * as props, which share the state of one call. A static flag keeps a second callout from starting
 * while one is under way. When the flow ends, the queue of startup overlays is told to go on.
 */
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { onceInFront } from "../../../src/navigation/onceInFront";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { InstantStartupOverlaysQueue } from "../home/InstantStartupOverlaysQueue";
import type {
  InstantOrderRatingCallout,
  InstantOrderRatingSuccessConfig,
} from "../rating/InstantOrderRatingData";
import { InstantOrderService } from "./InstantOrderService";

const LOCATION = "rating_callout";

/** The server needn't know at once, and nobody waits for it. */
const hide = (orderNr: string) =>
  void InstantOrderService.hideOrderRatingCallout({ orderNr }).catch(() => undefined);

/** Asks how the last order was, and follows the answer through its form to the thanks. */
export class InstantOrderRatingCalloutController {
  /**
   * Static, so it holds for whichever screen asks. It stays true through callout, form and thanks,
   * until end clears it.
   */
  static isPresented = false;

  static getRatingCallout(navigator: ScreenNavigator): void {
    InstantOrderService.getRatingCallout().then(
      ({ data }) => {
        // An answer without an order number is treated like a failed request: there is nothing to
        // show, so the queue moves on.
        if (data?.orderNr) {
          onceInFront(navigator, () =>
            InstantOrderRatingCalloutController.presentOrderRatingCallout(navigator, data),
          );
        } else InstantStartupOverlaysQueue.runNext();
      },
      () => InstantStartupOverlaysQueue.runNext(),
    );
  }

  static presentOrderRatingCallout(
    navigator: ScreenNavigator,
    ratingConfig: InstantOrderRatingCallout,
  ): void {
    const controller = InstantOrderRatingCalloutController;
    const { orderNr } = ratingConfig;
    // The answer took time to come, so the screen and the marketplace are looked at in the moment
    // of showing.
    const isInFront = navigator.screenIsCurrentlyVisible() && Marketplace.isInstant();
    if (!orderNr || !isInFront || controller.isPresented) return;
    controller.isPresented = true;
    let isOver = false;
    // Several callbacks can arrive here for one callout. The first gets through, and isOver stops
    // the others from advancing the queue twice or clearing the flag of a later callout.
    const end = () => {
      if (isOver) return;
      isOver = true;
      controller.isPresented = false;
      InstantStartupOverlaysQueue.runNext();
    };
    /** Of what the customer has asked for: where its code can't come, the phone tells them. */
    const fail = (error: unknown) => {
      // Comes before the throw, or the flag would stay set and the queue would wait.
      end();
      throw error;
    };

    const thank = (overlayConfig: InstantOrderRatingSuccessConfig) => {
      // The form was closed before the answer came.
      if (isOver) return;
      navigator
        .showOverlay({
          screen: "zarn.InstantOrderRatingSuccessScreen",
          passProps: { overlayConfig, orderNumber: orderNr, onLeave: end },
        })
        .catch(fail);
    };
    let isRating = false;
    const onStarPress = (selectedRating: number) => {
      // Set before the form is asked for, so that an onDismiss caused by the star is neither
      // tracked as a cancellation nor taken for the end.
      isRating = true;
      navigator
        .showModal({
          screen: "zarn.InstantOrderRatingSubmitScreen",
          passProps: {
            location: LOCATION,
            orderNumber: orderNr,
            selectedRating,
            ratingConf: ratingConfig,
            onRatingSubmitSuccess: thank,
            onModalClose: () => {
              // Not awaited, and its failure is swallowed, so the flow ends whether or not the
              // server hears of it.
              hide(orderNr);
              end();
            },
          },
        })
        .catch(fail);
    };
    const onDismiss = () => {
      // The callout also closes where a star leads on.
      if (isRating) return;
      AnalyticsZAT.track("cancel_rating", { oid: orderNr, lc: LOCATION, star: undefined });
      hide(orderNr);
      end();
    };
    navigator
      .showOverlay({
        screen: "zarn.InstantOrderRatingCalloutScreen",
        passProps: { ratingConfig, onStarPress, onDismiss },
      })
      .catch(end);
  }
}
