/*
 * Takes customers' problems with their orders and keeps them as tickets in memory, one list for
 * each account. The app first asks for the issues and items to choose from, then posts a ticket,
 * whose issue code is checked against the same table. Tickets are read back by their number or,
 * through ticketingOf, as a summary for an order's page. Both ways start from ticketsOf, so an
 * account only reaches its own.
 */
import { randomInt } from "node:crypto";
import type { SupportTicketing } from "../src/help/SupportTicketDetails";
import type { TicketData, TicketIssue, TicketItem, TicketMetaData } from "../src/help/TicketService";
import { type Account, accountOf } from "./accounts";
import { recordsOf } from "./cart/lines";
import { amountOf } from "./cart/money";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "./http";
import { findReferred } from "./orderReferences";
import type { Order, OrderedItem } from "./orders/record";
import type { Words } from "./words";

interface Issue {
  name: Words;
  /**
   * Not inherited: where a sub-issue is chosen, its own flag decides. That is why item_box can be
   * reported without items although its parent needs them.
   */
  needsItems?: boolean;
  subIssues?: Record<string, Issue>;
}

/**
 * The keys are the codes that the app sends back. findIssue looks through both levels with a bare
 * code, so a code must not occur twice, not even under different parents.
 */
const issues: Record<string, Issue> = {
  late: { name: { en: "It hasn't arrived", ar: "لم يصل الطلب" } },
  item: {
    name: { en: "Something is wrong with an item", ar: "هناك مشكلة في أحد المنتجات" },
    needsItems: true,
    subIssues: {
      item_missing: { name: { en: "It is missing", ar: "المنتج ناقص" }, needsItems: true },
      item_broken: { name: { en: "It is broken", ar: "المنتج تالف" }, needsItems: true },
      item_wrong: { name: { en: "It is another one", ar: "وصلني منتج آخر" }, needsItems: true },
      item_box: { name: { en: "Only the box is damaged", ar: "العلبة وحدها متضررة" } },
    },
  },
  money: { name: { en: "The amount is wrong", ar: "المبلغ غير صحيح" } },
  other: { name: { en: "Something else", ar: "أمر آخر" } },
};

interface Ticket {
  nr: string;
  createdAt: string;
  order: Order;
  issue: Issue;
  subIssue?: Issue;
  note: string;
  items: readonly OrderedItem[];
}

/**
 * Keyed by the account object itself, so the tickets last no longer than that object does.
 */
const books = new WeakMap<Account, Ticket[]>();

function ticketsOf(call: Call): Ticket[] {
  const account = accountOf(call);
  const tickets = books.get(account) ?? [];
  // Stored even when new and empty, because callers add to the very array they get.
  books.set(account, tickets);
  return tickets;
}

const promise = { en: "You'll hear from us within 24 hours.", ar: "سنرد عليك خلال 24 ساعة." };
const open = { en: "Open", ar: "قيد المتابعة" };

/**
 * Calls itself for the sub-issues. An issue without any gets no subIssues property at all.
 */
const issueRecords = (table: Record<string, Issue>, call: Call): TicketIssue[] =>
  Object.entries(table).map(([code, { name, needsItems = false, subIssues }]) => ({
    code,
    name: name[call.language],
    misc: { is_items_required: needsItems },
    ...(subIssues && { subIssues: issueRecords(subIssues, call) }),
  }));

function itemRecord({ nr: itemNr, line, price }: OrderedItem, call: Call): TicketItem {
  const [record] = recordsOf(line, call);
  // Without a record for the line, the product fields are left undefined, while number, quantity
  // and price still come from the order.
  const { offerCode, sku, skuConfig, brand, title, imageKey } = record ?? {};
  const { quantity } = line;
  return { offerCode, sku, skuConfig, brand, title, imageKey, itemNr, quantity, unitPrice: amountOf(price) };
}

function findIssue(code: unknown): Pick<Ticket, "issue" | "subIssue"> {
  for (const [name, issue] of Object.entries(issues)) {
    // An issue with sub-issues can't be chosen by itself: "item" is refused, while "item_broken"
    // gives both the parent and the sub-issue.
    if (name === code && !issue.subIssues) return { issue };
    const subIssue = Object.entries(issue.subIssues ?? {}).find(([subName]) => subName === code)?.[1];
    if (subIssue) return { issue, subIssue };
  }
  throw badRequest("Please choose what went wrong.", "يرجى اختيار المشكلة.");
}

/** How an order stands with the support, for its page. */
export function ticketingOf(order: Order, call: Call): SupportTicketing {
  const { language } = call;
  return {
    refType: "order",
    viewRequestsText: { en: "Your requests", ar: "طلبات الدعم" }[language],
    linkMessage: { en: "Report a problem", ar: "الإبلاغ عن مشكلة" }[language],
    tickets: ticketsOf(call)
      .filter((ticket) => ticket.order.nr === order.nr)
      .map(({ nr, issue, subIssue }) => ({
        ticketNr: nr,
        status: "open",
        statusText: open[language],
        title: (subIssue ?? issue).name[language],
      })),
  };
}

export const routes: Routes = {
  "GET /_svc/order/ticket_meta/*": (call) => {
    const [type, number] = call.rest.split("/");
    const { order, item } = findReferred(call, type, number);
    // A reference to a single item offers just that one, any other the whole order.
    const items = item ? [item] : order.items;
    return json({
      issues: issueRecords(issues, call),
      items: items.map((one) => itemRecord(one, call)),
    } satisfies TicketMetaData);
  },

  "POST /_svc/order/ticket": (call) => {
    const { refType, refCode, issueCode, additionalNote, itemNrs } = readFields(call);
    const { order } = findReferred(call, refType, refCode);
    const found = findIssue(issueCode);
    if (typeof additionalNote !== "string" || additionalNote.length > 500) throw badRequest();
    if (!Array.isArray(itemNrs)) throw badRequest();
    const items = order.items.filter(({ nr }) => itemNrs.includes(nr));
    // The filter drops numbers that aren't in the order, and a number sent twice still finds one
    // item. Either way the lengths differ, as with two numbers sent and one item found, and the
    // ticket is refused.
    if (items.length !== itemNrs.length) throw badRequest();
    if ((found.subIssue ?? found.issue).needsItems && items.length === 0) {
      throw badRequest("Please choose the items.", "يرجى اختيار المنتجات.");
    }
    // T and seven digits, as the upper bound is excluded: T1000000 to T9999999.
    const nr = `T${randomInt(1_000_000, 10_000_000)}`;
    const createdAt = new Date().toISOString();
    // Goes to the front, so an order's page lists the newest first. Spreading found sets the issue
    // and, where there is one, the sub-issue.
    ticketsOf(call).unshift({ nr, createdAt, order, ...found, note: additionalNote, items });
    return json({ ticketNr: nr, slaMsg: promise[call.language] });
  },

  "GET /_svc/order/ticket/*": (call) => {
    // Searches this account's tickets alone, so somebody else's number gets the same 404 as one
    // that doesn't exist.
    const ticket = ticketsOf(call).find(({ nr }) => nr === call.rest);
    if (!ticket) throw notFound();
    const { nr, createdAt, issue, subIssue, note, items } = ticket;
    const { language } = call;
    return json({
      ticketNr: nr,
      createdAt,
      status: open[language],
      isClosed: false,
      slaMsg: promise[language],
      issueName: issue.name[language],
      subIssueName: subIssue?.name[language],
      additionalNote: note,
      items: items.map((item) => itemRecord(item, call)),
    } satisfies TicketData);
  },
};
