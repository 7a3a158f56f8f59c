/*
 * Checks, with a real store and a fake server, that answers for the game's settings are merged
 * member by member, and that neither failed requests nor a store reset lose what is known.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer, Refused } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { configureStore } from "../app/configureStore";
import { StoreActionTypes } from "../store/StoreActions";
import { ZURActions } from "./ZURActions";

beforeEach(() => providePlatform(fakePlatform()));

test("the game's settings grow with each answer, and outlive a failure and a reset", async () => {
  const logo = { imageUrl: "https://cdn.zarn.example/zur.png", width: 100, height: 30 };
  const server = fakeServer({ "streaming/config": { logo, allowQueryParam: true } });
  const store = configureStore();
  const load = () =>
    new Promise((resolve) => store.dispatch(ZURActions.getConfig(resolve, () => resolve("failed"))));
  await load();
  // `logo` isn't in this answer and `allowQueryParam` is null, so both keep their first values;
  // `user` is new.
  server.replies["streaming/config"] = { user: { isSubscribed: true }, allowQueryParam: null };
  await load();
  const known = { logo, allowQueryParam: true, user: { isSubscribed: true } };
  expect(store.getState().zur).toEqual(known);
  // A refusal, a text and null all have to end in `onFailure`.
  for (const reply of [new Refused("No", 500), "", null]) {
    server.replies["streaming/config"] = () => reply;
    expect(await load()).toBe("failed");
  }
  store.dispatch({ type: StoreActionTypes.STORE_RESET_ALL });
  await vi.waitFor(() => expect(store.getState().zur).toEqual(known));
});
