export interface DeliveryInstructions {
  title?: string;
  instructions?: readonly { iconUrl?: string; text?: string }[] | null;
  buttons?: readonly { text?: string; url?: string }[] | null;
}

/** What the shop has to say about an order right after it was placed. */
export interface PostOrderInfoData {
  /** How to collect the order. */
  deliveryInstructions?: DeliveryInstructions | null;
}
