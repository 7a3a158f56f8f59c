import { randomUUID } from "node:crypto";
import { dateText } from "./clock";
import type { Row } from "./pdf";
import type { Country } from "./words";

const mostTokens = 500;
const invoices = new Map<string, Row[]>();

/** Whoever holds the token can load that invoice, and nothing else. */
export function issueInvoice(rows: Row[]): string {
  const token = randomUUID();
  invoices.set(token, rows);
  const [oldest] = invoices.keys();
  if (invoices.size > mostTokens && oldest) invoices.delete(oldest);
  return token;
}

/** With which the invoice of an order begins. */
export const headOf = (nr: string, placedAt: number, country: Country): Row => [
  `Order ${nr}`,
  dateText(placedAt, { country, language: "en" }),
];

/** What the invoice says that a token stands for; nothing for a token that was never given. */
export const findInvoice = (token: string): Row[] | undefined => invoices.get(token);
