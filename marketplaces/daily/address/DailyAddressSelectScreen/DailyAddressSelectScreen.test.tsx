/*
 * Tests choosing a delivery address against a fake server whose answers can be changed midway. The
 * tests follow a confirmation through its turns: phone verification, a question from the server, a
 * lost or refused answer, and the lock on the basket while the place is in doubt. The last two run
 * with the first generation of the daily shop, which uses other requests. The navigator is a mock,
 * so dismissModal leaves the screen mounted and a test can go on to press again.
 */
import { screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, onTestFinished, test, vi } from "vitest";
import { later, Refused, silence } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import type { AddressData } from "../../../../src/address/AddressData";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { CartActions } from "../../../../src/cart/CartActions";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { groceryBasket } from "../../GroceryCartService";
import { DailyAddressSelectScreen } from "./DailyAddressSelectScreen";

const home: AddressData = { id: 1, addressKey: "K1", label: "HOME", lat: 25, lng: 55 };
/**
 * Differs from home in needing a verified phone, which stands between choosing it and delivering
 * to it.
 */
const work: AddressData = {
  ...home,
  id: 2,
  addressKey: "K2",
  label: "WORK",
  requiresPhoneVerification: true,
  isPhoneVerified: false,
};
const options = [{ code: "Continue", value: "Go on" }];
const whoami = { experiences: [{ name: "daily", config: {} }], customer: { id: 1 } };

/**
 * The server starts with id 1 selected, so home is ticked when the screen opens. `answers` are
 * matched by part of the path, and a test may replace them later through server.replies.
 */
const open = (addresses: readonly AddressData[], props: object = {}) =>
  showScreen(DailyAddressSelectScreen, props, {
    marketplace: "daily",
    actions: [CustomerActions.signInSuccess({ id: 1 })],
    answers: {
      "addresses/v2": { data: addresses, selected: { id: 1 } },
      "address/set": { data: addresses, selected: { id: 2 }, screenType: "normal" },
      whoami,
      "whoami-v1/get": whoami,
    },
  });
const confirm = () => screen.getByRole("button", { name: "DELIVER HERE" });

test("a phone is verified first, and the address that is then verified is delivered to", async () => {
  const { navigator, server } = await open([home, work]);
  expect(screen.getByRole("radio", { name: /home/i }).getAttribute("aria-checked")).toBe("true");
  await press(/work/i, "radio");
  await press("DELIVER HERE");
  // The verification screen isn't rendered here; the test takes the request that would open it and
  // calls its onVerify by hand.
  const [request] = navigator.showModal.mock.lastCall ?? [];
  expect(request).toMatchObject({
    screen: "zarn.PhoneVerificationScreen",
    passProps: { dismissOnVerify: true },
  });
  // The reply has to change before onVerify runs, since that is when the addresses are loaded
  // again. The server still names home as selected, yet K2 is sent below: the customer's own
  // choice survives the reload.
  server.replies["addresses/v2"] = { data: [home, { ...work, isPhoneVerified: true }], selected: { id: 1 } };
  (request as { passProps: { onVerify: () => void } }).passProps.onVerify();
  await settle(20);
  await press("DELIVER HERE");
  await settle(20);
  expect(server.bodies).toContainEqual({ selected_address: "K2" });
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("a second press while the shop there is still awaited sends nothing more", async () => {
  const { server, navigator } = await open([home]);
  // `later` gives a reply that stays open until `answer` is called, which holds the screen in the
  // moment after the address is set and before the shop is known.
  const { reply, answer } = later();
  Object.assign(server.replies, { whoami: reply, "whoami-v1/get": reply });
  for (const _time of [1, 2]) {
    await press("DELIVER HERE");
    await settle(20);
  }
  // Two presses, one request: the second falls while whoami is still loading and is dropped.
  expect(server.asked.filter((path) => path.endsWith("address/set"))).toHaveLength(1);
  answer(whoami);
  await settle(20);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("the server may ask before the cart changes, and gets the answer as it gave it", async () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  const { navigator, server } = await open([home]);
  server.replies["address/set"] = { screenType: "resolution", options };
  await press("DELIVER HERE");
  await settle(20);
  // The button stays busy while the question is open, so the same change can't be sent twice.
  expect(confirm().getAttribute("aria-busy") ?? confirm().getAttribute("aria-disabled")).toBe("true");
  const [dialog] = navigator.showModal.mock.lastCall ?? [];
  const { passProps } = dialog as unknown as {
    passProps: { onCancel: () => void; onContinue: (option?: object) => void };
  };
  // Cancelling frees the button and leaves the modal open, with the address not changed.
  passProps.onCancel();
  await settle();
  expect(confirm().getAttribute("aria-disabled")).not.toBe("true");
  expect(navigator.dismissModal).not.toHaveBeenCalled();

  server.replies["address/set"] = { data: [home], selected: { id: 1 }, screenType: "normal" };
  // The chosen option goes back to the server whole, as resolutionAction, together with the same
  // address key as before.
  passProps.onContinue(options[0]);
  await settle(20);
  expect(server.bodies).toContainEqual({ selected_address: "K1", resolutionAction: options[0] });
  expect(track).toHaveBeenCalledWith("address_switched", expect.objectContaining({ lat: 25, lng: 55 }));
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("an answer that was lost is asked for again, and the server may leave the question to the customer", async () => {
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  const { navigator, server } = await open([home]);
  const normal = { data: [home], selected: { id: 1 }, screenType: "normal" };
  // The first request gets no answer and the second a normal one. The count of 2 with 0 alerts
  // shows that the retry happens without troubling the customer.
  let asked = 0;
  server.replies["address/set"] = () => {
    asked += 1;
    return asked === 1 ? silence : normal;
  };
  await press("DELIVER HERE");
  await settle(20);
  expect([asked, alert.mock.calls.length]).toEqual([2, 0]);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();

  const actions = [{ label: "Tell me", action: "notify" }];
  // A refusal can bring its own dialog: the message becomes the text of the alert and each
  // action's label a button. The single entry in alert.mock.calls also proves that the steps
  // before raised none.
  server.replies["address/set"] = new Refused("Not there yet", 409, { screenType: "alert", actions });
  await press("DELIVER HERE");
  await settle(20);
  expect(alert.mock.calls).toMatchObject([["", "Not there yet", [{ text: "Tell me" }]]]);
});

// The columns are the id the server names as selected afterwards, how often the modal is closed,
// and how many alerts are shown. A move to work (2) closes it silently; staying at home (1) keeps
// it open and tells the customer.
test.each([
  ["the new place", 2, 1, 0],
  ["the old place", 1, 0, 1],
])("no groceries are ordered before the server has said whether they go to %s", async (_, id, done, told) => {
  vi.useFakeTimers();
  // Registered at once, so real timers return even when an expectation below fails.
  onTestFinished(() => void vi.useRealTimers());
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  // Spying on Alert again may hand back the earlier spy with its calls, which would spoil the
  // counts.
  alert.mockClear();
  const verified = { ...work, isPhoneVerified: true };
  const { navigator, server, store } = await open([home, verified]);
  // The basket is locked while its count of changes under way is above zero.
  const isLocked = () => groceryBasket.underWay.getState().changes > 0;
  const placeOf = () => store.getState().address.addresses.find(({ defaultShipping }) => defaultShipping)?.id;
  await press(/work/i, "radio");
  // Setting the address gets no answer, so the outcome has to be learnt from the list of addresses
  // instead.
  server.replies["address/set"] = silence;
  server.replies["addresses/v2"] = { data: [home, verified], selected: { id } };
  await press("DELIVER HERE");
  await settle(20);
  expect([isLocked(), placeOf(), navigator.dismissModal.mock.calls.length, alert.mock.calls.length]).toEqual([
    false,
    id,
    done,
    told,
  ]);

  // Now the list is silent, too. Nobody knows where the groceries would go, so after 20 seconds
  // there is one more alert and the basket stays locked.
  server.replies["addresses/v2"] = silence;
  await press("DELIVER HERE");
  await settle(20_000);
  expect([isLocked(), alert.mock.calls.length]).toEqual([true, told + 1]);
  // As soon as the list answers, the lock opens and its word counts: in the first row the default
  // goes from 2 back to 1.
  server.replies["addresses/v2"] = { data: [home, verified], selected: { id: 1 } };
  await settle(5000);
  expect([isLocked(), placeOf()]).toEqual([false, 1]);
});

test("without an address there is nothing to confirm", async () => {
  const { navigator } = await open([]);
  expect(screen.queryByRole("button", { name: "DELIVER HERE" })).toBeNull();
  await press(/add/i);
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({ screen: "zarn.AddressMapScreen" });
});

/**
 * The flag is shared by the whole module, so it is put back in `finally`; a failing test would
 * otherwise leave the first generation on for those after it.
 */
const ofFirstGeneration = (run: () => Promise<void>) => async () => {
  Marketplace._isDailyV2 = false;
  await run().finally(() => {
    Marketplace._isDailyV2 = true;
  });
};

test(
  "the first generation delivers to the default address, and asks whether subscriptions go there, too",
  ofFirstGeneration(async () => {
    const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
    const { navigator, server, store } = await open([home]);
    await press("DELIVER HERE");
    await settle(20);
    expect(server.asked.filter((call) => call.startsWith("post") && call.includes("address"))).toEqual([
      "post /customer-v1/customer/addresses/v2",
    ]);
    // The first generation is sent the address's numeric id, where the other tests expect its key,
    // "K1" or "K2".
    expect(server.bodies).toContainEqual({ selected_address: 1 });
    expect(navigator.dismissModal).toHaveBeenCalledOnce();

    // Once the cart says that subscriptions are available, the same press ends in a question
    // before the modal closes.
    store.dispatch(CartActions.getCartDataSuccess({ isSubAvailable: true }));
    await settle();
    await press("DELIVER HERE");
    await settle(20);
    const [, question, buttons] = alert.mock.lastCall ?? [];
    // The count is still 1, from the first delivery: the modal waits for the answer. The second
    // button agrees, which saves the preference and closes it for the second time.
    expect([question, navigator.dismissModal.mock.calls.length]).toEqual([
      "Shall your automatic deliveries go there, too?",
      1,
    ]);
    buttons?.[1]?.onPress?.();
    await settle(20);
    expect(server.asked.at(-1)).toBe("post /sub-v1/subscription/customer-preference");
    expect(navigator.dismissModal).toHaveBeenCalledTimes(2);
  }),
);

test(
  "subscriptions have an address of their own",
  ofFirstGeneration(async () => {
    const onSubscriptionUpdateSuccess = vi.fn();
    // No radio is pressed here. The server selects home, but subscriptionAddressCode "A2" matches
    // work, so that is what gets confirmed.
    const { navigator, server } = await open(
      [home, { ...work, addressCode: "A2", requiresPhoneVerification: false }],
      {
        isSubscription: true,
        subscriptionAddressCode: "A2",
        subscriptionView: "week",
        onSubscriptionUpdateSuccess,
      },
    );
    server.replies["customer-preference"] = { data: { subsWeek: [] } };
    await press("DELIVER HERE");
    await settle(20);
    expect(server.bodies.at(-1)).toEqual({ addressCode: "A2", view: "week" });
    // The callback receives what is inside the reply's `data`, not the reply itself.
    expect(onSubscriptionUpdateSuccess).toHaveBeenCalledExactlyOnceWith({ subsWeek: [] });
    expect(navigator.dismissModal).toHaveBeenCalledOnce();
  }),
);
