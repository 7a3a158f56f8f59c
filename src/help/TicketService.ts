/*
 * Describes the data of support tickets and makes the three calls for them: what can be chosen for
 * an order, one filed ticket, and filing a new one.
 */
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import type { OrderItemData } from "../orders/OrderItemData";

export interface TicketIssue {
  code: string;
  name: string;
  /**
   * If there are some, one of them has to be chosen before a ticket can be sent.
   */
  subIssues?: readonly TicketIssue[];
  /**
   * Only an exact `true` demands items; null or a missing flag doesn't.
   */
  misc?: { is_items_required?: boolean } | null;
}

export type TicketItem = OrderItemData & { itemNr: string };

export interface TicketMetaData {
  issues?: readonly TicketIssue[];
  items?: readonly TicketItem[];
}

export interface TicketRequest {
  refType: string;
  refCode: string;
  /** The sub-issue's where there is one. */
  issueCode: string;
  additionalNote: string;
  /**
   * Empty when the chosen issue requires no items.
   */
  itemNrs: readonly string[];
}

/** A ticket that the customer has filed. */
export interface TicketData {
  ticketNr?: string;
  /** In the customer's language. */
  status?: string;
  isClosed?: boolean;
  createdAt?: string;
  slaMsg?: string;
  issueName?: string;
  subIssueName?: string;
  additionalNote?: string;
  items?: readonly OrderItemData[];
}

export const TicketService = {
  getTicketMeta: (refType: string, refCode: string) =>
    ApiClient.get<TicketMetaData>(toPath`/_svc/order/ticket_meta/${refType}/${refCode}`),
  getTicketDetails: (ticketNr: string) => ApiClient.get<TicketData>(toPath`/_svc/order/ticket/${ticketNr}`),
  // Both fields of the answer are optional, so the caller has to check for the number.
  createTicket: (body: TicketRequest) =>
    ApiClient.post<{ ticketNr?: string; slaMsg?: string }>("/_svc/order/ticket", body),
};
