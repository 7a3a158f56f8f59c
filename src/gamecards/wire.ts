import { amountOf } from "../utils/amountOf";
import { isAmount } from "../utils/isAmount";
import type { Amount, GameCard, GameCardOrderStatus, GameCardVoucher } from "./GameCardData";

/** Goes to POST order. */
export interface GameCardPurchase {
  cardCode: string;
  quantity: number;
}

/** Comes from POST order/status and, with others, from GET order/history. */
export interface GameCardOrder {
  orderNr: string;
  status?: GameCardOrderStatus;
  /** None until they are delivered. */
  cards?: readonly GameCardVoucher[];
  /** Answers with the address of the document. */
  invoiceUrl?: string;
  /** ISO text. */
  createdAt?: string;
  /** Of the cards, which are all of one kind. */
  name?: string;
  imageUrl?: string;
  quantity?: number;
  /** What was paid. */
  total?: Amount;
}

/**
 * Where the server leaves names and shapes to the app, they are chosen here and nowhere else. Whoever adapts the app to
 * another server changes this table; docs/server/game-cards.md lists it.
 */
export const wire = {
  purchase: (card: GameCard, quantity: number): GameCardPurchase => ({ cardCode: card.cardCode, quantity }),
  /** Goes to POST order/status. */
  question: (orderId: string) => ({ orderId }),
  /** The tax is within the price. Counted in hundredths, so that it adds up; nothing without a price. */
  total: ({ price }: GameCard, quantity: number): number | undefined =>
    isAmount(price) ? (Math.round(amountOf(price) * 100) * quantity) / 100 : undefined,

  cardsIn: ({ cards }: GameCardOrder) => cards ?? [],
  invoiceOf: ({ invoiceUrl }: GameCardOrder) => invoiceUrl,
  dateOf: ({ createdAt }: GameCardOrder) => createdAt,
  pictureOf: ({ imageUrl }: GameCardOrder) => imageUrl,
};
