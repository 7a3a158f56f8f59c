/*
 * Gathers the membership's requests behind one object and gives the shapes of what they send and
 * receive. Each method builds a path, puts the service's base address before it and hands it to
 * ApiClient. No method catches a failure, so callers deal with it themselves, as the savings row
 * and useSavings do. The response types are only declared, not checked, which is why their fields
 * are mostly optional and callers supply fallbacks.
 */
import type { CustomerMembership } from "../account/CustomerLoyalty";
import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import type { TouchpointPages } from "./TouchpointPages";

export { VIPCreateSubscriptionStatus } from "../store/statuses";

/**
 * The path is joined on just as it is given, so encoding is up to whoever builds it.
 */
const vip = (path: string) => `${getServiceBaseUrl("", "mp-vip-api-v1")}${path}`;

/** The way to pay, as most requests name it. */
export interface VIPPaymentMethod {
  paymentMethodCode: string;
  /** Of a saved card. */
  idPaymentCard?: string;
}

export interface VIPSubscriptionRequest extends VIPPaymentMethod {
  addressKey?: string;
  planCode?: string;
  isTrialEnabled?: boolean;
  referralCode?: string;
}

export interface VIPSavePaymentRequest extends VIPPaymentMethod {
  paymentSubscriptionId?: string;
  ccExpiry?: string;
  ccMasked?: string;
  ccType?: string;
}

export interface VIPSubscriptionStatusData {
  status?: string;
  title?: string;
  subTitle?: string;
}

export interface VIPCancelReason {
  reasonCode?: string;
  text?: string;
}

export interface VIPSavingsMonth {
  /** From 1 to 12. */
  monthNr?: number;
  total?: number;
  /**
   * The graph leaves out a month for which this is not set, though its total still counts for the
   * scale.
   */
  shouldDisplay?: boolean;
  /**
   * An entry without a total is skipped in the summary; one with 0 is shown as no savings.
   */
  mpBreakdown?: readonly { mpCode?: string; total?: number }[];
}

export interface VIPSavingsData {
  /** Of the year that is shown. */
  total?: number;
  /** The years to choose from. */
  filters?: readonly (string | number)[];
  /**
   * May be either type, so useSavings turns it into a string before the picker compares it.
   */
  selectedYear?: string | number;
  /**
   * Counts from 0, as an index into monthlyBreakdown, whereas monthNr counts from 1: March is 2
   * here and 3 there.
   */
  selectedMonthIndex?: number;
  /** From January on. */
  monthlyBreakdown?: readonly VIPSavingsMonth[];
}

/**
 * Begins the query itself, so it fits only after a path that has none yet. An id of "42" gives
 * "?id_payment_card=42"; a missing or empty id adds nothing.
 */
const withCard = (cardId?: string) => (cardId ? `?id_payment_card=${encodeURIComponent(cardId)}` : "");

/** The membership: its pages, the subscription, and what it has brought. */
export const VIPService = {
  /** One page for each key; several keys are joined by commas. */
  getVIPTouchpoints: <Pages = Partial<TouchpointPages>>(
    pages: string,
    parameters: Record<string, string> = {},
  ) => {
    // Each parameter starts with "&" because "pages" has already opened the query: { lang: "a b" }
    // becomes "&lang=a%20b". Only the values are encoded.
    const more = Object.entries(parameters).map(([name, value]) => `&${name}=${encodeURIComponent(value)}`);
    // The keys go in as written, which keeps the commas between several of them.
    return ApiClient.get<Pages>(vip(`touchpoints?pages=${pages}${more.join("")}`));
  },
  getCustomerMembership: () => ApiClient.get<CustomerMembership>(vip("membership")),
  resetCustomerMembership: () => ApiClient.post(vip("membership/refresh"), {}),

  createSubscription: (request: VIPSubscriptionRequest) =>
    ApiClient.post<{ customerPlanNr?: string | number }>(vip("subscription/create"), request),
  // The card's part is encoded already and is added after the toPath template, as a query rather
  // than another step of the path.
  getSubscriptionStatus: (customerPlanNr: string, paymentMethodCode: string, cardId?: string) =>
    ApiClient.get<VIPSubscriptionStatusData>(
      vip(toPath`subscription/status/v2/${customerPlanNr}/${paymentMethodCode}` + withCard(cardId)),
    ),
  changeSubscription: (request: object) => ApiClient.post(vip("subscription/change"), request),
  cancelSubscription: (request: { reasonCode: string; comment: string }) =>
    ApiClient.post(vip("subscription/cancel"), request),
  getCancellationReasons: () =>
    ApiClient.get<{ cancelReasons?: readonly VIPCancelReason[] }>(vip("cancel-reasons")),

  /** Whether this way to pay needs no further proof. */
  checkPayment: (paymentMethodCode: string, cardId?: string) =>
    ApiClient.get<boolean>(
      vip(toPath`payment/check-subscription-exist/v2/${paymentMethodCode}` + withCard(cardId)),
    ),
  savePayment: (request: VIPSavePaymentRequest) => ApiClient.post(vip("payment/save"), request),
  /** Makes it the one that the membership is paid with. */
  updatePayment: (request: VIPPaymentMethod & { addressKey?: string; planCode?: string }) =>
    ApiClient.post(vip("customer-default/set"), request),

  // Without a year no query is sent and the server chooses, which the first load of useSavings
  // relies on. The year "2024" gives "savings?year=2024".
  getCustomerSavings: (year?: string | number) =>
    ApiClient.get<VIPSavingsData>(vip(`savings${year ? `?year=${encodeURIComponent(year)}` : ""}`)),
  verifyReferralCode: (code: string) =>
    ApiClient.get<{ isValid?: boolean; message?: string }>(vip(toPath`customer-referral/validate/${code}`)),
  // Sent as a post because it claims a voucher rather than merely reading one; the code may be
  // absent from the answer.
  getPartnerOfferCode: (campaignCode: string) =>
    ApiClient.post<{ exclusiveVoucherCode?: string }>(vip("exclusive-voucher/claim"), { campaignCode }),
};
