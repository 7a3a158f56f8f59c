/*
 * Checks the choice of a payment method against a fake server and a fake phone: what is offered or
 * denied, what is chosen without a press, and how credits and saved cards change the choice. The
 * setup before each test provides platform, store, texts and server; `show` then builds a checkout
 * and renders the part. Results are read from the checkout's state, the rows on the screen and the
 * bodies that were sent. `answered` has to be set before the change whose reply it shapes.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { Platform } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakeServer, later } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../../src/app/configureStore";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import { appStore } from "../../../../src/store/appStore";
import type { FoodCheckoutSessionData } from "../../FoodCheckoutSessionData";
import { FoodCheckout } from "../FoodCheckout";
import { type FoodCheckoutState, firstState } from "../FoodCheckoutState";
import { loadLastUsedPayment, storeLastUsedPayment } from "../lastUsedPayment";
import { FoodPaymentMethod } from "./FoodPaymentMethod";
import { offeredMethods } from "./offeredMethods";

let server: ReturnType<typeof fakeServer>;
/**
 * Made in `show`, so it can be used only after that call.
 */
let checkout: FoodCheckout;
const cards = { data: [{ id: "9001", ccType: "VISA", ccMasked: "**** 4242", isDefault: true }] };
/**
 * Cash isn't listed here, as it needs no entry: the first row of the table below expects `cod`
 * with an empty configuration.
 */
const all = ["cc_zarnpay", "apple_pay", "adcb_touchpoints"];

beforeEach(() => {
  const phone = fakePlatform();
  phone.applePay.isAvailable.mockResolvedValue(true);
  providePlatform(phone);
  appStore.set(configureStore());
  I18n.configure(...texts);
  Platform.OS = "ios";
  // A test that needs other cards replaces this reply before it calls `show`, since the cards may
  // be asked for on mount.
  server = fakeServer({ paymentcards: cards });
});

const Shop = ({ children }: PropsWithChildren) => <Provider store={configureStore()}>{children}</Provider>;

/**
 * Puts the basket straight into the state instead of loading it. `mounted` is set by hand because
 * `useFoodCheckout`, which does it for the real screen, isn't involved.
 */
async function show(data: FoodCheckoutSessionData, state: Partial<FoodCheckoutState> = {}) {
  const restaurantData = { restaurant: {}, menuItemsMap: {}, menuModifiersMap: {} };
  checkout = new FoodCheckout(fakeNavigator(), { sessionCode: "S", restaurantData });
  checkout.mounted = true;
  checkout.set({ data, ...state });
  // A function, so `answered` is read at each request and a test can change it between two
  // presses. Its fields replace those of the basket the test began with.
  server.replies["set-payment-method"] = () => ({ data: { ...data, ...answered } });
  // The asynchronous `act` lets effects and replies that are ready settle before the test goes on.
  await act(async () => void render(<FoodPaymentMethod checkout={checkout} />, { wrapper: Shop }));
}
/** What the server makes of the next change. */
let answered: FoodCheckoutSessionData = {};

/**
 * The credits are a `switch` and don't count here, so an empty list means that no method is left
 * to choose.
 */
const methods = () => screen.queryAllByRole("radio").map((row) => row.textContent);
const press = (role: string, name: RegExp) =>
  act(async () => void fireEvent.click(screen.getByRole(role, { name })));
/**
 * `bodies` and `asked` run side by side, so a body's index finds the address it went to. This
 * leaves out other requests, such as the one for the cards.
 */
const sent = () => server.bodies.filter((_, index) => server.asked[index]?.endsWith("set-payment-method"));

/**
 * Both limits belong to the range: below, 30 is accepted and 29 isn't, and 100.5 is too much.
 */
const limits = { min_touchpoints_amount: 30, max_touchpoints_amount: 100 };
// A row holds the basket, the payment configuration and the denial expected for each method, where
// undefined means it can be chosen. The prepaid message hits card and Apple Pay, the postpaid one
// cash, and touchpoints depend on the amount. Amounts may be text: "1,020.00" has to count as
// 1020, which is above "100". If one of the two limits is missing, touchpoints are denied.
test.each<[FoodCheckoutSessionData, object, Record<string, string | undefined>]>([
  [{ orderPaymentAmount: 50 }, {}, { cod: undefined }],
  [
    { orderPaymentAmount: 30, prepaidDenialMessage: "Cash only" },
    { available_payment_methods: all, ...limits },
    { cc_zarnpay: "Cash only", apple_pay: "Cash only", cod: undefined, adcb_touchpoints: undefined },
  ],
  [
    { orderPaymentAmount: 100.5, postpaidDenialMessage: "Too much" },
    { available_payment_methods: ["adcb_touchpoints"], ...limits },
    { cod: "Too much", adcb_touchpoints: "For orders of up to 100" },
  ],
  [
    { orderPaymentAmount: 29 },
    { available_payment_methods: ["adcb_touchpoints"], ...limits },
    { cod: undefined, adcb_touchpoints: "For orders of 30 and more" },
  ],
  [
    { orderPaymentAmount: "1,020.00" as never },
    { available_payment_methods: ["adcb_touchpoints"], ...limits, max_touchpoints_amount: "100" },
    { cod: undefined, adcb_touchpoints: "For orders of up to 100" },
  ],
  ...[{ max_touchpoints_amount: 100 }, { min_touchpoints_amount: 30 }].map(
    (limit): [FoodCheckoutSessionData, object, Record<string, string | undefined>] => [
      { orderPaymentAmount: 50 },
      { available_payment_methods: ["adcb_touchpoints"], ...limit },
      { cod: undefined, adcb_touchpoints: "Not available for this order" },
    ],
  ),
])("%j with %j can be paid by %j", (data, paymentConfig, expected) => {
  const restaurantData = { restaurant: {}, menuItemsMap: {}, menuModifiersMap: {} };
  const offered = offeredMethods({ ...firstState(restaurantData), data, paymentConfig }, true);
  // Compared as lists of pairs, so the order of the methods is checked along with their denials.
  expect(offered.map(({ code, denial }) => [code, denial])).toEqual(Object.entries(expected));
});

// Cash is taken again unless the basket denies it, and Apple Pay isn't, as no configuration offers
// it here. In the last row the method already chosen wins over the one used last.
test.each<[string, FoodCheckoutSessionData, string | undefined]>([
  ["cod", {}, "cod"],
  ["cod", { postpaidDenialMessage: "No cash" }, undefined],
  ["apple_pay", {}, undefined],
  ["cod", { paymentMethodCode: "prepaid" }, "cc_zarnpay"],
])("what paid last time is chosen again where it may be: %s with %j", async (paymentMethod, data, chosen) => {
  answered = { paymentMethodCode: "postpaid" };
  // Gives `cc_zarnpay` to the row whose basket has a method, and undefined to the others.
  const selectedPaymentMethod = data.paymentMethodCode && "cc_zarnpay";
  await show(data, { selectedPaymentMethod, lastUsedPaymentDetails: { paymentMethod } });
  expect(checkout.state.selectedPaymentMethod).toBe(chosen);
});

// Runs with a number and with text, as the server's amounts are expected in both forms. The casts
// let text through where the types want a number.
test.each([50, "50.00"])(
  "credits of %j that pay for all leave no other way to pay, and turned off they leave the choice open",
  async (amount) => {
    const paymentConfig = { zarn_credits_balance: amount as number };
    const orderTotal = amount as number;
    answered = { paymentMethodCode: "nopayment", walletAmount: amount as number };
    // Starts with cash chosen: the credits equal the total, so turning them on has to replace it
    // with `nopayment`.
    await show({ orderTotal, orderPaymentAmount: 50 }, { paymentConfig, selectedPaymentMethod: "cod" });
    await press("switch", /credits/);
    // The amount has to go out as the number 50, also where the balance came as "50.00".
    expect(sent()).toEqual([expect.objectContaining({ walletAmount: 50, paymentMethod: "nopayment" })]);
    expect(methods()).toEqual([]);
    // "0.00" is a truthy string, so this answer makes sure that the switch still ends up off.
    answered = { walletAmount: typeof amount === "string" ? ("0.00" as never) : 0 };
    await press("switch", /credits/);
    // The whole body is compared: with the choice open again, no payment method goes along.
    expect(sent().at(-1)).toEqual({ sessionCode: "S", walletAmount: 0 });
    expect([methods(), checkout.state.selectedPaymentMethod]).toEqual([["Cash on delivery"], undefined]);
    expect(screen.getByRole("switch").getAttribute("aria-checked")).toBe("false");
  },
);

// Card 9001 is the default, so getting 9002 shows that the last used card goes first. `toBe` also
// asks for the id in the type the server gave, although it has been through the storage.
test.each([9002, "9002"])(
  "the card that paid last time is chosen again, also one with a number: %j",
  async (id) => {
    server.replies.paymentcards = { data: [...cards.data, { id }] };
    await storeLastUsedPayment({ paymentMethod: "cc_zarnpay", paymentCardID: id as string });
    const lastUsedPaymentDetails = await loadLastUsedPayment();
    answered = { paymentMethodCode: "prepaid" };
    const paymentConfig = { available_payment_methods: all };
    await show({ orderPaymentAmount: 50 }, { paymentConfig, lastUsedPaymentDetails });
    expect(checkout.state.paymentCardID).toBe(id);
  },
);

test("a list of cards that comes late doesn't choose one for who pays in cash by now", async () => {
  // Holds the cards back until `list.answer`. Pressing the card method sends nothing meanwhile, as
  // there is no card to name yet.
  const list = later();
  server.replies.paymentcards = list.reply;
  answered = { paymentMethodCode: "postpaid" };
  await show({ orderPaymentAmount: 50 }, { paymentConfig: { available_payment_methods: all } });
  await press("radio", /card/);
  expect(sent()).toEqual([]);
  await press("radio", /Cash/);
  await act(async () => list.answer(cards));
  // The one request is that for cash. A second one would mean that the late list had chosen its
  // default card, 9001.
  expect(sent()).toHaveLength(1);
  expect(checkout.state).toMatchObject({ selectedPaymentMethod: "cod", paymentCardID: undefined });
});
