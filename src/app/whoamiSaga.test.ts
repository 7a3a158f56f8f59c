/*
 * Checks what a whoami request does to the store, the selected marketplace and the app's root, by
 * dispatching it to a store made by configureStore and faking the two services, the platform and
 * the connections around it. Most cases set what the service answers, run the load helper and then
 * look at how it ended and at what was stored or called. The store, the phone and the default
 * answers are made anew before each test. The saga's turn counter and its set of left marketplaces
 * live in its module, so they carry over from one test to the next.
 */
import type { AxiosResponse } from "axios";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import { getLatLng } from "../marketplace/requestContext";
import { SettingsService } from "../marketplace/SettingsService";
import type { WhoamiData } from "../marketplace/WhoamiData";
import { WhoamiService } from "../marketplace/WhoamiService";
import { WhoamiActions } from "../marketplace/whoami";
import { appStore } from "../store/appStore";
import { RequestState } from "../store/states";
import { configureStore } from "./configureStore";

/**
 * Only the data is filled in, as the saga reads nothing else of an answer; the cast covers the
 * rest.
 */
const answer = <Data>(data: Data) => ({ data }) as AxiosResponse<Data>;
/**
 * The name doubles as the customer care number, so a test can tell from the stored settings whose
 * configuration they came from.
 */
const offer = (...names: string[]): WhoamiData => ({
  experiences: names.map((name) => ({ name, config: { version: 1, customer_care_number: name } })),
});

const getWhoami = vi.spyOn(WhoamiService, "getWhoami");
const getGrocerySettings = vi.spyOn(SettingsService, "getGrocerySettings");
const renderFatalErrorScreen = vi.spyOn(ExperienceUtil, "renderFatalErrorScreen");
/**
 * The test only records these calls: a rerender here doesn't send another whoami request, as the
 * mock does nothing.
 */
const connections = { rerender: vi.fn(), fastSwitch: vi.fn(), track: vi.fn() };
let phone: FakePlatform;

/** How a load ended: "success", "failure", or "neither" when the app went elsewhere. */
async function load(isAppStarting = false, isInitialFlow = false): Promise<string> {
  // One mock takes both callbacks, and its first argument says which of them ran.
  const end = vi.fn();
  appStore.dispatch(
    WhoamiActions.getWhoami(
      () => end("success"),
      () => end("failure"),
      isAppStarting,
      isInitialFlow,
    ),
  );
  // Three things end the wait: a callback, a new root on the phone, or a rerender. Each counts
  // from the start of the test, not of this load, so a rerender left over from an earlier load
  // ends the wait at once. The limit is above the default of one second because the position alone
  // may take that long.
  await vi.waitFor(() => {
    if (end.mock.calls.length + phone.navigation.setRoot.mock.calls.length === 0) {
      expect(connections.rerender).toHaveBeenCalled();
    }
  }, 3000);
  return end.mock.calls[0]?.[0] ?? "neither";
}

beforeEach(async () => {
  // Clearing drops the recorded calls but keeps what the mocks answer, which is why the default
  // answers are set again below.
  vi.clearAllMocks();
  phone = fakePlatform();
  providePlatform(phone);
  appStore.set(configureStore());
  Marketplace.connect(connections);
  await Marketplace.setMarketplace("zarn");
  getWhoami.mockResolvedValue(answer(offer("zarn", "food", "money")));
  getGrocerySettings.mockResolvedValue(answer({ version: 7 }));
});

test("an answer that was asked for before the one that is there changes nothing", async () => {
  const answers: ((value: AxiosResponse<WhoamiData>) => void)[] = [];
  // Keeps the resolvers in the order of the requests, so that the test can answer the second
  // before the first.
  getWhoami.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const told = vi.fn();
  for (const _ of [1, 2]) appStore.dispatch(WhoamiActions.getWhoami(told));
  answers[1]?.(answer({ ...offer("zarn"), customer: undefined }));
  await vi.waitFor(() => expect(told).toHaveBeenCalledOnce());
  // The late answer has turn 1 while turn 2 is answered already. Its caller is still told, but is
  // handed the stored data, without customer 7.
  answers[0]?.(answer({ ...offer("zarn"), customer: { id: 7 } }));
  await vi.waitFor(() => expect(told).toHaveBeenCalledTimes(2));
  expect(appStore.getState()?.whoami.data?.customer).toBeUndefined();
  expect(told.mock.lastCall?.[0].customer).toBeUndefined();
});

// An empty object and an empty list have no members, so both are stored as no customer.
test.each([{}, []])("nobody is signed in whom the server calls %j", async (nobody) => {
  getWhoami.mockResolvedValue(answer({ ...offer("zarn"), customer: nobody as WhoamiData["customer"] }));
  expect(await load()).toBe("success");
  expect(appStore.getState()?.whoami.data?.customer).toBeUndefined();
});

describe("the position", () => {
  test("goes along when the app starts, in whole units rounded down", async () => {
    // Times 10,000,000 these are 251234567.8 and -551234567.1. Rounding down takes the negative
    // one away from zero, to -551234568, where cutting off the decimals would give -551234567.
    phone.location.getCurrentPosition.mockResolvedValueOnce({
      coords: { latitude: 25.12345678, longitude: -55.12345671 },
      timestamp: 0,
    });
    await load(true);
    expect(getWhoami).toHaveBeenCalledWith({
      experience: "food",
      select_nearby: 1,
      lat: 251234567,
      lng: -551234568,
    });
  });

  test("is not waited for longer than a second", async () => {
    // This promise never settles, so the load can only end if the time limit is kept without the
    // platform's help. The query is then empty.
    phone.location.getCurrentPosition.mockReturnValueOnce(new Promise(() => {}));
    const start = Date.now();
    expect(await load(true)).toBe("success");
    expect(Date.now() - start).toBeLessThan(3000);
    expect(getWhoami).toHaveBeenCalledWith({});
  });

  test("is asked for only then", async () => {
    await load();
    expect(phone.location.getCurrentPosition).not.toHaveBeenCalled();
  });
});

describe("the grocery marketplace", () => {
  // Runs after the outer setup, so it replaces the marketplace and the offer that were set there.
  beforeEach(async () => {
    await Marketplace.setMarketplace("daily");
    getWhoami.mockResolvedValue(answer(offer("zarn", "daily")));
  });

  test("adds its own settings to its configuration, which give way", async () => {
    await load();
    // Version 7 from the grocery settings wins over version 1 of the configuration, while the care
    // number, which only the configuration has, stays.
    expect(appStore.getState()?.settings).toMatchObject({ version: 7, customerCareNumber: "daily" });
  });

  test("does not load without them", async () => {
    // Both requests are awaited together, so one failure fails the load even though the whoami
    // answer itself is good.
    getGrocerySettings.mockRejectedValueOnce(new Error("down"));
    expect(await load()).toBe("failure");
    expect(appStore.getState()?.whoami.status).toBe(RequestState.ERROR);
  });
});

describe("a marketplace that is not offered", () => {
  test("gives way to the first that can be entered", async () => {
    await Marketplace.setMarketplace("daily");
    // "velmar" comes first but can't be entered, so the choice falls on "food", the next in the
    // order of the offer.
    getWhoami.mockResolvedValueOnce(answer(offer("velmar", "food", "zarn")));
    expect(await load()).toBe("neither");
    expect(Marketplace.getSelectedMarketplace()).toBe("food");
    expect(connections.rerender).toHaveBeenCalledWith(expect.objectContaining({ loadWhoami: true }));
  });

  test("is not gone back to when its successor isn't offered either", async () => {
    getWhoami.mockResolvedValueOnce(answer(offer("food")));
    await load();
    expect(Marketplace.getSelectedMarketplace()).toBe("food");
    // Without this, the rerender of the first move would end the next wait early and break the
    // last expectation.
    connections.rerender.mockClear();
    // By now both "zarn" and "food" have been left, so an offer of "zarn" alone leaves no target.
    getWhoami.mockResolvedValueOnce(answer(offer("zarn")));
    await load();
    expect(renderFatalErrorScreen).toHaveBeenCalled();
    expect(connections.rerender).not.toHaveBeenCalled();
  });

  test.each([
    ["none", offer()],
    ["only unknown ones", offer("books")],
    ["only one that can't be entered", offer("velmar")],
  ])("with %s left ends in an error with a retry", async (_, whoami) => {
    getWhoami.mockResolvedValueOnce(answer(whoami));
    expect(await load()).toBe("neither");
    expect(renderFatalErrorScreen).toHaveBeenCalledWith("E00_NO_EXPERIENCE_AVAILABLE", expect.any(Function));
    // Calls the retry that was handed to the error screen. The single rerender shows that none
    // came before it.
    renderFatalErrorScreen.mock.lastCall?.[1]();
    await vi.waitFor(() => expect(connections.rerender).toHaveBeenCalledTimes(1));
  });
});

test("an answer for the marketplace that the customer has left is asked for anew", async () => {
  // The promise below runs its executor as it is made, so the real resolver is in place before the
  // load begins.
  let arrive = (_answer: ReturnType<typeof answer<WhoamiData>>) => {};
  getWhoami.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)) as never);
  getWhoami.mockResolvedValue(answer(offer("zarn", "daily")));
  const end = load();
  await Marketplace.setMarketplace("daily");
  // Three marketplaces mark the outdated answer and two the fresh one, so the names at the end
  // show which was stored. Version 7 shows that the second round also asked for the grocery
  // settings, which "zarn" doesn't need.
  arrive(answer(offer("zarn", "daily", "food")));
  expect(await end).toBe("success");
  expect(appStore.getState()?.whoami.data?.experiences?.map(({ name }) => name)).toEqual(["zarn", "daily"]);
  expect(appStore.getState()?.settings.version).toBe(7);
});

test("missing marketplaces and tests count for nothing", async () => {
  const whoami = {
    experiences: [null, { name: "zarn", config: { ab_tests: { a: null, b: { variant_nr: 2 } } } }],
  };
  getWhoami.mockResolvedValue(answer(whoami as unknown as WhoamiData));
  expect(await load()).toBe("success");
  expect(ExperienceUtil.getAbTestData(appStore.getState()?.whoami.data)).toEqual({ b: { variant_nr: 2 } });
  expect(appStore.getState()?.settings.abTests).toEqual({ b: { variant_nr: 2 } });
});

test("the requests go with the answer's place, and keep theirs where it names none", async () => {
  const answerPlace = (selectedPin: object) => {
    const experiences = offer("zarn").experiences?.map((one) => ({
      ...one,
      selectedAddress: {},
      selectedPin,
    }));
    getWhoami.mockResolvedValueOnce(answer({ experiences }));
  };
  appStore.dispatch(WhoamiActions.setWhoamiPin());
  answerPlace({ lat: 1, lng: 2, area: "Corniche" });
  await load();
  expect(getLatLng()).toEqual({ lat: 1, lng: 2 });
  // An empty list names no place, so no new pin is set and the former one stays.
  answerPlace([]);
  await load();
  expect(getLatLng()).toEqual({ lat: 1, lng: 2 });
});

test("a change of what is offered rebuilds the root, except for the first location's map", async () => {
  await load();
  getWhoami.mockResolvedValue(answer(offer("zarn", "food")));
  // The smaller offer is stored but not acted on. The next load is compared with these two
  // marketplaces, not with the first three.
  await load(false, true);
  expect(connections.rerender).not.toHaveBeenCalled();
  getWhoami.mockResolvedValue(answer(offer("zarn")));
  await load();
  expect(connections.rerender).toHaveBeenCalledTimes(1);
});

test("a failed refresh keeps the last answer", async () => {
  await load();
  getWhoami.mockRejectedValueOnce(new Error("down"));
  expect(await load()).toBe("failure");
  expect(appStore.getState()?.whoami.data?.experiences).toHaveLength(3);
});
