/*
 * Opens food screens whose requests are refused with a 401 and checks that a sign-in lets the
 * customer go on in the same place. A screen starts out signed in, gets the refusal and offers a
 * sign-in; after a second sign-in action it shows its content or the words already typed.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, test, vi } from "vitest";
import { Refused } from "../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../shell/testing/showScreen";
import { CustomerActions } from "../../src/account/CustomerActions";
import type { ScreenComponent, Screens } from "../../src/navigation/screens";
import { screens as help } from "./help/screens";
import { screens as orders } from "./orders/screens";
import { screens as rating } from "./rating/screens";
import { screens as tracking } from "./tracking/screens";

const all: Screens = { ...help, ...orders, ...rating, ...tracking };
const forgotten = new Refused("Please sign in to continue.", 401);
const signIn = CustomerActions.signInSuccess({ id: 1 });

async function open(name: keyof Screens, props: object, answers: Record<string, unknown>) {
  const Screen = (await all[name]?.load())?.default as ScreenComponent<object>;
  // The reply for customer/get comes last in the spread, so the customer's own record is refused
  // whatever a test passes in.
  return showScreen(Screen, props, {
    marketplace: "food",
    answers: { ...answers, "customer/get": forgotten },
    actions: [signIn],
  });
}

// The first object of a row is the props, the second the data sent after the sign-in. For the
// rating screen the name in the expected text comes from the props, not from that data.
test.each<[keyof Screens, string, object, object, string]>([
  ["FoodMyOrderDetailsScreen", "order/details", { orderNumber: "F1" }, { orderRef: "1042" }, "1042"],
  [
    "FoodRatingScreen",
    "set-order-rating",
    { orderNr: "F1", mode: "food", selectedRating: 5, outletName: "Wok Avenue" },
    { foodRating: 5 },
    "Your order from Wok Avenue",
  ],
  ["FoodOrderTrackingScreen", "order/tracking/F1", { orderNr: "F1" }, { title: "We have it" }, "We have it"],
])(
  "whom the server has forgotten signs in on %s, and goes on there",
  async (name, path, props, data, text) => {
    const { server, store, navigator } = await open(name, props, { [path]: forgotten });
    await settle(50);
    await press("Sign in");
    expect(navigator.showModal).toHaveBeenCalledOnce();
    // Changed before the second sign-in, so the screen has to ask again to get this data.
    server.replies[path] = { data };
    await act(async () => void store.dispatch(signIn));
    expect(await screen.findByText(text)).toBeTruthy();
  },
);

test("a complaint that a lost session has stopped is still there after the next sign-in", async () => {
  vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const modules = [
    { type: "text_input", externalRef: "words", title: "What?" },
    { type: "form_button", text: "Complain", link: "help_page/complaint" },
  ];
  const { store } = await open(
    "FoodOrderHelp",
    { orderNumber: "F1" },
    { "screen/F1": { data: { modules } }, "help_page/complaint": forgotten },
  );
  // Looked up anew at each call, because the field leaves the screen in between and a kept element
  // would be the old one.
  const field = () => screen.getByRole<HTMLInputElement>("textbox", { name: "What?" });
  fireEvent.change(field(), { target: { value: "The tea" } });
  await press("Complain");
  await settle(50);
  // The form is gone at this point, so the words can't survive in the field itself; they have to
  // be kept outside it.
  expect(screen.queryByRole("textbox")).toBeNull();
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
  await act(async () => void store.dispatch(signIn));
  expect(field().value).toBe("The tea");
});
