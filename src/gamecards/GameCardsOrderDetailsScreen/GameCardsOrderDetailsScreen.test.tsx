/*
 * Runs the order details screen against a fake navigator and server and looks at what it opens.
 * One test follows the detour over the address map, the other lets a day pass and expects the card
 * of the newer catalog on the screen and in the props of the payment screen.
 */
import { act, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { AddressActions } from "../../address/AddressActions";
import { loadCatalog } from "../loadCatalog";
import { GameCardsOrderDetailsScreen } from "./GameCardsOrderDetailsScreen";

test("an address that the customer lacked leads to the payment", async () => {
  // The list of addresses is loaded but empty, so the press goes straight to the map without
  // asking the server.
  const { navigator } = await showScreen(
    GameCardsOrderDetailsScreen,
    { gameCard: { cardCode: "C1", price: 10 } },
    { actions: [CustomerActions.signInSuccess({ id: 1 }), AddressActions.getAddressesSuccess([])] },
  );
  await press("CONTINUE");
  const [map] = navigator.showModal.mock.lastCall as [
    { screen: string; passProps: { onCreateAddress: (book: object[], id: number) => void } },
  ];
  expect(map.screen).toBe("zarn.AddressMapScreen");
  await settle(700);
  map.passProps.onCreateAddress([{ id: 5 }], 5);
  await settle();
  expect(navigator.push).toHaveBeenCalledOnce();
});

test.each(["order", "store"])(
  "who left the %s open until the next day sees the price of that day, and pays it",
  async (left) => {
    // The null card, and the null stores below, stand in the way of the search for C1, which must
    // get past both.
    const cards = [{ cardCode: "C0", price: 1 }, null, { cardCode: "C1", price: "12.50" }];
    fakeServer({ "/config": { brands: [] } });
    await loadCatalog();
    // Only Date is faked. Timers stay real, so that waiting for the screen still works.
    vi.useFakeTimers({ toFake: ["Date"] });
    // 86,400,000 ms are 24 hours.
    const passADay = () => vi.setSystemTime(Date.now() + 86_400_000);
    if (left === "store") passADay();
    const { navigator } = await showScreen(
      GameCardsOrderDetailsScreen,
      { gameCard: { cardCode: "C1", price: 10 } },
      {
        answers: { "/config": { brands: [{ stores: null }, { stores: [{ cards }] }] } },
        actions: [CustomerActions.signInSuccess({ id: 1 }), AddressActions.getAddressesSuccess([{ id: 5 }])],
      },
    );
    if (left === "order") {
      act(sendToBackground);
      passADay();
      act(bringToForeground);
    }
    vi.useRealTimers();
    expect((await screen.findAllByText(/12\.50/)).length).toBeGreaterThan(0);
    await press("CONTINUE");
    // The screen was opened with a price of 10, but the payment gets the card from the new answer,
    // with "12.50".
    expect(navigator.push.mock.lastCall?.[0]).toMatchObject({ passProps: { gameCard: cards[2] } });
  },
);
