import { AxiosError } from "axios";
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
import { appStore } from "../store/appStore";
import { StoreActions } from "../store/StoreActions";
import { CustomerState } from "../store/states";
import { CustomerActions } from "./CustomerActions";

let server: Record<string, Reply>;
let phone: FakePlatform;
const rerender = vi.fn();
let sent: ReturnType<typeof fakeServer>;

const mona: CustomerData = { id: "C7", email: "mona@mail.example", firstName: "Mona" };
const whoamiOf = (customer?: CustomerData) => ({ customer, experiences: [{ name: "zarn", config: {} }] });
const state = () => appStore.getState();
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
  HTTPLogger.disable();
  appStore.set(configureStore());
  appStore.dispatch(CustomerActions.signOutSuccess());
});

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
    const status = () => state()?.customer.status;
    appStore.dispatch(
      ways[way](
        () => resolve([status()]),
        (text) => resolve([status(), text]),
      ),
    );
  });

describe.each<[keyof typeof ways, string, boolean]>([
  ["password", "auth/signin", true],
  ["code", "auth/verify-sign-in", true],
  ["account", "/customer", false],
])("signing in by %s", (way, path, hasBelongings) => {
  test("ends with the customer in the store, whose things are there", async () => {
    expect(await enter(way)).toEqual([CustomerState.SIGNED_IN]);
    expect(sent.asked[0]).toMatch(new RegExp(`^post .*${path}$`));
    expect(state()?.customer).toMatchObject({
      id: "C7",
      isLoading: false,
      loyalty: { isLoyalCustomer: true },
    });
    expect(state()?.address.addresses).toEqual(hasBelongings ? [{ id: 3, defaultShipping: true }] : []);
    expect(state()?.wishlist.defaultWishlistCode).toBe(hasBelongings ? "W" : "");
    expect(phone.analytics.setUserId).toHaveBeenLastCalledWith("C7");
  });

  test.each<[string, Record<string, Reply>, string]>([
    ["the server refuses", { [path]: new Refused("Wrong.") }, "Wrong."],
    ["whoami fails", { whoami: silence }, "common_something_went_wrong"],
    ["whoami knows nobody", { whoami: whoamiOf() }, "common_something_went_wrong"],
  ])("fails when %s", async (_, replies, text) => {
    Object.assign(server, replies);
    expect(await enter(way)).toEqual([CustomerState.SIGNED_OUT, text]);
    const { message, errorMessage, isLoading } = state()?.customer ?? {};
    expect([message || errorMessage, isLoading]).toEqual([text, false]);
  });
});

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
  server.whoami = async () => {
    old.answer(whoamiOf());
    await settled();
    return whoamiOf(mona);
  };
  expect(await enter("code")).toEqual([CustomerState.SIGNED_IN]);
});

test("nobody is called back when the sign-in leads to a marketplace that is offered", async () => {
  server.whoami = { customer: mona, experiences: [{ name: "food", config: {} }] };
  const calledBack = vi.fn();
  appStore.dispatch(CustomerActions.verifySignIn("+971501234567", "1", calledBack, calledBack));
  await vi.waitFor(() => expect(rerender).toHaveBeenCalled());
  appStore.dispatch(StoreActions.reset());
  await settled();
  expect(calledBack).not.toHaveBeenCalled();
  expect(state()?.customer.errorMessage).toBe("");
});

describe("the server is asked who the customer is", () => {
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

  test.each([
    ["nobody answers", silence],
    ["a network on the way answers", "<html>"],
  ])("%s", async (_, reply) => {
    server["customer/get"] = reply;
    const error = await new Promise((resolve) => {
      appStore.dispatch(CustomerActions.getCustomer(undefined, resolve));
    });
    expect([state()?.customer.status, error]).toEqual([CustomerState.ERROR, expect.any(AxiosError)]);
  });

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

  test("leaves nothing of the customer with the phone or any service", async () => {
    const staff = { ...mona, email: `mona@${config.staffEmailDomain}` };
    server.whoami = whoamiOf(staff);
    await enter("code");
    expect(HTTPLogger.isEnabled).toBe(true);
    expect(await leave()).toBe("left");
    await settled();
    expect(rerender).toHaveBeenCalledOnce();
    expect([state()?.customer.status, state()?.customer.id]).toEqual([CustomerState.SIGNED_OUT, undefined]);
    expect([state()?.address.addresses, state()?.wishlist.wishlistsData]).toEqual([[], []]);
    expect(phone.crashReporter.setUser).toHaveBeenLastCalledWith(null);
    expect(phone.analytics.setUserId).toHaveBeenLastCalledWith(null);
    expect(HTTPLogger.isEnabled).toBe(false);
  });

  test("that fails leaves the customer with everything", async () => {
    await enter("code");
    server["sign-out"] = silence;
    expect(await leave()).toBe("refused");
    await settled();
    expect(rerender).not.toHaveBeenCalled();
    expect(state()?.customer).toMatchObject({ status: CustomerState.SIGNED_IN, id: "C7", isLoading: false });
    expect(state()?.address.addresses).toEqual([{ id: 3, defaultShipping: true }]);
    expect(state()?.wishlist.defaultWishlistCode).toBe("W");
  });
});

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
  server["customer/update"] = { firstName: "Muna", customerProfile: { gender: "F" } };
  appStore.dispatch(CustomerActions.updateCustomerV2("Muna", null, null, "F", null, null));
  await vi.waitFor(() => expect(state()?.whoami.data?.customer?.firstName).toBe("Muna"));
  expect(state()?.customer).toMatchObject({ firstName: "Muna", email: mona.email, gender: "F" });
  expect(state()?.whoami.data?.customer?.email).toBe(mona.email);
});

test("whom the server has forgotten is signed out by the first refusal, and leaves nothing behind", async () => {
  await enter("password");
  const whoAsks = () => sent.asked.filter((path) => path.endsWith("customer/get")).length;
  const read = () => Promise.allSettled([ApiClient.get("/orders"), ApiClient.get("/returns?page=1")]);
  // A refusal that has nothing to do with it is asked about once.
  Object.assign(server, { orders: new Refused("Not yours", 401), returns: new Refused("Not yours", 401) });
  const before = whoAsks();
  await read();
  await settled();
  await ApiClient.get("/orders").catch(() => undefined);
  await settled();
  expect([state()?.customer.status, whoAsks() - before]).toEqual([CustomerState.SIGNED_IN, 1]);

  server["customer/get"] = new Refused("Who are you?", 401);
  await read();
  await settled();
  expect([state()?.customer.status, state()?.address.addresses]).toEqual([CustomerState.SIGNED_OUT, []]);
});
