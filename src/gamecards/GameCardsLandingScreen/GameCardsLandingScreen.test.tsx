/*
 * Opens the landing screen on prepared answers and checks what the customer gets: the order and
 * number of the tiles, what is handed on to the full list, when the extra buttons show, and a
 * second try after an unusable answer.
 */
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { GameCardsLandingScreen } from "./GameCardsLandingScreen";

/**
 * The number is part of both code and name, so an expected order can be read off the labels.
 */
const brand = (number: number, displayOrder?: number | null) => ({
  brandCode: `B${number}`,
  name: `Brand ${number}`,
  displayOrder,
});
/**
 * The page has other buttons too, so the tiles are picked out by their labels, in the order of the
 * page.
 */
const tiles = () =>
  screen
    .getAllByRole("button")
    .map((tile) => tile.getAttribute("aria-label") ?? "")
    .filter((name) => /^Brand|^All brands/.test(name));
const open = (config: object) => showScreen(GameCardsLandingScreen, {}, { answers: { config } });

// Brand 5 has place 1 and leads. Brands 2 and 4 share place 7 and stay as they came, and brands 1
// and 3, with undefined and null, follow. The null entry gets no tile.
test.each<[string, unknown, string[]]>([
  [
    "keeps the server's order where places are the same, and puts brands without one last",
    [brand(1), null, brand(2, 7), brand(3, null), brand(4, 7), brand(5, 1)],
    ["Brand 5", "Brand 2", "Brand 4", "Brand 1", "Brand 3", "All brands"],
  ],
  ["leads to all brands also where there are none", null, ["All brands"]],
])("the grid %s", async (_, brands, expected) => {
  await open({ brands });
  expect(tiles()).toEqual(expected);
});

test("eleven brands are shown, and all of them handed on", async () => {
  // Sent from 15 down to 1, so that the order expected below can't simply be the server's.
  const { navigator } = await open({
    brands: Array.from({ length: 15 }, (_, index) => brand(15 - index, 15 - index)),
    maxBrandQuantity: 5,
  });
  // Eleven brands and the tile that leads to all of them.
  expect(tiles()).toHaveLength(12);
  await press("All brands");
  const [request] = navigator.push.mock.lastCall ?? [];
  expect(request).toMatchObject({
    screen: "zarn.GameCardsAllCategoriesScreen",
    passProps: { maxCartItems: 5 },
  });
  const { brands } = (request as unknown as { passProps: { brands: { name: string }[] } }).passProps;
  expect([brands.length, brands[0]?.name, brands[14]?.name]).toEqual([15, "Brand 1", "Brand 15"]);
});

test("past orders show as soon as somebody has signed in", async () => {
  const { store } = await open({ tncPdfUrl: "" });
  expect(screen.queryByRole("button", { name: "Past orders" })).toBeNull();
  expect(screen.queryByRole("button", { name: "Terms" })).toBeNull();
  // Dispatched while the screen is open, so the button has to appear without another load.
  act(() => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  expect(screen.getByRole("button", { name: "Past orders" })).toBeTruthy();
});

test("a web page in the place of the store's answer can be tried again", async () => {
  const { server } = await open("<html>" as unknown as object);
  // Set before the press, because the retry asks the server again.
  server.replies.config = { brands: [brand(1)] };
  await press(/try again|retry/i);
  await settle();
  expect(tiles()).toEqual(["Brand 1", "All brands"]);
});
