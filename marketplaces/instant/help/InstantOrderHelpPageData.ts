export interface InstantReturnableItemData {
  /** Of the order's line. */
  item_code: string;
  image_key?: string;
  title?: string;
  paid_price?: number;
}

export interface InstantReturnReason {
  code: string;
  title?: string;
}

export interface InstantOrderHelpCTA {
  /** One of `InstantOrderHelpCTATypes`. */
  type: string;
  title?: string;
  /** Of whoever is called. */
  phone?: string;
}

/** A page of an order's help. Which members are there depends on the type. */
export interface InstantOrderHelpPageData {
  /** One of `InstantOrderHelpPageTypes`. */
  type?: string;
  title?: string;
  /** These two have mark-up. */
  description?: string;
  longDescription?: string;
  /** Each leads to a page of its own. */
  options?: readonly { title?: string; pageCode: string }[];
  /** What can go back, and why. */
  items?: readonly InstantReturnableItemData[];
  reasons?: readonly InstantReturnReason[];
  ctas?: readonly InstantOrderHelpCTA[];
}

export interface InstantOrderHelpRequest {
  orderNr: string;
  /** None for the first page. */
  pageCode?: string;
  /** Sends the form of this page. The answer is the page that follows. */
  items?: readonly { itemCode: string; reasonCode: string }[];
}
