/*
 * Describes to placeByCard what is special about game cards: how to send the order, how to read
 * its answer and where to go afterwards.
 */
import { type CardAndCode, type CheckoutVisit, placeByCard } from "../../ordering/byCard/placeByCard";
import type { GameCard } from "../GameCardData";
import { GameCardsService } from "../GameCardsService";
import { gameCardOrders } from "../gameCardOrders";
import { wire } from "../wire";

interface Purchase extends CardAndCode, CheckoutVisit {
  gameCard: GameCard;
  quantity: number;
}

/** Orders game cards and pays them, once. */
export const buyGameCards = ({ gameCard, quantity, ...purchase }: Purchase) =>
  placeByCard(gameCardOrders, {
    ...purchase,
    send: () => GameCardsService.purchase(wire.purchase(gameCard, quantity)),
    numberOf: (answer) => answer?.orderNr,
    // Payment needs number and secret together. An answer with just "G1" still yields a number
    // above, but no order to pay here.
    orderOf: (answer) =>
      answer?.orderNr && answer.clientSecret
        ? { orderNr: answer.orderNr, clientSecret: answer.clientSecret }
        : undefined,
    showStatus: (orderId) =>
      void purchase.navigator.push({ screen: "zarn.GameCardsPaymentStatusScreen", passProps: { orderId } }),
  });
