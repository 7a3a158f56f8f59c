/** A payment card that the customer can apply for along with an order. */
export interface ApplyCardData {
  code?: string;
  title?: string;
  description?: string;
  /** What the card is good for. */
  benefits?: readonly { icon?: string; text?: string }[] | null;
  cardImage?: string;
  backgroundImage?: string;
  moreInfoUrl?: string;
  terms?: string;
}
