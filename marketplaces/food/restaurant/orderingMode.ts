/*
 * Switches between delivery and pick-up, and between a set time and as soon as possible. Both go
 * through one routine that waits for its turn on the page, then sends the change to the basket or,
 * without one, loads the restaurant with the wish. The basket's answer renews the basket and the
 * restaurant together.
 */
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { ScreenState } from "../../../src/store/states";
import type { FoodAnswer } from "../FoodApi";
import type { FoodSessionAndOutlet } from "../FoodCheckoutService";
import type { FoodDeliveryType } from "../FoodCheckoutSessionData";
import { FoodCheckoutService } from "../FoodServices";
import { isSameTime, isWantedAlike } from "./isWantedAlike";
import type { LoadOptions, RestaurantPage } from "./RestaurantPage";
import { trackPageOutlet } from "./trackPageOutlet";

type Move = (sessionCode: string) => Promise<{ data: FoodAnswer<FoodSessionAndOutlet> }>;

/**
 * Changes how or when the food is wanted, which also changes what the restaurant offers: through the basket, or where
 * there is none by asking the restaurant.
 */
async function order(
  page: RestaurantPage,
  wish: Pick<LoadOptions, "deliveryType" | "scheduleAt">,
  move: Move,
  onChanged?: () => void,
): Promise<void> {
  const onDone = () => {
    trackPageOutlet(page);
    onChanged?.();
  };
  page.set({ screenState: ScreenState.LOADING });
  const isDone = await page.inTurn(async () => {
    // Read only when the turn has come: a first dish that was still on its way may have brought a
    // basket by then.
    const { sessionCode } = page.state;
    if (!sessionCode) {
      // The load calls onDone itself, so false keeps it from running twice.
      await page.load({ ...wish, onLoaded: onDone });
      return false;
    }
    try {
      const { data } = await move(sessionCode);
      page.onUpdateSession(data.data.sessionDetails);
      page.onUpdateRestaurantData(data.data.outletDetails);
      return true;
    } catch (failure) {
      await page.onChangeFailed(failure);
      // Only the answer was lost: the restaurant's fees and times follow the basket.
      if (!isWantedAlike(page.state.checkoutSessionData, page.state.restaurant)) page.reload();
      return false;
    } finally {
      // Concerns the basket's way alone. The load above returns before this try, so the screen
      // state it leaves stays.
      page.set({ screenState: ScreenState.SUCCESS });
    }
  });
  // A change that failed doesn't get here, so it can't lead on to the checkout.
  if (isDone) onDone();
}

/** Delivery, or the customer comes for it. */
export const changeDeliveryType = (
  page: RestaurantPage,
  deliveryType: FoodDeliveryType,
  onChanged?: () => void,
): Promise<void> =>
  order(
    page,
    { deliveryType },
    (sessionCode) => FoodCheckoutService.setDeliveryType({ sessionCode, deliveryType }),
    onChanged,
  );

/** Null for as soon as possible. */
export async function scheduleDelivery(page: RestaurantPage, scheduleAt: string | null): Promise<void> {
  if (isSameTime(scheduleAt, page.state.restaurant.scheduleAt)) return;
  await order(page, { scheduleAt }, (sessionCode) =>
    FoodCheckoutService.setSchedule({ sessionCode, scheduleAt }),
  );
}

export function showScheduleDelivery(page: RestaurantPage): void {
  const { scheduleAt, schedulingInfo = {} } = page.state.restaurant;
  const { slots = {}, slotSize } = schedulingInfo;
  if (Object.keys(slots).length === 0) return;
  AnalyticsZAT.track("schd_banner_click", { ac: scheduleAt ? "delivery scheduled" : "schedule order" });
  void page.opener.showOverlay({
    screen: "zarn.FoodScheduleDeliveryOverlayScreen",
    passProps: {
      schedulingSlots: slots,
      schedulingSlotSize: slotSize,
      scheduleAt,
      // A missing time is ignored here; passed on as null it would drop the schedule.
      onConfirm: (time?: string) => time && void scheduleDelivery(page, time),
      onDeny: () => void scheduleDelivery(page, null),
    },
  });
}
