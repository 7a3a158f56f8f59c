import type { PickedPhoto } from "../../../platform";
import { appendPhoto } from "../../../src/device/appendPhoto";
import { present } from "../../../src/utils/present";
import type { GroceryOrderItem, GroceryReason, UnitNumber } from "../checkout/GroceryCheckoutData";
import type {
  GroceryComplaintItem,
  GroceryOrderComplaintData,
  GroceryRefundAttempt,
} from "../complaints/GroceryComplaintData";
import type { GroceryListedOrder, GroceryOrderList } from "./GroceryOrderList";

export interface Complaint {
  orderNr: string;
  items: readonly GroceryComplaintItem[];
  description: string;
  photos: readonly PickedPhoto[];
}

/**
 * Where the server leaves names and shapes to the app, they are chosen here and nowhere else. Whoever adapts the app to
 * another server changes this table; docs/server/grocery-orders.md lists it.
 */
export const wire = {
  /** Come from POST order/list. */
  ordersIn: ({ orders }: GroceryOrderList) => orders,
  placedAt: ({ createdAt }: GroceryListedOrder) => createdAt,
  canReorder: ({ canReorder }: GroceryListedOrder) => canReorder === true,

  /** The numbers of so many units of an item, for POST order/cancel-items and for a complaint. */
  unitsOf: ({ itemNrs }: GroceryOrderItem, count: number) => present(itemNrs).slice(0, count),
  reasonCode: ({ code }: GroceryReason) => code,
  reasonText: ({ name }: GroceryReason) => name,

  /** Goes to POST complaint/create. */
  complaintForm: ({ orderNr, items, description, photos }: Complaint): FormData => {
    const form = new FormData();
    form.append("orderNr", orderNr);
    form.append("items", JSON.stringify(items));
    form.append("description", description);
    for (const photo of photos) appendPhoto(form, "images", photo);
    return form;
  },
  /** Comes from POST complaint/create. */
  complaintNumber: (answer?: { complaintNr?: string } | null) => answer?.complaintNr,
  /** Comes from GET complaint/order/{nr}: the complaint about these very units, where its answer was lost. */
  findComplaint: ({ complainableOrders }: GroceryOrderComplaintData, units: readonly UnitNumber[]) =>
    present(complainableOrders)
      .flatMap(({ complaints }) => present(complaints))
      .find(({ itemNrs }) => units.length > 0 && units.every((unit) => itemNrs?.includes(unit)))?.complaintNr,

  /** Goes to POST complaint/try-auto-refund, whose answer says what came of it. */
  refundRequest: (complaintNr: string) => ({ complaintNr }),
  refundIn: (answer?: GroceryRefundAttempt | null) => ({
    isEligibleForAutoRefund: answer?.isEligibleForAutoRefund === true,
    title: answer?.title,
    description: answer?.description,
  }),
};
