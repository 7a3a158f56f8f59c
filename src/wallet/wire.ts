import type { GiftCardOrder, GiftCardOrderFilters, GiftCardOrderPage } from "../giftcards/GiftCardData";
import type { CodeCheck, CodeProof, CodeRequest, Withdrawal, WithdrawalAccount } from "./BankTransferData";

/**
 * Where the server leaves names and shapes to the app, they are chosen here and nowhere else. Whoever adapts the app to
 * another server changes this table; docs/server/wallet.md lists it.
 */
export const wire = {
  /** Goes to POST bank-transfer/otp. */
  codeRequest: (account: WithdrawalAccount, transferAmount: number): CodeRequest => ({
    ...account,
    transferAmount,
  }),
  /** Goes to POST verify/bank-transfer/otp, whose answer may hold a proof. */
  codeCheck: (account: WithdrawalAccount, otp: string): CodeCheck => ({ ...account, otp }),
  tokenIn: (proof?: CodeProof | null) => proof?.token,
  /** Goes to POST bank-transfer. */
  withdrawal: (account: WithdrawalAccount, transferAmount: number, token?: string): Withdrawal => ({
    ...account,
    transferAmount,
    token,
  }),

  /** Come from GET order/list and GET order/filters. */
  ordersIn: (page: GiftCardOrderPage) => page.orders,
  pageCountIn: (page: GiftCardOrderPage) => page.total_pages,
  filtersIn: ({ filters }: GiftCardOrderFilters) => filters,
  /** Servers that don't tell how an order stands tell it by its cards. */
  orderStatus: ({ order_status, giftcard_list }: GiftCardOrder) =>
    order_status ?? (giftcard_list?.length ? "completed" : "pending"),
};
