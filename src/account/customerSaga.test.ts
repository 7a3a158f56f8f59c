/*
 * Drives the customer sagas through the real store, with a fake server and a fake phone in place
 * of the network and the device. A test sets the replies, dispatches an action, waits for a
 * callback or a short pause, and then reads the store, the list of requests and the calls to the
 * phone's services. The tests follow a session from signing in, through checks of whether the
 * server still knows the customer, to signing out. Replies, phone and store are made anew before
 * each test, because the sagas reach them through shared modules.
 */
import { AxiosError } from "axios";
import type { UnknownAction } from "redux";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer, later, Refused, type Reply, silence } from "../../shell/testing/fakeServer";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { HTTPLogger } from "../analytics/HTTPLogger";
import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import { configureStore } from "../app/configureStore";
import { Marketplace } from "../marketplace/Marketplace";
import { SettingsActions } from "../marketplace/settings";
import type { CustomerData } from "../marketplace/WhoamiData";
import { WhoamiActions } from "../marketplace/whoami";
import { SearchActions } from "../search/SearchActions";
import { appStore } from "../store/appStore";
import { StoreActions } from "../store/StoreActions";
import { CustomerState } from "../store/states";
import { CustomerActions } from "./CustomerActions";

/**
 * Replies by address. Tests change this object in place after the fake server has been given it,
 * so a new reply counts from the next request on.
 */
let server: Record<string, Reply>;
let phone: FakePlatform;
const rerender = vi.fn();
let sent: ReturnType<typeof fakeServer>;

const mona: CustomerData = { id: "C7", email: "mona@mail.example", firstName: "Mona" };
/**
 * The one experience on offer is the marketplace that beforeEach selects, so a sign-in stays where
 * it is. Without an argument the answer names nobody.
 */
const whoamiOf = (customer?: CustomerData) => ({ customer, experiences: [{ name: "zarn", config: {} }] });
const state = () => appStore.getState();
/**
 * A real pause of 10 ms, for work that goes on after a callback or that has no callback at all.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 10));

beforeEach(() => {
  rerender.mockClear();
  server = {
    whoami: () => whoamiOf(mona),
    "customer/get": mona,
    "addresses/v2": { data: [{ id: 3 }], selected: { id: 3 } },
    "wishlist/v2": { wishlists: [{ wishlistCode: "W", wishlistName: "Mine", isDefault: true, items: [] }] },
    membership: { isLoyalCustomer: true },
    touchpoints: { misc: { colorIcon: "icon" } },
  };
  sent = fakeServer(server);
  phone = fakePlatform();
  providePlatform(phone);
  Marketplace._selectedMarketplace = "zarn";
  Marketplace.connect({ rerender, fastSwitch: vi.fn(), track: vi.fn() });
  // The logger is shared by all tests here, and a staff sign-in in one of them switches it on.
  HTTPLogger.disable();
  appStore.set(configureStore());
  // Moves the status from UNKNOWN to SIGNED_OUT, which the failing sign-ins below expect to find
  // unchanged. Nobody has an id yet, so no forgottenId is left behind either.
  appStore.dispatch(CustomerActions.signOutSuccess());
});

/**
 * The three requests that go through the saga's common way in. Each takes its success and failure
 * callbacks last, so one helper can serve them all.
 */
const ways = {
  password: (...ends: [() => void, (text: string) => void]) =>
    CustomerActions.signIn("mona@mail.example", "secret", ...ends),
  code: (...ends: [() => void, (text: string) => void]) =>
    CustomerActions.verifySignIn("+971501234567", "123456", ...ends),
  account: (...ends: [() => void, (text: string) => void]) =>
    CustomerActions.signUp("Mona", "Saad", "mona@mail.example", "secret", ...ends),
};

/** What the caller hears, with the status that then holds. */
const enter = (way: keyof typeof ways) =>
  new Promise<unknown[]>((resolve) => {
    // Read inside the callback, not after it: this shows that the customer is in the store before
    // the caller is told.
    const status = () => state()?.customer.status;
    appStore.dispatch(
      ways[way](
        () => resolve([status()]),
        (text) => resolve([status(), text]),
      ),
    );
  });

// The last column says whether addresses and wishlists are loaded. The saga skips them for a new
// account, while the membership is loaded in all three cases.
describe.each<[keyof typeof ways, string, boolean]>([
  ["password", "auth/signin", true],
  ["code", "auth/verify-sign-in", true],
  ["account", "/customer", false],
])("signing in by %s", (way, path, hasBelongings) => {
  test("ends with the customer in the store, whose things are there", async () => {
    expect(await enter(way)).toEqual([CustomerState.SIGNED_IN]);
    // The sign-in must be the first request, since whoami can name the customer only after it.
    expect(sent.asked[0]).toMatch(new RegExp(`^post .*${path}$`));
    expect(state()?.customer).toMatchObject({
      id: "C7",
      isLoading: false,
      loyalty: { isLoyalCustomer: true },
    });
    // The server names address 3 as the selected one, and in the store that shows as
    // defaultShipping.
    expect(state()?.address.addresses).toEqual(hasBelongings ? [{ id: 3, defaultShipping: true }] : []);
    expect(state()?.wishlist.defaultWishlistCode).toBe(hasBelongings ? "W" : "");
    expect(phone.analytics.setUserId).toHaveBeenLastCalledWith("C7");
  });

  // The second and third rows fail after the server has accepted the sign-in. The saga treats that
  // as a refusal too, because it can't go on without knowing who the customer is.
  test.each<[string, Record<string, Reply>, string]>([
    ["the server refuses", { [path]: new Refused("Wrong.") }, "Wrong."],
    ["whoami fails", { whoami: silence }, "common_something_went_wrong"],
    ["whoami knows nobody", { whoami: whoamiOf() }, "common_something_went_wrong"],
  ])("fails when %s", async (_, replies, text) => {
    Object.assign(server, replies);
    expect(await enter(way)).toEqual([CustomerState.SIGNED_OUT, text]);
    const { message, errorMessage, isLoading } = state()?.customer ?? {};
    // A refused code is written to errorMessage, a refused password or sign-up to message.
    // Whichever is filled must match what the caller heard.
    expect([message || errorMessage, isLoading]).toEqual([text, false]);
  });
});

// Addresses, wishlists and membership are extras whose failure must not undo a sign-in. Without an
// e-mail address the logger has nobody to recognise as staff and stays off.
test("what comes with a sign-in may fail, and a customer may have no e-mail address", async () => {
  const failing = { "addresses/v2": silence, "wishlist/v2": silence, membership: silence };
  Object.assign(server, failing, { whoami: whoamiOf({ id: "C8" }) });
  expect(await enter("code")).toEqual([CustomerState.SIGNED_IN]);
  expect(HTTPLogger.isEnabled).toBe(false);
});

test("a sign-in waits for its own whoami answer, not for an older one about a guest", async () => {
  const old = later();
  server.whoami = old.reply;
  appStore.dispatch(WhoamiActions.getWhoami());
  await settled();
  // Answers the older request first, with nobody in it, and its own only after a pause. A saga
  // that took the first whoami answer to arrive would find no customer and report a failure.
  server.whoami = async () => {
    old.answer(whoamiOf());
    await settled();
    return whoamiOf(mona);
  };
  expect(await enter("code")).toEqual([CustomerState.SIGNED_IN]);
});

test("nobody is called back when the sign-in leads to a marketplace that is offered", async () => {
  // The selected marketplace is not among the experiences, so the app is rendered afresh instead
  // of going on.
  server.whoami = { customer: mona, experiences: [{ name: "food", config: {} }] };
  const calledBack = vi.fn();
  appStore.dispatch(CustomerActions.verifySignIn("+971501234567", "1", calledBack, calledBack));
  await vi.waitFor(() => expect(rerender).toHaveBeenCalled());
  // Plays the part of the restarting app, since rerender is only a mock. The saga is waiting for
  // either whoami or this reset; the reset makes it cancel itself, which runs neither callback and
  // writes no error.
  appStore.dispatch(StoreActions.reset());
  await settled();
  expect(calledBack).not.toHaveBeenCalled();
  expect(state()?.customer.errorMessage).toBe("");
});

/**
 * What the app dispatches when it learns that the server has forgotten the customer. The reducer
 * then moves the id to forgottenId, which a second sign-out must not wipe, hence the row with two
 * of them.
 */
const asGuest = CustomerActions.signOutSuccess();
const privateSearch = ["a private matter"];

// Each outcome lists the calls of onSuccess, the renders, the customer's id and the recent
// searches. For somebody else the saga renders afresh, clears what was private and stops before
// the store is given the new customer: 0, 1, undefined and no searches. After a reset no former id
// is known, so the same person simply goes on: 1, 0, "C8".
test.each<[string, UnknownAction[], CustomerData, unknown[]]>([
  ["the same customer goes on", [asGuest], mona, [1, 0, "C7", privateSearch]],
  ["somebody else starts at home", [asGuest, asGuest], { id: "C8" }, [0, 1, undefined, []]],
  // Who was at work is still in the store: here no start clears it.
  ["somebody else starts at home, if the app hasn't noticed, too", [], { id: "C8" }, [0, 1, "C7", []]],
  ["somebody else goes on after a start", [StoreActions.reset(), asGuest], { id: "C8" }, [1, 0, "C8", []]],
])("once the server has forgotten who was at work, %s", async (_, meanwhile, next, outcome) => {
  await enter("code");
  appStore.dispatch(SearchActions.setRecentSearches(privateSearch));
  meanwhile.forEach(appStore.dispatch);
  server.whoami = whoamiOf(next);
  const goOn = vi.fn();
  appStore.dispatch(CustomerActions.verifySignIn("+971501234567", "123456", goOn));
  await settled();
  const { customer, search } = state() ?? {};
  const seen = [goOn.mock.calls.length, rerender.mock.calls.length, customer?.id, search?.recentSearches];
  expect(seen).toEqual(outcome);
  // Push messages follow the new customer in every row, even where the saga stops early.
  expect(phone.messaging.changeUser).toHaveBeenLastCalledWith(next.id);
});

describe("the server is asked who the customer is", () => {
  // Nobody is signed in beforehand, so a refusal and an answer without an id both end in
  // SIGNED_OUT. The success callback runs in all three rows, and only its arguments tell a
  // customer from a guest.
  test.each<[string, Reply, CustomerState, unknown[]]>([
    ["it knows", mona, CustomerState.SIGNED_IN, [mona]],
    ["it refuses", new Refused("Sign in."), CustomerState.SIGNED_OUT, []],
    ["it names nobody", null, CustomerState.SIGNED_OUT, []],
  ])("%s", async (_, reply, status, told) => {
    server["customer/get"] = reply;
    const heard = await new Promise<unknown[]>((resolve) => {
      appStore.dispatch(CustomerActions.getCustomer((...values) => resolve(values)));
    });
    expect([state()?.customer.status, heard]).toEqual([status, told]);
  });

  // The account's answer is copied into the whoami data as well, so a phone number that whoami
  // left out is there afterwards.
  test("the next marketplace begins with what it says", async () => {
    await enter("code");
    server["customer/get"] = { ...mona, primaryPhoneNumber: "+971501234567" };
    await new Promise((resolve) => appStore.dispatch(CustomerActions.getCustomer(resolve)));
    expect(state()?.whoami.data?.customer?.primaryPhoneNumber).toBe("+971501234567");
  });

  // A page from some network in between counts as no answer from the server. It proves nothing
  // about the customer, so the status becomes ERROR and not SIGNED_OUT.
  test.each([
    ["nobody answers", silence],
    ["a network on the way answers", "<html>"],
  ])("%s", async (_, reply) => {
    server["customer/get"] = reply;
    const error = await new Promise((resolve) => {
      // Only the failure callback is passed on: if the saga took the path of a guest, this promise
      // would stay open and the test would time out.
      appStore.dispatch(CustomerActions.getCustomer(undefined, resolve));
    });
    expect([state()?.customer.status, error]).toEqual([CustomerState.ERROR, expect.any(AxiosError)]);
  });

  // Asking to sign out stops a getCustomer under way. Otherwise the late answer would sign the
  // customer in again.
  test("the answer comes after a sign-out", async () => {
    const slow = later();
    server["customer/get"] = slow.reply;
    appStore.dispatch(CustomerActions.getCustomer());
    await new Promise<void>((resolve) => appStore.dispatch(CustomerActions.signOut(resolve)));
    slow.answer(mona);
    await settled();
    expect([state()?.customer.status, state()?.customer.id]).toEqual([CustomerState.SIGNED_OUT, undefined]);
  });
});

describe("signing out", () => {
  const leave = () =>
    new Promise((resolve) => {
      appStore.dispatch(
        CustomerActions.signOut(
          () => resolve("left"),
          () => resolve("refused"),
        ),
      );
    });

  test.each([
    ["signing out", () => CustomerActions.signOut()],
    ["deleting the account", () => CustomerActions.deleteAccount("reason")],
  ])("%s leaves no search behind, in any shop", async (_, act) => {
    await enter("code");
    // One list for the selected marketplace, one for another and one that a shop keeps under a key
    // of its own. All must go, whichever shop the customer leaves from.
    const keys = [
      "@ZarnAppStore:recentSearches",
      "@ZarnAppStore:recentSearches-food",
      "@Hastio:recent-searches",
    ];
    const stored = () => Promise.all(keys.map((key) => phone.storage.getItem(key)));
    for (const key of keys) await phone.storage.setItem(key, "[]");
    appStore.dispatch(SearchActions.setRecentSearches(["a private matter"]));
    appStore.dispatch(act());
    // Polled, because the searches are cleared after the sign-out has called back, and deleting an
    // account has no success callback to wait for.
    await vi.waitFor(async () => expect(await stored()).toEqual([null, null, null]));
    expect(state()?.search.recentSearches).toEqual([]);
    expect(phone.crashReporter.setUser).toHaveBeenLastCalledWith(null);
    expect(phone.analytics.setUserId).toHaveBeenLastCalledWith(null);
  });

  // A 401 to the sign-out itself means that the session is over on the server already, so the saga
  // carries on as after a success.
  test.each<[string, Record<string, Reply>]>([
    ["knows", {}],
    [
      "has forgotten",
      { "sign-out": new Refused("Sign in.", 401), "customer/get": new Refused("Sign in.", 401) },
    ],
  ])("a customer whom the server %s leaves nothing with the phone or any service", async (_, replies) => {
    // An address in the staff domain switches the logger on. Without that, finding it off at the
    // end would show nothing.
    const staff = { ...mona, email: `mona@${config.staffEmailDomain}` };
    Object.assign(server, replies);
    server.whoami = whoamiOf(staff);
    await enter("code");
    expect(HTTPLogger.isEnabled).toBe(true);
    appStore.dispatch(SearchActions.setRecentSearches(["a private matter"]));
    expect(await leave()).toBe("left");
    // The caller hears of success before addresses, wishlists and searches are cleared.
    await settled();
    expect(rerender).toHaveBeenCalledOnce();
    expect([state()?.customer.status, state()?.customer.id]).toEqual([CustomerState.SIGNED_OUT, undefined]);
    expect([state()?.address.addresses, state()?.wishlist.wishlistsData]).toEqual([[], []]);
    expect(state()?.search.recentSearches).toEqual([]);
    expect(phone.crashReporter.setUser).toHaveBeenLastCalledWith(null);
    expect(phone.analytics.setUserId).toHaveBeenLastCalledWith(null);
    expect(HTTPLogger.isEnabled).toBe(false);
  });

  // After a failed sign-out the saga loads the belongings again, as the server may have carried it
  // out all the same. In the second row that fails too, and the store must keep what it had.
  test.each<[string, Record<string, Reply>]>([
    ["fails", {}],
    ["finds no connection", { "addresses/v2": silence, "wishlist/v2": silence, whoami: silence }],
  ])("that %s leaves the customer with everything", async (_, replies) => {
    await enter("code");
    Object.assign(server, replies, { "sign-out": silence });
    expect(await leave()).toBe("refused");
    await settled();
    expect(rerender).not.toHaveBeenCalled();
    expect(state()?.customer).toMatchObject({ status: CustomerState.SIGNED_IN, id: "C7", isLoading: false });
    expect(state()?.address.addresses).toEqual([{ id: 3, defaultShipping: true }]);
    expect(state()?.wishlist.defaultWishlistCode).toBe("W");
  });
});

// Without a setting the banners belong to the membership. With enabled at 0 they stay empty
// although the server has some. If they are wanted and fail, nothing is stored, not even the
// membership that did arrive.
test.each<[string, object, Record<string, Reply>, object | undefined]>([
  ["with its banners", {}, {}, { isLoyalCustomer: true, banners: { misc: { colorIcon: "icon" } } }],
  ["alone", { zarn_pass: { config: { enabled: 0 } } }, {}, { isLoyalCustomer: true, banners: {} }],
  ["not without the banners that it should have", {}, { touchpoints: silence }, undefined],
])("the membership is stored %s", async (_, ab_tests, replies, loyalty) => {
  Object.assign(server, replies);
  appStore.dispatch(SettingsActions.getSettingsSuccess({ ab_tests } as never));
  await new Promise<void>((resolve) => {
    appStore.dispatch(CustomerActions.getCustomerLoyalty(resolve, () => resolve()));
  });
  expect(state()?.customer.loyalty).toEqual(loyalty);
});

test("a changed profile shows at once, here and in the whoami answer", async () => {
  await enter("code");
  // The answer has no e-mail address, which must survive the merge both in the customer's state
  // and in the whoami data.
  server["customer/update"] = { firstName: "Muna", customerProfile: { gender: "F" } };
  appStore.dispatch(CustomerActions.updateCustomerV2("Muna", null, null, "F", null, null));
  await vi.waitFor(() => expect(state()?.whoami.data?.customer?.firstName).toBe("Muna"));
  expect(state()?.customer).toMatchObject({ firstName: "Muna", email: mona.email, gender: "F" });
  expect(state()?.whoami.data?.customer?.email).toBe(mona.email);
  // A profile of null or an empty list says nothing about the gender already known. The first name
  // changes each time to give the wait below something to see.
  for (const [firstName, none] of [
    ["Mona", null],
    ["Mina", []],
  ] as const) {
    server["customer/update"] = { firstName, customerProfile: none };
    appStore.dispatch(CustomerActions.updateCustomerV2(firstName, null, null, null, null, null));
    await vi.waitFor(() => expect(state()?.whoami.data?.customer?.firstName).toBe(firstName));
    expect(state()?.whoami.data?.customer?.customerProfile).toEqual({ gender: "F" });
  }
});

describe("a refused request asks in passing whether the server still knows the customer", () => {
  const refuse = (error = "Not yours") => new Refused(error, 401);
  const whoAsks = () => sent.asked.filter((path) => path.endsWith("customer/get")).length;
  const read = async (...paths: string[]) => {
    await Promise.allSettled(paths.map((path) => ApiClient.get(path)));
    await settled();
  };
  // Gives every test addresses of its own, so that a refusal remembered from an earlier test can't
  // keep this one from asking.
  let visit = 0;
  /** Two at once, of which the second has nothing to add. */
  const readTwo = () => read(`/${visit}/orders`, `/${visit}/returns?page=1`);

  beforeEach(async () => {
    visit += 1;
    await enter("password");
    await settled();
    Object.assign(server, { orders: refuse(), returns: refuse() });
    // Empties the list in place, so that the requests of the sign-in don't count below.
    sent.asked.length = 0;
  });

  test.each<[string, Reply]>([
    ["it does", mona],
    ["it is in trouble", new Refused("Later.", 503)],
    ["it is asked too often", new Refused("Later.", 429)],
    ["nobody answers", silence],
  ])("%s: nothing moves", async (_, reply) => {
    const before = state();
    server["customer/get"] = reply;
    await readTwo();
    // Two refused requests and a single question about the customer: a second check is dropped
    // while the first is under way.
    expect([sent.asked.length, whoAsks()]).toEqual([3, 1]);
    expect(state()).toEqual(before);
    expect(phone.crashReporter.setUser).not.toHaveBeenCalledWith(null);
  });

  // The first refusal is asked about and the customer is known, so the second stays quiet: 1. A
  // minute later the question goes unanswered, which settles nothing, so the next refusal asks
  // again: 1 + 2 = 3.
  test("what is refused all the same is asked about again after a minute, a doubt at once", async () => {
    // Only the date is faked. The timers stay real, or the pause inside read would never end.
    vi.useFakeTimers({ toFake: ["Date"] });
    await read("/orders");
    await read("/orders");
    expect(whoAsks()).toBe(1);
    vi.setSystemTime(Date.now() + 60_000);
    server["customer/get"] = silence;
    await read("/orders");
    await read("/orders");
    expect(whoAsks()).toBe(3);
    vi.useRealTimers();
  });

  // Both 401 and 403 end the session here, and so does an answer without a customer, unlike the
  // troubles in the table above.
  test.each<[string, Reply]>([
    ["refuses", refuse("Who are you?")],
    ["forbids", new Refused("Who are you?", 403)],
    ["names nobody", null],
  ])("it %s: nothing of the customer is left with the phone or any service", async (_, reply) => {
    server["customer/get"] = reply;
    await readTwo();
    expect(whoAsks()).toBe(1);
    expect([state()?.customer.status, state()?.address.addresses]).toEqual([CustomerState.SIGNED_OUT, []]);
    expect(phone.crashReporter.setUser).toHaveBeenLastCalledWith(null);
    expect(phone.analytics.setUserId).toHaveBeenLastCalledWith(null);
    // A change of marketplace doesn't bring them back.
    expect(state()?.whoami.data?.customer).toBeUndefined();
  });

  test("it knows somebody else, who sees nothing of the first", async () => {
    // The addresses can't be loaded for the new customer, so an empty list proves that the old
    // ones were cleared and not merely replaced.
    Object.assign(server, { "customer/get": { id: "C8" }, "addresses/v2": silence });
    await readTwo();
    expect(state()?.customer).toMatchObject({ id: "C8", status: CustomerState.SIGNED_IN });
    expect(state()?.address.addresses).toEqual([]);
  });

  test("an answer about an earlier session says nothing", async () => {
    const slow = later();
    server["customer/get"] = slow.reply;
    // The check is still waiting for its answer when this returns. The sign-in that follows
    // cancels it, so the late null can't sign out the new session.
    await readTwo();
    await enter("code");
    slow.answer(null);
    await settled();
    expect(state()?.customer.status).toBe(CustomerState.SIGNED_IN);
  });

  test("so does an answer of whoami that names nobody", async () => {
    // No shop request is refused here: a whoami answer without a customer is enough to raise the
    // question, and the 401 from customer/get settles it.
    Object.assign(server, { whoami: whoamiOf(), "customer/get": refuse() });
    appStore.dispatch(WhoamiActions.getWhoami());
    await settled();
    expect(state()?.customer.status).toBe(CustomerState.SIGNED_OUT);
  });
});

// The counterpart of the unanswered request above, now with somebody signed in: the failure is
// reported and loading ends, but the status stays SIGNED_IN instead of turning to ERROR.
test.each<[string, Reply]>([
  ["in trouble", new Refused("Later.", 503)],
  ["silent", silence],
])("a server that is %s signs nobody out who asks for their account", async (_, reply) => {
  await enter("password");
  server["customer/get"] = reply;
  await new Promise((resolve) => appStore.dispatch(CustomerActions.getCustomer(undefined, resolve)));
  expect(state()?.customer).toMatchObject({ status: CustomerState.SIGNED_IN, id: "C7", isLoading: false });
});
