/*
 * Tests the store screen through what it shows and what it passes on: the order of the cards, the
 * requests for a brand, the details handed to the next screen, and the filters. brandOf builds a
 * brand from pairs of store and price, and shownCards reads the cards back from the page in their
 * order.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../marketplace/settings";
import type { GameCardBrand } from "../GameCardData";
import { GameCardsStoreScreen } from "./GameCardsStoreScreen";

/** Each store with one card, named like it. */
const brandOf = (...stores: [name: string, price: number | string][]): GameCardBrand => ({
  brandCode: "pixoryn",
  name: "Pixoryn",
  stores: stores.map(([name, price], index) => ({
    storeCode: `S${index}`,
    name,
    cards: [{ cardCode: `C${index}`, name: `${name} ${price}`, price }],
  })),
});
/**
 * Cards are buttons like the filter button, which is therefore left out by its text.
 */
const shownCards = () =>
  screen
    .queryAllByRole("button")
    .map((card) => card.textContent ?? "")
    .filter((text) => text !== "Filters");
/**
 * Sets the customer's country, without which the Emirates store would have no claim to come before
 * the others.
 */
const inEmirates = [SettingsActions.getSettingsSuccess({ country: { code: "AE", name: "Emirates" } })];

// Price outranks region: USA at 10 comes last although its region is preferred. Among those at 5,
// the one marked Usa leads, the Emirates follow, and Canada and the UK keep their given order. In
// the second row "9" comes before "10", which a comparison as texts would turn round, and
// "1,250.50" counts as 1250.5.
test.each<[string, [string, number | string][], string[]]>([
  [
    "the cheapest first, then the United States and the customer's own country",
    [
      ["Canada", 5],
      ["USA", 10],
      ["UK", 5],
      ["The Emirates", 5],
      ["Jerusalem (Usa)", 5],
    ],
    ["Jerusalem (Usa) 5", "The Emirates 5", "Canada 5", "UK 5", "USA 10"],
  ],
  [
    "prices that are texts count as numbers, and cards without one come last",
    [
      ["D", "1,250.50"],
      ["A", "10"],
      ["B", ""],
      ["C", "9"],
    ],
    ["C 9", "A 10", "D 1,250.50\u00a01,250.50", "B "],
  ],
])("%s", async (_, stores, expected) => {
  const { server } = await showScreen(
    GameCardsStoreScreen,
    { brandData: brandOf(...stores) },
    { actions: inEmirates },
  );
  const cards = shownCards();
  // Compares positions by the start of the text, because a card's text may go on with its price. A
  // missing card gives -1 and fails the test.
  expect(expected.map((name) => cards.findIndex((text) => text.startsWith(name)))).toEqual(
    expected.map((__, index) => index),
  );
  // The brand was handed over whole, so neither it nor the configuration may be asked for.
  expect(server.asked.filter((path) => /brand|config/.test(path))).toEqual([]);
});

test("a link asks for the brand and then for the store, and the smaller limit holds", async () => {
  const brand = { ...brandOf(["USA", 5]), brandMeta: { maxAllowedQuantity: 3 } };
  const { server, navigator } = await showScreen(
    GameCardsStoreScreen,
    { brandCode: "pixoryn" },
    { answers: { "catalog/brand": brand, config: { maxBrandQuantity: 5, vatMessage: "With VAT" } } },
  );
  await settle();
  expect(
    server.asked.filter((path) => /brand|config/.test(path)).map((path) => path.split("/").at(-1)),
  ).toEqual([expect.stringMatching(/^brand/), "config"]);
  await press(/USA 5/);
  // The brand allows 3 and the store 5, so 3 is passed on.
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.GameCardsOrderDetailsScreen",
    passProps: { maxQuantity: 3, itemVatMessage: "With VAT", gameCard: { cardCode: "C0", price: 5 } },
  });
});

test("without a brand and without its code there is only a failure", async () => {
  await showScreen(GameCardsStoreScreen, {});
  expect(screen.getByText("Something went wrong. Please try again.")).toBeTruthy();
});

test("a filter that keeps no card says so", async () => {
  const { navigator } = await showScreen(GameCardsStoreScreen, { brandData: brandOf(["USA", 5], ["UK", 9]) });
  await press("Filters");
  const [request] = navigator.showModal.mock.lastCall ?? [];
  // The filter screen isn't rendered here. The test takes onApply from the modal's props and calls
  // it the way that screen would.
  const { passProps } = request as unknown as {
    passProps: { onApply: (...filter: unknown[]) => void; stores: object[]; priceRange: object };
  };
  const { onApply, stores, priceRange } = passProps;
  expect(priceRange).toEqual({ min: 5, max: 9 });
  // Both limits belong to the range: from 9 to 9 keeps the card at 9. The later range from 6 to 8
  // falls between the prices 5 and 9 and leaves none.
  onApply(stores, { min: 9, max: 9 });
  await settle();
  expect(shownCards()).toEqual([expect.stringMatching(/^UK 9/)]);
  onApply(stores, { min: 6, max: 8 });
  await settle();
  expect(screen.getByText("Nothing found")).toBeTruthy();
});
