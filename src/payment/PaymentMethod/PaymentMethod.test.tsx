/*
 * Checks the payment section together with the real root reducer, so a press is followed from the
 * control through the callback into the store and back to the screen. `show` fills a new store,
 * renders the section and hands back the mocks, the store and a reader of the drawn text. Its
 * `onChange` plays the parent's part by selecting the card it is given; the chosen method itself
 * stays as the test's props set it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Platform } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { CheckoutActions } from "../../checkout/CheckoutActions";
import type { OrderPreviewData } from "../../checkout/CheckoutData";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import { PaymentCardActions } from "../PaymentCardActions";
import { PaymentMethods } from "../PaymentMethods";
import type { SavedPaymentCard } from "../SavedPaymentCard";
import { PaymentMethod, type PaymentMethodProps } from "./PaymentMethod";

// Platform and texts have to be in place before anything is rendered, as the expectations are
// written in the words of the configured texts.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
// Undoes the replaced `Platform.OS`, which would otherwise leave later tests on Android.
afterEach(() => vi.restoreAllMocks());

const visa: SavedPaymentCard = { id: "1", ccType: "VISA", ccMasked: "**** 4242" };
/**
 * The default stands second on purpose, so that taking the default can be told from taking the
 * first.
 */
const amex: SavedPaymentCard = { id: "2", ccType: "AMEX", ccMasked: "**** 0005", isDefault: true };

function show(
  props: Partial<PaymentMethodProps>,
  { cards = [visa, amex], preview = {} }: { cards?: SavedPaymentCard[]; preview?: OrderPreviewData } = {},
) {
  const store = legacy_createStore(rootReducer);
  const settings = { country: { currency_name: "AED" }, emi: { is_enabled: true } };
  // All three dispatches come before the render, so the first drawing already has currency, cards
  // and preview.
  store.dispatch(SettingsActions.getSettingsSuccess(settings));
  store.dispatch(PaymentCardActions.getPaymentCardsSuccess(cards));
  store.dispatch(CheckoutActions.orderPreviewSuccess(preview));
  const navigator = fakeNavigator();
  // A method that pays without a card passes no id, which the store gets as null: nothing
  // selected.
  const onChange = vi.fn((_method: string, id?: string) => {
    store.dispatch(PaymentCardActions.setSelectedPaymentCard(id ?? null));
  });
  const onZarnCreditChange = vi.fn();
  const { container } = render(
    <Provider store={store}>
      <PaymentMethod
        validPaymentMethods={Object.values(PaymentMethods)}
        navigator={navigator}
        onChange={onChange}
        onZarnCreditChange={onZarnCreditChange}
        {...props}
      />
    </Provider>,
  );
  // Prices may hold non-breaking spaces; turned into plain ones, they match expectations such as
  // `AED 30.00`.
  const text = () => container.textContent?.replaceAll("\u00a0", " ") ?? "";
  return { store, navigator, onChange, onZarnCreditChange, text };
}
const radio = (name: RegExp) => screen.getByRole("radio", { name });

test("offers what the server allows, and Apple Pay only where there is one", () => {
  const validPaymentMethods = [PaymentMethods.COD, PaymentMethods.APPLE_PAY];
  expect(show({ validPaymentMethods }).text()).toContain("Apple Pay");
  expect(screen.getAllByRole("radio")).toHaveLength(2);
  // The second `show` draws beside the first in the same document, so the text is read from its
  // own container and not from the whole screen.
  vi.spyOn(Platform, "OS", "get").mockReturnValue("android");
  expect(show({ validPaymentMethods }).text()).not.toContain("Apple Pay");
});

test.each<[string, SavedPaymentCard[], string | undefined]>([
  ["the default card", [visa, amex], "2"],
  ["the first card where none is the default", [visa], "1"],
  ["no card where there is none", [], undefined],
])("paying by card takes %s", (_, cards, id) => {
  const { onChange } = show({ currentPaymentMethod: PaymentMethods.COD }, { cards });
  fireEvent.click(radio(/card/));
  // Cash is already chosen, so its row has no press handler and the card's call remains the only
  // one.
  fireEvent.click(radio(/Cash/));
  expect(onChange.mock.calls).toEqual([["cc_zarnpay", id]]);
});

test.each([
  [[visa], "Card number"],
  [[], ""],
])("%o stand beneath the heading %j", (cards, heading) => {
  const shown = show({ currentPaymentMethod: PaymentMethods.CC }, { cards }).text();
  // `exec` gives null where the heading is absent, which becomes the empty string of the second
  // row.
  expect(/Card number/.exec(shown)?.[0] ?? "").toBe(heading);
});

test("a new card pays with its own code, and another card without it", () => {
  const { store, navigator, onChange } = show(
    { currentPaymentMethod: PaymentMethods.CC },
    { preview: { cvvRequired: true } },
  );
  fireEvent.click(screen.getByRole("button", { name: "Add a card" }));
  // The navigator is a mock and opens no form, so the test takes the callback out of the request
  // and calls it as the form would.
  const [request] = navigator.showModal.mock.lastCall ?? [];
  const { passProps } = request as { passProps: { onCreateCard: (id: string, cvv: string) => void } };
  // Both steps share one `act`, so the callback can run before the component is drawn with card 3.
  // It passes only if the cards are read from the store at that moment.
  act(() => {
    store.dispatch(PaymentCardActions.createPaymentCardSuccess([visa, amex, { id: "3" }], "3"));
    passProps.onCreateCard("3", "123");
  });
  expect(onChange).toHaveBeenLastCalledWith("cc_zarnpay", "3");
  expect(store.getState().paymentCard).toMatchObject({ selectedPaymentCardId: "3", cvv: "123" });
  expect(screen.getByLabelText<HTMLInputElement>("Security code").value).toBe("123");

  // Moving from card 3 to card 1 must drop `123`, which belongs to card 3.
  fireEvent.click(radio(/4242/));
  expect(store.getState().paymentCard).toMatchObject({ selectedPaymentCardId: "1", cvv: "" });
});

test("the code may be typed with Arabic digits", () => {
  const { store } = show({ currentPaymentMethod: PaymentMethods.CC }, { preview: { cvvRequired: true } });
  act(() => void store.dispatch(PaymentCardActions.setSelectedPaymentCard("1")));
  // The three characters are the Arabic-Indic digits 3, 2 and 1; the store is to hold them as
  // `321`.
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "٣٢١" } });
  expect(store.getState().paymentCard.cvv).toBe("321");
});

test("a plan that is no longer offered isn't ordered with", () => {
  const preview = { emiPlans: [{ id: "p3", installment: "AED 200" }] };
  const { store } = show({ currentPaymentMethod: PaymentMethods.CC }, { preview });
  fireEvent.click(radio(/AED 200/));
  expect(store.getState().paymentCard.emiPlanId).toBe("p3");
  // This preview brings no plans, so the chosen `p3` must give way to null.
  act(() => void store.dispatch(CheckoutActions.orderPreviewSuccess({})));
  expect(store.getState().paymentCard.emiPlanId).toBeNull();
});

test("no card is chosen here where the bank asks for it later", () => {
  // Cards, add button and instalment tag all have to go, hence the three alternatives in the
  // pattern.
  const { text } = show({ currentPaymentMethod: PaymentMethods.CC }, { preview: { selectCards: false } });
  expect(text()).not.toMatch(/4242|Add a card|monthly/);
});

// Amounts come as numbers or as formatted strings. In the third row credits of 1,250.50 exceed an
// order of 900.00 and there is no total; in the last the balance is lower than 1,300.00 and
// `discountCredit` is null, so the whole total is left to pay.
test.each<[string, unknown, object, string]>([
  [
    "cover the order",
    20,
    { discountCredit: 20, taxableTotal: 20, total: 0 },
    "Your credits cover this order.",
  ],
  ["don't", 20, { discountCredit: 20, taxableTotal: 50, total: 30 }, "Left to pay: AED 30.00"],
  [
    "cover it in words",
    "1,250.50",
    { discountCredit: "1,250.50", taxableTotal: "900.00" },
    "cover this order",
  ],
  [
    "aren't used yet",
    "1,250.50",
    { discountCredit: null, taxableTotal: "1,300.00", total: "1,300.00" },
    "Left to",
  ],
])("credits that %s", (_, credit, invoice, message) => {
  // The cast lets strings through a prop typed as a number.
  const availableZarnCredit = credit as number;
  const { text, onZarnCreditChange } = show({ invoice, availableZarnCredit, zarnCreditsEnabled: true });
  expect(text()).toContain(message);
  // The box starts ticked, so one press reports `false`.
  fireEvent.click(screen.getByRole("checkbox"));
  expect(onZarnCreditChange).toHaveBeenCalledExactlyOnceWith(false);
});

test("who has no credits hears nothing of them", () => {
  // Credits are switched on here, yet a balance of 0 is enough to leave the row out.
  show({ availableZarnCredit: 0, zarnCreditsEnabled: true });
  expect(screen.queryByRole("checkbox")).toBeNull();
});

// No space stands between the sentences because the text of neighbouring elements is joined
// directly. With a fee of 0 the note is left out, so the title itself runs into the message.
test.each([
  [12, "Paying in cash adds AED 12.00Have the exact amount ready."],
  [0, "Cash on deliveryHave the exact amount ready."],
])("cash with a fee of %i", (feePayment, text) => {
  const shown = show(
    { currentPaymentMethod: PaymentMethods.COD, invoice: { feePayment } },
    { preview: { oc: { codMessage: "Have the exact amount ready." } } },
  );
  expect(shown.text()).toContain(text);
});

// A balance of 100 leaves nothing to pay and takes no card; 40 leaves 60, so the default card, 2,
// pays the rest.
test.each([
  [100, undefined],
  [40, "2"],
])("the wallet with %i of 100 pays with card %s", (balance, id) => {
  const { onChange } = show({ zarnPayWallet: { balance }, invoice: { total: 100 } });
  fireEvent.click(radio(/Zarn Pay/));
  expect(onChange).toHaveBeenCalledExactlyOnceWith("zarnpay_wallet", id);
});
