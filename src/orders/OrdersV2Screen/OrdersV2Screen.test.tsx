import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ApiClient } from "../../api/ApiClient";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import type { OrderListData } from "../OrderData";
import { OrdersV2Screen } from "./OrdersV2Screen";

const trackPage = vi.spyOn(AnalyticsZAT, "trackPage").mockImplementation(() => undefined);
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
let asked: unknown[];
let count: number;

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  asked = [];
  count = ApiClient.interceptors.request.use((request) => {
    asked.push(request.params?.year);
    return request;
  });
});
afterEach(() => {
  ApiClient.interceptors.request.eject(count);
  vi.useRealTimers();
});

const shirt = { title: "Linen shirt", quantity: 2, reviews: { entries: [] } };
const phone = { title: "Phone", quantity: 1 };
const list: OrderListData = {
  dataGroups: [
    {
      dataGroup: "processing",
      title: "In progress",
      itemCount: 3,
      data: [
        { orderNr: "N1", status: { highStatusCode: "packed" }, items: [shirt] },
        { orderNr: "N2", status: { highStatusCode: "confirmed" }, items: [phone] },
      ],
    },
    { dataGroup: "completed", title: "Completed", itemCount: 0, data: [{ orderNr: "N3", items: [phone] }] },
  ],
  filters: {
    year: [
      { key: "recent", name: "Last 3 months" },
      { key: "2025", name: "2025" },
    ],
  },
};
const settle = (time = 0) => act(() => vi.advanceTimersByTimeAsync(time));

async function open(answer: unknown) {
  const server = fakeServer({ "v2/orders": answer });
  const navigator = fakeNavigator();
  render(
    <Provider store={configureStore()}>
      <OrdersV2Screen navigator={navigator} />
    </Provider>,
  );
  await settle();
  return { server, navigator };
}

test("what is open is listed and counted once, and asked for again by the year that is shown", async () => {
  await open({ ...list, metadata: { pageRefreshSec: 20 } });
  expect(screen.getByText("N1")).toBeDefined();
  expect(screen.queryByText("Completed")).toBeNull();
  await settle(21_000);
  expect(asked).toEqual([undefined, "recent"]);
  expect(trackPage).toHaveBeenCalledExactlyOnceWith(
    "order_listing",
    expect.objectContaining({ pc: 2, cc: 1, oc: 0, ipc: 3, cb: false }),
  );
});

test.each([
  ["SHIRT", ["N1"], true],
  ["object", [], false],
])("a search for %s finds %j", async (query, found, fb) => {
  await open(list);
  fireEvent.change(screen.getByPlaceholderText("Find an item"), { target: { value: query } });
  await settle(300);
  expect(["N1", "N2"].filter((number) => screen.queryByText(number))).toEqual(found);
  expect(track).toHaveBeenCalledExactlyOnceWith("search_order_listing", { fb, fv: query });
  expect(screen.getByPlaceholderText("Find an item")).toBeDefined();
});

test("two fingers on two orders open one", async () => {
  const { navigator } = await open(list);
  for (const number of ["N1", "N2"]) fireEvent.click(screen.getByText(number));
  expect(navigator.push).toHaveBeenCalledOnce();
});

test("a list that failed to load again comes back by itself", async () => {
  const { server, navigator } = await open({ ...list, metadata: { pageRefreshSec: 20 } });
  server.replies["v2/orders"] = new Refused("Busy", 500);
  await settle(21_000);
  expect(screen.getByText("N1")).toBeDefined();

  fireEvent.click(screen.getByRole("button", { name: /^Period/ }));
  const [{ passProps }] = navigator.showOverlay.mock.lastCall as [
    { passProps: { onSelectValue: (value: string, index: number) => void } },
  ];
  act(() => passProps.onSelectValue("2025", 1));
  await settle();
  expect(screen.queryByText("N1")).toBeNull();
  server.replies["v2/orders"] = list;
  await settle(21_000);
  expect(screen.getByText("N1")).toBeDefined();
  expect(asked.at(-1)).toBe("2025");
});
