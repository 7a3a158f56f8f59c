import { I18n } from "../i18n/I18n";
import type { OrderEnd, OrderKind, Standing } from "../ordering/OrderKind";
import {
  VIPCreateSubscriptionStatus as Status,
  type VIPPaymentMethod,
  VIPService,
  type VIPSubscriptionStatusData,
} from "./VIPService";

const standings: Readonly<Record<string, Standing>> = {
  [Status.PROCESSING]: "pending",
  [Status.MEMBERSHIP_CREATED]: "placed",
  [Status.PENDING]: "failed",
  [Status.FAILED]: "failed",
};

/** The server tells how a subscription stands only to who names its way to pay, too. */
export const numberOf = (
  planNumber: string | number,
  { paymentMethodCode, idPaymentCard }: VIPPaymentMethod,
) => [planNumber, paymentMethodCode, idPaymentCard ?? ""].map(encodeURIComponent).join("/");

/** Where no answer came the membership itself shows how it went. */
function textsOf(end: OrderEnd<unknown>): [title: string, text: string] | undefined {
  if (end.end === "placed") return [I18n.t("membership_begun_title"), I18n.t("membership_begun")];
  if (end.end === "failed") return [I18n.t("membership_failed_title"), end.message];
  if ((end.end === "open" || end.end === "doubtful") && end.orderNumber) {
    return [I18n.t("membership_unconfirmed_title"), I18n.t("membership_unconfirmed")];
  }
  return undefined;
}

/** Subscriptions to the membership. One whose answer was lost is sent again: the server knows it. */
export const membershipOrders: OrderKind<VIPSubscriptionStatusData> = {
  name: "membership",
  getStatus: (number) => {
    const [planNumber = "", method = "", cardId] = number.split("/").map(decodeURIComponent);
    return VIPService.getSubscriptionStatus(planNumber, method, cardId);
  },
  standingOf: ({ status = "" }) =>
    (Object.hasOwn(standings, status) ? standings[status] : undefined) ?? "unknown",
  reasonOf: ({ title, subTitle }) => [title, subTitle].filter(Boolean).join("\n"),
  textsOf,
  linkTo: () => "/zarnone",
  pace: 1000,
};
