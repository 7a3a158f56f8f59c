/*
 * Opens the restaurant screen against prepared server answers and checks what it shows and sends
 * for awkward data: an empty box, missing words, and quantities given as texts.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { press, showScreen } from "../../../../shell/testing/showScreen";
import { FoodRestaurantDetailsScreen } from "./FoodRestaurantDetailsScreen";

/**
 * The restaurant's fields are laid over a minimal one; extra answers are added by endpoint.
 */
const open = (restaurant: object, answers = {}) =>
  showScreen(
    FoodRestaurantDetailsScreen,
    { outletCode: "wok" },
    {
      marketplace: "food",
      answers: {
        "outlet/details/guest": { data: { outletCode: "wok", name: "Wok Avenue", ...restaurant } },
        ...answers,
      },
    },
  );

test("an empty box hides none with words", async () => {
  // The empty box beside it is truthy, so a plain || between the two would choose it and lose this
  // message.
  const message = "<p>Closed on Fridays</p>";
  await open({ topBoxInfo: {}, misc: { topBoxInfo: { message } } });
  expect(screen.getByText("Closed on Fridays")).toBeTruthy();
});

test("times to choose from are called so where the restaurant has no words for them", async () => {
  // A day far ahead, so that the slot isn't in the past when the test runs.
  const slots = { "2099-03-04": ["12:00"] };
  const { navigator } = await open({ schedulingInfo: { slots, slotSize: 30 } });
  await press("Schedule your order");
  expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({ passProps: { schedulingSlots: slots } });
});

test("a basket whose quantities come as texts is counted, and changed by one", async () => {
  // Quantities of 2 and 1 make the 3 on the button. The 3 sent later is another sum, cola's 2 plus
  // one; joined as texts it would be 21.
  const line = { itemCode: "cola", itemHash: "a", qty: "2" };
  const basket = { guestCheckoutSessionCode: "G", items: [line, { ...line, itemCode: "tea", qty: "1" }] };
  const items = [{ itemCode: "cola", name: "Cola", price: 6 }];
  const { server } = await open(
    {
      guestCheckoutSessionCode: "G",
      menu: { items, categories: [{ categoryCode: "drinks", name: "Drinks", items: ["cola"] }] },
    },
    { "guest/details": { data: basket }, "set-item-quantity": { data: basket } },
  );
  expect(screen.getByRole("button", { name: /Checkout/ }).textContent).toMatch(/^3Checkout/);
  await press(/One more|^Add/);
  expect(server.bodies.at(-1)).toMatchObject({ itemHash: "a", qty: 3 });
});
