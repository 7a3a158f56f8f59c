/*
 * Gathers the requests for subscriptions, one-day deliveries, slots, preferences and pauses. Reads
 * go straight to ApiClient, while every change also takes a turn from one shared RequestQueue.
 * Most answers come in an envelope, holding either the data of one sku or the whole list view. The
 * methods keep no results; callers take the answer and replace what they show.
 */
import { ApiClient } from "../../../../src/api/ApiClient";
import { RequestQueue } from "../../../../src/api/RequestQueue";
import { toPath } from "../../../../src/api/toPath";
import type {
  DailyNextScheduleData,
  DailyNotifications,
  DailyOneDayRequest,
  DailyScheduleRequest,
  DailySubscriptionPause,
  DailySubscriptionRequest,
  DailySubscriptionSkuData,
  DailySubscriptionSlot,
  DailySubscriptionSlotRequest,
  DailySubscriptionsData,
  DailySubscriptionView,
} from "./DailySubscriptionData";

/**
 * The payload may be missing or null even when the request succeeds, so callers have to check data
 * before use.
 */
interface Enveloped<Data> {
  data?: Data | null;
}
type OfSku = Enveloped<DailySubscriptionSkuData>;
type OfView = Enveloped<DailySubscriptionsData>;

/** What changes; the rest stays as it is. */
export interface DailyPreferenceRequest {
  notifications?: DailyNotifications;
  addressCode?: string;
  /** That of the answer. */
  view?: DailySubscriptionView;
}

const root = "/_svc/sub-v1";
/** Each answers with everything that there is, so the last answer has to be that of the last change. */
const changes = new RequestQueue();

/**
 * As a tagged template this hands toPath the sku apart from the fixed text. The prefix is written
 * out because root, if interpolated, would reach toPath as a value just like the sku.
 */
const ofSku = (sku: string) => toPath`/_svc/sub-v1/subscription/${sku}`;
/**
 * One path for three changes: POST schedules the product, PUT sets the quantity for a day, DELETE
 * takes it out of that day.
 */
const onDay = (sku: string) => toPath`/_svc/sub-v1/schedule/${sku}`;

/** What the customer has delivered again and again, and what comes once on a day of the coming week. */
export const DailySubscriptionService = {
  getSubscriptionData: (sku: string) => ApiClient.get<OfSku>(ofSku(sku)),
  getNextScheduledData: (sku: string) =>
    ApiClient.get<DailyNextScheduleData>(toPath`/_svc/sub-v1/next-schedule/${sku}`),
  /** Also replaces the subscription that is there. */
  createSubscription: (sku: string, body: DailySubscriptionRequest) =>
    ApiClient.post<OfSku>(ofSku(sku), body, changes.next()),
  // Takes its turn from the same queue as the others; a new method that changes something needs
  // changes.next() too, or its answer falls outside the order.
  createSchedule: (sku: string, body: DailyScheduleRequest) =>
    ApiClient.post<OfSku>(onDay(sku), body, changes.next()),

  getSubscriptions(view: DailySubscriptionView, month?: number, isPageSub?: boolean) {
    // Builds the query so that values are encoded: view "product", month 0 and isPageSub true give
    // view=product&month=0&isPageSub=true.
    const query = new URLSearchParams({ view });
    // Compared with undefined because 0 is a value to send; a truthiness test would drop it.
    if (month !== undefined) query.append("month", String(month));
    // An explicit false is sent as "false"; just leaving the argument out omits the parameter.
    if (isPageSub !== undefined) query.append("isPageSub", String(isPageSub));
    return ApiClient.get<OfView>(`${root}/subscription?${query}`);
  },
  getSubscriptionDeliverySlots: () =>
    ApiClient.get<Enveloped<{ deliverySlots?: readonly (DailySubscriptionSlot | null)[] | null }>>(
      `${root}/subscription/delivery-time-slots`,
    ),
  setSubscriptionDeliverySlot: (body: DailySubscriptionSlotRequest) =>
    ApiClient.post<OfView>(`${root}/subscription/delivery-time-slot`, body, changes.next()),
  // Here the flag is a bare "?isPageSub", present by default and dropped for false, unlike in
  // getSubscriptions, where false is written out.
  setSubscriptionPreferences: (body: DailyPreferenceRequest, isPageSub = true) =>
    ApiClient.post<OfView>(
      `${root}/subscription/customer-preference${isPageSub ? "?isPageSub" : ""}`,
      body,
      changes.next(),
    ),

  setSubscriptionItemQuantity: (sku: string, body: DailyOneDayRequest) =>
    ApiClient.put<OfView>(onDay(sku), body, changes.next()),
  // This DELETE carries a body: without the date in it, the path names the sku but not the day.
  deleteSubscriptionOneDayItem: (sku: string, body: DailyOneDayRequest) =>
    ApiClient.delete<OfView>(onDay(sku), body, changes.next()),
  // Ends the subscription to the product rather than one delivery. The undefined fills the body's
  // place, so that the queue's turn lands in the third argument.
  deleteSubscriptionItem: (sku: string) =>
    ApiClient.delete<OfView>(`${ofSku(sku)}?isPageSub`, undefined, changes.next()),

  setSubscriptionPause: (body: Pick<DailySubscriptionPause, "startDate" | "endDate" | "reasonCode">) =>
    ApiClient.post<OfView>(`${root}/subscription/pause?isPageSub`, body, changes.next()),
  deleteSubscriptionPause: () =>
    ApiClient.delete<OfView>(`${root}/subscription/pause?isPageSub`, undefined, changes.next()),
};
