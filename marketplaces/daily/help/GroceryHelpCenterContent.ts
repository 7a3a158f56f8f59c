export interface GroceryHelpButton {
  text?: string;
  /** One of `GroceryOrderComplaintCenterActionTypes`. */
  action?: string;
}

/** A page of help. */
export interface GroceryHelpContent {
  title?: string;
  /** With mark-up. */
  bodyText?: string;
  buttons?: readonly (GroceryHelpButton | null)[] | null;
}

export interface GroceryHelpCenterOption extends GroceryHelpButton {
  /** Opens in place of the action. */
  content?: GroceryHelpContent | null;
}

/** What somebody with a question about an order can choose from. */
export interface GroceryHelpCenterContent {
  title?: string;
  options?: readonly (GroceryHelpCenterOption | null)[] | null;
}
