import { names } from "./names";

export const StoreActionTypes = names("STORE_RESET_ALL");

export const StoreActions = {
  /** A full marketplace switch: every slice bound to a marketplace starts afresh. */
  reset: () => ({ type: StoreActionTypes.STORE_RESET_ALL }),
};
