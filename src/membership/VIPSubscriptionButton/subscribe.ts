import { getDefaultApiError } from "../../api/getDefaultApiError";
import { I18n } from "../../i18n/I18n";
import type { OrderEnd } from "../../ordering/OrderKind";
import { followOrder, placeOrder } from "../../ordering/placeOrder";
import { isRetryWanted } from "../isRetryWanted";
import { membershipOrders, numberOf } from "../membershipOrders";
import { VIPService, type VIPSubscriptionRequest, type VIPSubscriptionStatusData } from "../VIPService";

/** What the server says in the end, and whether the customer is a member now. */
export interface SubscriptionEnd extends VIPSubscriptionStatusData {
  isMember: boolean;
}

/** What went wrong, and a title where that is more than a failure. */
function wordsOf(end: OrderEnd<unknown>): [message: string, title?: string] {
  if (end.end === "declined") return [getDefaultApiError(end.error)];
  // The server knows the same request again: nobody pays twice.
  if (end.end !== "open" || !end.orderNumber) {
    return [I18n.t("membership_lost"), I18n.t("order_unconfirmed_title")];
  }
  const unclear = I18n.t("common_something_went_wrong");
  return [end.message === unclear ? unclear : I18n.t("membership_unconfirmed")];
}

// Its end is told by the membership's own toast, wherever the customer is by then.
const isHere = () => true;

/**
 * Subscribes to a plan, and follows that to its end. Answers nothing where the customer doesn't want to wait for it,
 * or is somebody else by now.
 */
export async function subscribe(
  request: VIPSubscriptionRequest,
  onSend: () => void,
): Promise<SubscriptionEnd | undefined> {
  const send = () => {
    onSend();
    return VIPService.createSubscription(request);
  };
  const place = () =>
    placeOrder(membershipOrders, {
      isHere,
      send,
      numberOf: ({ customerPlanNr: number }) => (number ? numberOf(number, request) : undefined),
    });

  let end: OrderEnd<VIPSubscriptionStatusData> | undefined = await place();
  while (end) {
    const { isEarlier } = end;
    if (end.end === "placed" && isEarlier) {
      const [title, subTitle] = [I18n.t("membership_begun_title"), I18n.t("membership_begun_earlier")];
      return { title, subTitle, isMember: true };
    }
    if (end.end === "placed" || end.end === "failed") {
      return { ...end.order, isMember: end.end === "placed" };
    }
    const orderNumber = end.end === "open" ? end.orderNumber : undefined;
    if (!(await isRetryWanted(...wordsOf(end)))) return undefined;
    // What the server has a number for is only asked about. It recognises a request whose answer was lost.
    if (orderNumber) {
      const found = await followOrder(membershipOrders, { orderNumber, isHere });
      end = found && { ...found, isEarlier };
    } else end = await place();
  }
  return undefined;
}
