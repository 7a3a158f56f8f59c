import { names } from "../../src/store/names";

export const MoneyInfoActionTypes = names("FETCH_INFO");

export const MoneyInfoActions = {
  /** The customer's balances and limits, for whichever marketplace needs them next. */
  fetchInfo: () => ({ type: MoneyInfoActionTypes.FETCH_INFO }),
};
