/*
 * Turns the raw invoice and fee details of the cart into entries of one shape, so that a row can
 * be drawn without knowing which fee it shows. getInvoiceEntryInfo picks the fields by type,
 * isEntryShown then decides whether the entry is worth a row, and hasDetails whether it has
 * anything to explain. All of them are plain functions of their arguments, apart from the
 * translated titles.
 */
import { I18n } from "../../i18n/I18n";
import { toAmount } from "../../utils/toAmount";
import type { CartData, FeeGroupDetails, ImportFeeBreakdown } from "../CartData";
import type { CartState } from "../cart";

export const CartInvoiceEntryTypes = Object.freeze({
  SHIPPING: "shipping",
  DATREX: "dartex",
  CUSTOMS: "customs",
});
/**
 * The union of the values, not of the keys, so a kind added above widens it by itself.
 */
export type CartInvoiceEntryType = (typeof CartInvoiceEntryTypes)[keyof typeof CartInvoiceEntryTypes];

export interface InvoiceEntryInfo {
  title: string;
  /** Of the sheet that explains the fee. */
  detailsTitle?: string;
  /**
   * Absent and 0 differ: without a fee the entry is hidden, while a shipping fee of 0 is shown as
   * free.
   */
  fee?: number;
  /** What members pay. */
  vipFee?: number;
  details: FeeGroupDetails;
  breakdown?: ImportFeeBreakdown;
  totalFees?: string;
}

export type FeeData = Partial<
  Pick<CartState, "invoice" | "shippingFeeGroupDetails" | "dartexFeeGroupDetails" | "importFeeGroupDetails">
>;

/**
 * Empty strings and empty arrays don't count as filled, but the number 0 and false do.
 */
const isFilled = (value: unknown): boolean =>
  typeof value === "string" || Array.isArray(value) ? value.length > 0 : value != null;

/**
 * One filled field is enough: an empty list of groups beside a message still counts as details.
 */
export const hasDetails = ({ details }: InvoiceEntryInfo): boolean => Object.values(details).some(isFilled);

/** Every parcel costs something or comes free; the other fees are only spoken of where there are some. */
export const isEntryShown = (type: CartInvoiceEntryType, entry: InvoiceEntryInfo): boolean =>
  entry.fee != null && (type === CartInvoiceEntryTypes.SHIPPING || entry.fee > 0 || hasDetails(entry));

/** A fee of the cart: what it is called, what it comes to, and what explains it. */
export function getInvoiceEntryInfo(type: CartInvoiceEntryType, cart: FeeData): InvoiceEntryInfo {
  const invoice: NonNullable<CartData["invoice"]> = cart.invoice ?? {};
  const none: FeeGroupDetails = { message: "", groups: [] };
  switch (type) {
    case CartInvoiceEntryTypes.SHIPPING:
      return {
        title: I18n.t("shipping_fee"),
        detailsTitle: I18n.t("shipping_fee_details_header"),
        fee: toAmount(invoice.feeShipping),
        vipFee: toAmount(invoice.vipShipping),
        details: cart.shippingFeeGroupDetails ?? none,
      };
    case CartInvoiceEntryTypes.DATREX:
      return {
        title: I18n.t("dartex_service_fee"),
        detailsTitle: I18n.t("total_dartex_service_fee"),
        fee: toAmount(invoice.feeDartex),
        vipFee: toAmount(invoice.vipDartex),
        details: cart.dartexFeeGroupDetails ?? none,
      };
    case CartInvoiceEntryTypes.CUSTOMS: {
      // The same object serves as details and as breakdown, so a filled totalFees alone makes
      // hasDetails true. No vipFee is set here, which keeps the membership offer off this fee.
      const breakdown = cart.importFeeGroupDetails ?? {};
      return {
        title: I18n.t("import_fee"),
        fee: toAmount(invoice.customs),
        details: breakdown,
        breakdown,
        totalFees: breakdown.totalFees,
      };
    }
    // An unknown type gets an entry without a fee, which isEntryShown turns down.
    default:
      return { title: "", details: none };
  }
}
