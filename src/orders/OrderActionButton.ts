/** A button that the server attaches to an order. Entries for reviews carry `key`, `title` and `desc`. */
export interface OrderActionButton {
  /** One of `OrderActionTypes`. */
  actionCode?: string;
  /** One of `ReviewsType`. */
  key?: string;
  text?: string;
  title?: string;
  desc?: string;
  /** A phone number, a code, an id or an address, as the button needs it. */
  data?: string;
}
