/*
 * Runs the money info reducer and its saga together in a real store against a fake server. Each
 * test dispatches fetches, lets the answers arrive in a chosen order and looks at the state that
 * is left. Store and platform are made anew before each test, so no balance is carried over.
 */
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer, later, Refused } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../../src/account/CustomerActions";
import { configureStore } from "../../src/app/configureStore";
import { StoreActions } from "../../src/store/StoreActions";
import { MoneyInfoActions } from "./MoneyInfoActions";
import { isMoneyInfoKnown } from "./moneyInfo";

/**
 * Gives pending promises and the saga's steps 5 ms to run; without it the expectations would see
 * the state from before the answer.
 */
const done = () => new Promise((resolve) => setTimeout(resolve, 5));
const balance = (transferableBalance: number) => ({ transferableBalance });
let store: ReturnType<typeof configureStore>;
const info = () => store.getState().moneyInfo;
const fetchInfo = () => void store.dispatch(MoneyInfoActions.fetchInfo());

beforeEach(() => {
  providePlatform(fakePlatform());
  store = configureStore();
});

test("a failed load leaves what was known, and an answer only replaces what it holds", async () => {
  const limits = { send: { minimum: 5 } };
  const server = fakeServer({
    "transfer/config": { totalBalance: 20, limits, banners: [{ imageUrl: "a" }] },
  });
  fetchInfo();
  await done();
  // What a record lacks is nothing, and no hole that a screen falls into.
  expect(info()).toMatchObject({
    isSuccess: true,
    limits: { send: { minimum: 5, available: Number.POSITIVE_INFINITY }, topup: {} },
  });

  server.replies["transfer/config"] = new Refused("Closed for the night");
  fetchInfo();
  await done();
  expect(info()).toMatchObject({ isError: true, errorMessage: "Closed for the night", totalBalance: 20 });

  // The null is dropped before the reducer sees it, so the banner from the first answer stays
  // while the balance goes from 20 to 7.
  server.replies["transfer/config"] = { totalBalance: 7, banners: null };
  fetchInfo();
  await done();
  expect(info()).toMatchObject({
    isSuccess: true,
    isError: false,
    totalBalance: 7,
    banners: [{ imageUrl: "a" }],
  });
});

test("a balance that is no amount leaves the one before, and none is known before there was one", async () => {
  const server = fakeServer({ "transfer/config": { transferableBalance: "", limits: {} } });
  // Every answer brings limits, so the first false is due to the balance alone. Once 640.5 has
  // been read, neither an empty text nor null makes it unknown again.
  for (const [said, known] of [
    ["", false],
    ["640.5", true],
    ["", true],
    [null, true],
  ]) {
    server.replies["transfer/config"] = { transferableBalance: said, limits: {} };
    fetchInfo();
    await done();
    expect(isMoneyInfoKnown(info())).toBe(known);
  }
  expect(info().transferableBalance).toBe(640.5);
});

test("a slow answer from before doesn't bring an old balance back", async () => {
  const [first, second] = [later(), later()];
  const replies = [first, second];
  fakeServer({ "transfer/config": () => replies.shift()?.reply() });
  fetchInfo();
  fetchInfo();
  await done();
  // The second request is answered first. The 80 that follows belongs to the older one and must
  // change nothing.
  second.answer(balance(50));
  await done();
  first.answer(balance(80));
  await done();
  expect(info()).toMatchObject({ transferableBalance: 50, isLoading: false });
});

test("who signs out takes the balance along, also one that is on its way", async () => {
  const own = later();
  // The first reply is still open at the sign-out. As a load was running, the saga asks again and
  // gets 0; the 640 of the customer before is then dropped.
  const replies: unknown[] = [own.reply(), balance(0)];
  fakeServer({ "transfer/config": () => replies.shift() });
  fetchInfo();
  await done();
  store.dispatch(CustomerActions.signOutSuccess());
  await done();
  own.answer(balance(640));
  await done();
  expect(info()).toMatchObject({ transferableBalance: 0, isSuccess: true });
});

test("a balance that comes after another marketplace was chosen is still the customer's", async () => {
  const answer = later();
  fakeServer({ "transfer/config": answer.reply });
  fetchInfo();
  await done();
  store.dispatch(StoreActions.reset());
  // The reset turns the flag off but doesn't end the running request, so its answer still counts.
  expect(info().isLoading).toBe(false);
  answer.answer(balance(640));
  await done();
  expect(info().transferableBalance).toBe(640);
});
