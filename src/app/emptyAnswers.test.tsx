/*
 * Shows screens whose server first answers with null, and expects them to offer another try
 * instead of an empty list. Each row of the table gives a screen, the path it asks, a proper
 * answer for the second try and a text that has to show up then.
 */
import type { ReactElement } from "react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { press, show } from "../../shell/testing/showScreen";
import GameCardsPastOrdersScreen from "../gamecards/GameCardsPastOrdersScreen";
import GiftCardsOrderDetailsScreen from "../giftcards/GiftCardsOrderDetailsScreen";
import GiftCardsOrderHistoryScreen from "../giftcards/GiftCardsOrderHistoryScreen";
import ReturnsScreen from "../returns/ReturnsScreen";
import DeliveryReviewScreen from "../reviews/DeliveryReviewScreen";
import BankFormScreen from "../wallet/BankFormScreen";

const all = { componentId: "screen", navigator: fakeNavigator() };
const prompts = { delivery_label_subtitle: "How was it?" };

test.each<[string, ReactElement, path: string, answer: unknown, found: RegExp]>([
  ["returns", <ReturnsScreen key="1" {...all} />, "v2/returns", { returns: [{ returnNr: "R1" }] }, /R1/],
  [
    "game cards",
    <GameCardsPastOrdersScreen key="2" {...all} />,
    "order/history",
    { orders: [{ orderNr: "G1", cards: [] }] },
    /G1/,
  ],
  [
    "gift cards",
    <GiftCardsOrderHistoryScreen key="3" {...all} />,
    "order/list",
    { data: { orders: [{ order_nr: "C1" }] } },
    /C1/,
  ],
  [
    "a gift card",
    <GiftCardsOrderDetailsScreen key="4" {...all} orderId="C1" />,
    "details",
    { data: { order_nr: "C1" } },
    /C1/,
  ],
  ["phones", <BankFormScreen key="5" {...all} />, "phones", { data: ["971-50-1234567"] }, /Bank/],
  [
    "deliveries",
    <DeliveryReviewScreen key="6" {...all} orderNumber="N1" />,
    "delivery-reviews/list",
    { prompts },
    /How was it/,
  ],
])(
  "a server that says nothing of %s hasn't said that there are none",
  async (_, screen, path, answer, found) => {
    // Null stands for an answer without content, which is neither a failed call nor an empty list.
    const { server, container } = await show(screen, { answers: { [path]: () => null } });
    // Has to be in place before the press, which asks the same path again.
    server.replies[path] = answer;
    await press("Try again");
    // Most texts come out of the second answer. "Bank" isn't in the phones' answer, so there it is
    // the form itself that has to appear.
    expect(container.textContent).toMatch(found);
  },
);
