import type { GiftCardOrder, GiftCardOrderFilters, GiftCardOrderPage } from "../giftcards/GiftCardData";
import type { Withdrawal, WithdrawalAccount } from "./BankTransferData";

/**
 * Where the server leaves names and shapes to the app, they are chosen here and nowhere else.
 * docs/wallet-service.md lists them for whoever writes another server.
 */
export const wire = {
  /** POST bank-transfer/otp. The code goes to the account's phone. */
  codeRequest: (account: WithdrawalAccount, transferAmount: number): object => ({
    ...account,
    transferAmount,
  }),
  /** POST verify/bank-transfer/otp */
  codeCheck: (account: WithdrawalAccount, otp: string): object => ({ ...account, otp }),
  /** Of its answer's `data`. */
  tokenIn: (data: { token?: string } | null | undefined) => data?.token,
  /** POST bank-transfer */
  withdrawal: (withdrawal: Withdrawal): object => withdrawal,

  /** GET order/list, of its `data`. */
  ordersIn: (page: GiftCardOrderPage) => page.orders,
  pageCountIn: (page: GiftCardOrderPage) => page.total_pages,
  /** GET order/filters, of its `data`. */
  filtersIn: ({ filters }: GiftCardOrderFilters) => filters,
  /** Servers that don't tell how an order stands tell it by its cards. */
  orderStatus: ({ order_status, giftcard_list }: GiftCardOrder) =>
    order_status ?? (giftcard_list?.length ? "completed" : "pending"),
};
