/*
 * Renders the payment section with a fake server and a fake navigator, presses what a customer
 * would press, and checks which requests, overlays and code updates follow. The helper show builds
 * a session with three methods: card, cash and a disabled one. Its onEdit runs each request at
 * once, so the bodies the server received can be compared directly. Screens opened over the
 * section aren't rendered; opened gives their props, and a test calls those itself.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import type { CheckoutCardsSelectScreenProps } from "../CheckoutCardsSelectScreen";
import type { CheckoutSessionData, SessionCard } from "../CheckoutSessionData";
import { CheckoutV2PaymentMethod } from "./CheckoutV2PaymentMethod";

let server: ReturnType<typeof fakeServer>;
let navigator: ReturnType<typeof fakeNavigator>;
const onUpdateCvv = vi.fn();

// The server and the navigator are made anew, so their lists of calls start empty. onUpdateCvv is
// shared by the whole file and has to be cleared, or a call from an earlier test could satisfy an
// expectation.
beforeEach(() => {
  providePlatform(fakePlatform());
  vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
  onUpdateCvv.mockClear();
  server = fakeServer({});
  navigator = fakeNavigator();
});

/**
 * The empty mask is deliberate: the expected "****1111" can then come from ccMasked alone.
 */
const first: SessionCard = { id: "1", mask: "", ccMasked: "****1111", type: "VISA" };
const plan = { id: 3, tenure: "3 months", installment: "AED 100", isSelected: true, terms: ["No fee"] };

/**
 * The active method gets its status here, replacing "disabled" if that one is named. The session
 * is spread last, so a test can override anything, the methods included. A code of "123" is always
 * passed in, which makes it visible when a choice resets it.
 */
const show = (cards: SessionCard[], active: string, session: CheckoutSessionData = {}) =>
  render(
    <Provider store={configureStore()}>
      <CheckoutV2PaymentMethod
        navigator={navigator}
        sessionData={{
          paymentMethods: [
            { code: "cc_zarnpay", name: "Card", cards },
            { code: "cod", name: "Cash" },
            { code: "valu", name: "Parts", status: "disabled" },
          ].map((method) => (method.code === active ? { ...method, status: "active" } : method)),
          ...session,
        }}
        cvv="123"
        onUpdateCvv={onUpdateCvv}
        onEdit={(request) => void request()}
      />
    </Provider>,
  );
/**
 * The async act also lets promises that are already due settle, so a request started by the press
 * is recorded before the test goes on.
 */
const press = (role: string, name: RegExp) =>
  act(async () => void fireEvent.click(screen.getByRole(role, { name })));
/**
 * The cast is needed because the fake doesn't know which overlay was opened; it fits just those
 * opened with the card selection's props.
 */
const opened = () =>
  navigator.showOverlay.mock.calls.map(
    ([request]) => request as { screen: string; passProps: CheckoutCardsSelectScreenProps },
  );

// In the first row card 2 is the default and wins although it is second. In the other neither is
// marked, so card 1 is taken.
test.each([
  ["the default one", { ...first, id: "2", mask: "****2222", isDefault: true }, "2", "****2222"],
  ["the first where none is the default", { ...first, id: "2" }, "1", "****1111"],
])(
  "choosing to pay by card takes %s, without the code of another",
  async (_, second, cardToken, cardMask) => {
    show([first, second], "cod");
    await press("radio", /Card/);
    expect(onUpdateCvv).toHaveBeenCalledWith("", cardToken);
    expect(server.bodies).toEqual([{ paymentMethodCode: "cc_zarnpay", cardToken, cardMask }]);
  },
);

test.each(["cod", "cc_zarnpay"])(
  "who has no card is asked for one while %s is chosen, and what can't be chosen does nothing",
  async (active) => {
    show([], active);
    await press("radio", /Parts/);
    // Cash is pressed just where it is already chosen, to show that this sends nothing. With the
    // card method active the same press would be a real change.
    if (active === "cod") await press("radio", /Cash/);
    // With cc_zarnpay active this presses a method that is already chosen, and it must still open
    // the form, since no card is there to pay with.
    await press("radio", /Card/);
    expect(opened().map((request) => request.screen)).toEqual(["zarn.CheckoutAddPaymentCardScreen"]);
    expect(server.asked).toEqual([]);
  },
);

test("another card never gets the code that was typed for the one before", async () => {
  show([{ ...first, isSelected: true }], "cc_zarnpay", { isCvvRequired: true });
  await press("button", /checkout_change_card/);
  // Stands in for the selection screen by calling the callback it was given. The code goes back to
  // "" together with the new card's id.
  opened()[0]?.passProps.onSelectCard({ id: "2", mask: "****2222" });
  expect(onUpdateCvv).toHaveBeenCalledWith("", "2");
});

test("a press on the chosen plan drops it", async () => {
  const card = { ...first, isSelected: true, emiPlans: [plan] };
  // Plans without an emiCalloutMessage aren't offered, which the first render shows. The second
  // adds the message, and pressing the selected plan sends null instead of its id 3.
  const { unmount } = show([card], "cc_zarnpay");
  expect(screen.queryByRole("radio", { name: /3 months/ })).toBeNull();
  unmount();
  show([{ ...card, emiCalloutMessage: "Pay in parts" }], "cc_zarnpay");
  await press("radio", /3 months, AED 100/);
  expect(server.bodies).toEqual([{ idEmiPlan: null }]);
});

// With 0 or undefined left the switch must still be there, because credits that are in use have to
// be removable.
test.each([20, 0, undefined])("credits are switched to the opposite, with %s left", async (walletAmount) => {
  show([], "cod", { useCredits: true, walletAmount });
  await press("checkbox", /checkout_use_credits/);
  expect(server.bodies).toEqual([{ useCredits: false }]);
});
