import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { ScreenState } from "../../../src/store/states";
import type { FoodAnswer } from "../FoodApi";
import type { FoodSessionAndOutlet } from "../FoodCheckoutService";
import type { FoodDeliveryType } from "../FoodCheckoutSessionData";
import { FoodDateUtil } from "../FoodDateUtil";
import { FoodCheckoutService } from "../FoodServices";
import type { RestaurantPage } from "./RestaurantPage";
import { trackPageOutlet } from "./trackPageOutlet";

type Move = (sessionCode: string) => Promise<{ data: FoodAnswer<FoodSessionAndOutlet> }>;

/** Changes how or when the basket is wanted, which also changes what the restaurant offers. */
async function moveBasket(page: RestaurantPage, move: Move, onDone: () => void): Promise<void> {
  page.set({ screenState: ScreenState.LOADING });
  const isDone = await page.inTurn(async () => {
    try {
      const { data } = await move(page.state.sessionCode);
      page.onUpdateRestaurantData(data.data.outletDetails);
      page.onUpdateSession(data.data.sessionDetails);
      return true;
    } catch (failure) {
      await page.onChangeFailed(failure);
      return false;
    } finally {
      page.set({ screenState: ScreenState.SUCCESS });
    }
  });
  if (isDone) onDone();
}

/** Delivery, or the customer comes for it. */
export async function changeDeliveryType(
  page: RestaurantPage,
  deliveryType: FoodDeliveryType,
  onChanged?: () => void,
): Promise<void> {
  const onDone = () => {
    trackPageOutlet(page);
    onChanged?.();
  };
  if (!page.state.sessionCode) return page.getRestaurant({ deliveryType, onLoaded: onDone });
  await moveBasket(
    page,
    (sessionCode) => FoodCheckoutService.setDeliveryType({ sessionCode, deliveryType }),
    onDone,
  );
}

const toTime = (scheduleAt: string | null | undefined) =>
  scheduleAt ? FoodDateUtil.toStringNoZone(scheduleAt) : null;

/** Null for as soon as possible. */
export async function scheduleDelivery(page: RestaurantPage, scheduleAt: string | null): Promise<void> {
  if (toTime(scheduleAt) === toTime(page.state.restaurant.scheduleAt)) return;
  const onDone = () => trackPageOutlet(page);
  if (!page.state.sessionCode) return page.getRestaurant({ scheduleAt, onLoaded: onDone });
  await moveBasket(
    page,
    (sessionCode) => FoodCheckoutService.setSchedule({ sessionCode, scheduleAt }),
    onDone,
  );
}

export function showScheduleDelivery(page: RestaurantPage): void {
  const { scheduleAt, schedulingInfo = {} } = page.state.restaurant;
  const { slots = {}, slotSize } = schedulingInfo;
  if (Object.keys(slots).length === 0) return;
  AnalyticsZAT.track("schd_banner_click", { ac: scheduleAt ? "delivery scheduled" : "schedule order" });
  void page.navigator.showOverlay({
    screen: "zarn.FoodScheduleDeliveryOverlayScreen",
    passProps: {
      schedulingSlots: slots,
      schedulingSlotSize: slotSize,
      scheduleAt,
      onConfirm: (time?: string) => time && void scheduleDelivery(page, time),
      onDeny: () => void scheduleDelivery(page, null),
    },
  });
}
