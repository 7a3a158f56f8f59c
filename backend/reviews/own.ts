import type {
  DeliveryReview,
  FirstReview,
  ProductReview,
  SellerReview,
} from "../../src/reviews/ReviewRecords";
import { type Account, currentAccount } from "../accounts";
import type { Call } from "../http";

interface OwnReviews {
  /** By the order's number and the product's or the seller's code. */
  products: Map<string, ProductReview & { at: number }>;
  sellers: Map<string, SellerReview>;
  /** By the parcel's number. */
  deliveries: Map<string, DeliveryReview>;
  /** Of the first generation, by the number of the purchase or the product's code. */
  first: Map<string, FirstReview>;
  /** The reviews that the customer found helpful. */
  votes: Set<string>;
  starts: number;
  remindedAt: number;
}

const books = new WeakMap<Account, OwnReviews>();

const empty = (): OwnReviews => ({
  products: new Map(),
  sellers: new Map(),
  deliveries: new Map(),
  first: new Map(),
  votes: new Set(),
  starts: 0,
  remindedAt: 0,
});

/** What the signed-in customer has said so far; a guest has said nothing. */
export function ownReviews(call: Call): OwnReviews {
  const account = currentAccount(call);
  if (!account) return empty();
  const own = books.get(account) ?? empty();
  books.set(account, own);
  return own;
}

export const keyOf = (orderNr: string, code: string) => `${orderNr} ${code}`;
