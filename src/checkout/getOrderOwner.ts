import type { AppState } from "../store/AppState";

/** Whose unsettled order it is. A trade-in stands beside the customer's other orders. */
export const getOrderOwner = ({ customer, settings }: AppState, isTradeIn: boolean): string =>
  [customer.id ?? "", settings.country.code, ...(isTradeIn ? ["tradeIn"] : [])].join(":");
