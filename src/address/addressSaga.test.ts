/*
 * Tests the address requests through a store from configureStore: the services are spies, actions
 * are dispatched, and the outcome is read from the address slice, the callbacks and the other
 * spies. Several tests share one sample answer, book, and expect the slice to hold its adjusted
 * form, marked. Timing matters in many of them, so answers are held back, lost or refused to show
 * what the customer is left with.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { configureStore } from "../app/configureStore";
import { CheckoutRequestConfig } from "../checkout/CheckoutRequestConfig";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import { getSelectedAddressCode } from "../marketplace/requestContext";
import { SettingsService } from "../marketplace/SettingsService";
import type { WhoamiData } from "../marketplace/WhoamiData";
import { WhoamiService } from "../marketplace/WhoamiService";
import { WhoamiActions } from "../marketplace/whoami";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import { ScreenState } from "../store/states";
import { AddressActions } from "./AddressActions";
import { type AddressListResponse, AddressService } from "./AddressService";

type Answer = Awaited<ReturnType<typeof AddressService.getAddresses>>;

/**
 * The list still flags address 1 as the default while selected names 2, and selected must win.
 */
const book: AddressListResponse = {
  data: [{ id: 1, defaultShipping: true }, { id: 2 }],
  selected: { id: 2 },
  giftEnabled: true,
};
/**
 * What the slice holds after book: the flag has moved from 1 to 2.
 */
const marked = [
  { id: 1, defaultShipping: false },
  { id: 2, defaultShipping: true },
];
/**
 * Takes unknown so that a test can also send a body of the wrong form, such as a page of HTML.
 */
const answer = (data: unknown = book) => ({ data }) as Answer;
/**
 * A failure with a response, meaning that the server has decided. A plain Error in the tests below
 * stands for a lost answer, after which the request may or may not have been carried out.
 */
const refusal = { response: { status: 404, data: { error: "Not there" } } };
/**
 * Reads the store afresh at each call, since appStore gets a new one before each test.
 */
const slice = () => appStore.getState()?.address;
const navigator = { showModal: vi.fn(async () => undefined) } as unknown as ScreenNavigator;

const whoami = vi.spyOn(WhoamiService, "getWhoami");
vi.spyOn(SettingsService, "getGrocerySettings").mockResolvedValue({ data: {} } as never);

/** An answer that comes when the test says so. */
function later<Value>() {
  // Replaced before later returns, because a Promise runs its callback at once; the empty function
  // just gives the variable a value until then.
  let settle: (value: Value) => void = () => undefined;
  const promise = new Promise<Value>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
}

beforeEach(() => {
  // Empties the recorded calls but keeps the implementations, so the answer for the grocery
  // settings set above survives. whoami gets its answer again below because some tests replace it.
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  Marketplace._selectedMarketplace = "zarn";
  const data: WhoamiData = { experiences: ["zarn", "daily"].map((name) => ({ name, config: {} })) };
  whoami.mockResolvedValue({ data } as never);
  // A new store, so that no addresses are carried over from the test before.
  appStore.set(configureStore());
});

/** Nobody goes on asking for the next test. */
afterEach(() => void appStore.dispatch(AddressActions.clear()));

test("every answer replaces the address book, and whoami follows", async () => {
  vi.spyOn(AddressService, "createAddress").mockResolvedValue(
    answer({ ...book, data: [null, ...(book.data ?? [])], idCreated: 2 }),
  );
  const onSuccess = vi.fn();
  appStore.dispatch(AddressActions.createAddress({ streetAddress: "Marina Walk" }, onSuccess));
  // Needs no waiting: the reducer has run by the time dispatch returns.
  expect(slice()?.isLoading).toBe(true);
  // The null entry is gone from the list, but the flags are as the server sent them; only the
  // slice holds the marked form. The 2 is idCreated.
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledExactlyOnceWith(book.data, 2));
  expect(slice()).toMatchObject({ addresses: marked, giftEnabled: true, isLoading: false, message: "" });
  expect(whoami).toHaveBeenCalledOnce();
});

test("the chooser's list belongs to the open checkout", async () => {
  const get = vi.spyOn(AddressService, "getAddresses").mockResolvedValue(answer());
  // Opened before both requests, so the missing header on the second shows that an open session
  // alone doesn't add it; the first argument decides.
  CheckoutRequestConfig.initCheckoutSession();
  appStore.dispatch(AddressActions.getAddresses("ADDRESS_SELECTION_SCREEN"));
  appStore.dispatch(AddressActions.getAddresses("", undefined, undefined, { withGifts: true }));
  const headers = { "X-Checkout-Session": CheckoutRequestConfig.xCheckoutSession };
  expect(get.mock.calls).toEqual([
    [{ headers, params: undefined }],
    [{ headers: undefined, params: { withGifts: true } }],
  ]);
  // The session is kept outside the store, so a new store wouldn't end it for the tests that
  // follow.
  CheckoutRequestConfig.destroyCheckoutSession();
});

// The page of HTML arrives as a success, so it is the check of the body that has to turn it into a
// failure. Each case answers both the load and the delete.
test.each([
  ["a refusal", () => Promise.reject(refusal), "Not there"],
  ["a page in place of the list", () => Promise.resolve(answer("<html>")), expect.stringMatching(/wrong/i)],
])("%s is a failure, and the addresses stay", async (_, ask, message) => {
  vi.spyOn(AddressService, "getAddresses").mockImplementation(ask);
  vi.spyOn(AddressService, "deleteAddress").mockImplementation(ask);
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  // Fills the slice without a request, so that there is something to lose.
  appStore.dispatch(AddressActions.getAddressesSuccess([{ id: 1 }]));
  const onFailure = vi.fn();
  appStore.dispatch(AddressActions.getAddresses("", undefined, onFailure));
  await vi.waitFor(() => expect(onFailure).toHaveBeenCalled());
  expect(slice()).toMatchObject({ addresses: [{ id: 1 }], screenState: ScreenState.ERROR, message });

  const onDone = vi.fn();
  appStore.dispatch(AddressActions.deleteAddress(1, onDone));
  // onDone is called although nothing was deleted; the customer learns of the failure from the
  // alert.
  await vi.waitFor(() => expect(onDone).toHaveBeenCalled());
  expect(alert).toHaveBeenCalledWith(expect.anything(), message);
  expect(slice()?.addresses).toEqual([{ id: 1 }]);
});

test("an address that was saved without an answer is there, and isn't sent twice", async () => {
  const saved = { streetAddress: "Marina Walk", lat: 1, lng: 2, firstName: "Layla" };
  const create = vi.spyOn(AddressService, "createAddress").mockRejectedValue(new Error("Lost"));
  const known = { ...saved, id: 2, phone: "+971501112233" };
  appStore.dispatch(AddressActions.getAddressesSuccess([known]));
  // Expected is 4. Address 2 was in the book before the request, 3 lies at latitude 9000 instead
  // of the 1 that was sent, and 4 at latitude 2 is near enough to count as the saved one.
  const data = [known, { ...saved, id: 3, lat: 9000 }, { ...saved, id: 4, lat: 2 }];
  vi.spyOn(AddressService, "getAddresses").mockResolvedValue(answer({ data }));
  const onSuccess = vi.fn();
  appStore.dispatch(AddressActions.createAddress({ ...saved, type: "latlng" }, onSuccess));
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledExactlyOnceWith(data, 4));
  expect(create).toHaveBeenCalledOnce();
  // The address was found, so the lost answer isn't reported as an error.
  expect(slice()).toMatchObject({ isLoading: false, message: "" });
});

test("a new address for deliveries whose answer was lost is asked for again", async () => {
  const set = vi.spyOn(AddressService, "setDefaultAddress").mockRejectedValueOnce(new Error("Lost"));
  set.mockResolvedValue(answer());
  // The promise resolves only through the success callback, so without a second request that
  // succeeds this line would wait until the test times out. Asking again does no harm here, since
  // choosing address 2 twice ends in the same state.
  await new Promise<void>((resolve) => appStore.dispatch(AddressActions.setDefaultAddress(2, resolve)));
  expect(slice()?.addresses).toEqual(marked);
});

// Each request fails twice, first with a lost answer and then with a refusal, and both times the
// slice has to end up with the list from getAddresses.
test.each([
  ["createAddress", AddressActions.createAddress({})],
  ["updateAddress", AddressActions.updateAddress(1, {})],
  ["deleteAddress", AddressActions.deleteAddress(1)],
  ["setDefaultAddress", AddressActions.setDefaultAddress(2)],
] as const)(
  "where %s may have been done, the customer sees the address that the server has, and what is sold there",
  async (name, request) => {
    const reload = vi.fn();
    const subscription = EventEmitter.onCatalogReload(reload);
    // Runs even if an expectation fails, so the listener doesn't hear the reloads of later tests.
    onTestFinished(() => subscription.remove());
    vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
    vi.spyOn(AddressService, name).mockRejectedValue(new Error("Lost"));
    const get = vi.spyOn(AddressService, "getAddresses").mockResolvedValue(answer());
    // Starts with 1 as the default, so that the loaded book with 2 selected is a change of address
    // and the catalog has to reload.
    appStore.dispatch(AddressActions.getAddressesSuccess([{ id: 1, defaultShipping: true }]));
    appStore.dispatch(request);
    await vi.waitFor(() => expect(slice()?.addresses).toEqual(marked));
    // A failed delete is told in an alert and leaves the slice's message alone.
    if (name !== "deleteAddress") expect(slice()?.message).not.toBe("");

    // Such as what has been deleted already.
    get.mockResolvedValue(answer({ data: [{ id: 2 }] }));
    vi.spyOn(AddressService, name).mockRejectedValue(refusal);
    appStore.dispatch(request);
    await vi.waitFor(() => expect(slice()?.addresses).toEqual([{ id: 2 }]));
    // Once: by then it is the same address.
    expect(reload).toHaveBeenCalledOnce();
  },
);

test.each(["getAddresses", "createAddress", "deleteAddress", "setDefaultAddress"] as const)(
  "an answer to %s that comes after the sign-out leaves nothing of the customer",
  async (name) => {
    const { promise, settle } = later<Answer>();
    vi.spyOn(AddressService, name).mockReturnValue(promise);
    const requests = {
      getAddresses: AddressActions.getAddresses(),
      createAddress: AddressActions.createAddress({}),
      deleteAddress: AddressActions.deleteAddress(1),
      setDefaultAddress: AddressActions.setDefaultAddress(1),
    };
    // The order is the point: the request is under way, the customer's data is cleared, and only
    // then does the answer arrive.
    appStore.dispatch(requests[name]);
    appStore.dispatch(AddressActions.clear());
    appStore.dispatch(CustomerActions.signOutSuccess());
    settle(answer());
    // Lets the reactions to the settled promise run first. There is nothing to wait for by name,
    // as the right outcome is that nothing changes.
    await new Promise((resolve) => setTimeout(resolve));
    expect(slice()).toMatchObject({ addresses: [], isLoading: false, screenState: ScreenState.DEFAULT });
  },
);

test("requests go out for the new address at once, and for none after the sign-out", async () => {
  await new Promise<void>((resolve) => appStore.dispatch(WhoamiActions.getWhoami(() => resolve())));
  // Stays pending from here on, so the code A2 can't come from a new whoami answer but only from
  // the one to setDefaultAddress.
  whoami.mockReturnValue(new Promise(() => {}) as never);
  const chosen = { id: 2, addressCode: "A2", defaultShipping: true };
  vi.spyOn(AddressService, "setDefaultAddress").mockResolvedValue(answer({ data: [chosen] }));
  const codes: unknown[] = [];
  await new Promise<void>((resolve) => {
    appStore.dispatch(
      AddressActions.setDefaultAddress(2, () => {
        // Read inside the callback, because the code must be in place by the time the caller goes
        // on with its own requests.
        codes.push(getSelectedAddressCode());
        resolve();
      }),
    );
  });
  appStore.dispatch(CustomerActions.signOutSuccess());
  expect([...codes, getSelectedAddressCode()]).toEqual(["A2", undefined]);
});

test.each([
  ["zarn", false],
  ["daily", true],
] as const)("in %s the caller waits for the settings at the new address: %s", async (marketplace, waits) => {
  Marketplace._selectedMarketplace = marketplace;
  vi.spyOn(AddressService, "setDefaultAddress").mockResolvedValue(answer());
  const { promise, settle } = later<never>();
  // Fetched before the mock is replaced below, to be handed over later as the delayed answer.
  const loaded = (await whoami()) as never;
  whoami.mockReturnValue(promise);
  const onSuccess = vi.fn();
  appStore.dispatch(AddressActions.setDefaultAddress(2, onSuccess));
  await vi.waitFor(() => expect(slice()?.addresses).toEqual(marked));
  // Gives onSuccess its chance to run. Without this turn the 0 expected for daily could just mean
  // that the test looked too early.
  await new Promise((resolve) => setTimeout(resolve));
  expect(onSuccess).toHaveBeenCalledTimes(waits ? 0 : 1);
  settle(loaded);
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
});

test("a grocery cart that must change keeps the caller waiting until the customer has chosen", async () => {
  const set = vi.spyOn(AddressService, "setGroceryDefaultAddress");
  // The screenType resolution makes the saga ask in a modal before it accepts the answer, so the
  // book that came with it must not reach the slice yet.
  set.mockResolvedValue(answer({ ...book, screenType: "resolution", options: [] }) as never);
  const onSuccess = vi.fn();
  appStore.dispatch(
    AddressActions.setGroceryDefaultAddress({ selected_address: "k" }, undefined, navigator, onSuccess),
  );
  await vi.waitFor(() => expect(navigator.showModal).toHaveBeenCalledOnce());
  expect(slice()).toMatchObject({ isLoading: true, addresses: [] });
  // Takes the props that the modal was opened with, so the test can answer in the customer's
  // place.
  const question = vi.mocked(navigator.showModal).mock.lastCall?.[0].passProps as { onCancel: () => void };
  question.onCancel();
  // Cancelling ends the loading without an error and, as the next line checks, without onSuccess.
  expect(slice()).toMatchObject({ isLoading: false, message: "" });
  expect(onSuccess).not.toHaveBeenCalled();

  // With normal there is no question: the book is stored and the caller goes on.
  set.mockResolvedValue(answer({ ...book, screenType: "normal" }) as never);
  appStore.dispatch(
    AddressActions.setGroceryDefaultAddress({ selected_address: "k" }, undefined, navigator, onSuccess),
  );
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
  expect(slice()?.addresses).toEqual(marked);
});
