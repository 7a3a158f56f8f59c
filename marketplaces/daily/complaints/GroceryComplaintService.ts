import { ApiClient } from "../../../src/api/ApiClient";
import { toPath } from "../../../src/api/toPath";
import type { GroceryHelpCenterContent } from "../help/GroceryHelpCenterContent";
import type { GroceryOrderComplaintData, GroceryRefundAttempt } from "./GroceryComplaintData";

const complaint = "/_svc/order/complaint";

export const GroceryComplaintService = {
  /** All orders that a complaint may be about. */
  getComplaintList: () => ApiClient.get<GroceryOrderComplaintData>(`${complaint}/order/list`),
  getOrderComplaintData: (orderNr: string) =>
    ApiClient.get<GroceryOrderComplaintData>(`${complaint}/order${toPath`/${orderNr}`}`),
  /** Photos take longer than other requests. A browser completes the header with the form's boundary. */
  createComplaint: (form: FormData) =>
    ApiClient.post<{ complaintNr?: string } | null>(`${complaint}/create`, form, {
      headers: { "Content-Type": "multipart/form-data", "Access-Control-Allow-Origin": "*" },
      timeout: 20_000,
    }),
  getOrderComplaintContent: (orderNr: string) =>
    ApiClient.get<GroceryHelpCenterContent>(`${complaint}/help-center${toPath`/${orderNr}`}`),
  /** Small matters are paid back without anybody looking at them. */
  tryAutoRefund: (request: object) =>
    ApiClient.post<GroceryRefundAttempt | null>(`${complaint}/try-auto-refund`, request),
};
