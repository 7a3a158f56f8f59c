/*
 * Follows one express order through the order and customer endpoints while the clock is moved by
 * hand. Before each test the clock is set, a customer signs in and the express order is picked
 * from the order list, so the tests share only its numbers. Progress comes from moving the time
 * between requests, never from waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { kilometresBetween, toDegrees } from "../geography";
import { type Asked, ask } from "../testing";

const minute = 60_000;
const account = { email: "layla@mail.example", password: "sunny-day-7" };
const get = (path: string, asked?: Asked) => ask(`/_svc/order/api/v2/${path}`, asked);

let express: { orderNr: string; shipmentNr: string };
beforeEach(async () => {
  // Only Date is faked, so real timers keep running and the awaited requests can finish.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-23T09:00:00Z") });
  await ask("/_svc/customer-v1/auth/signin", { method: "POST", body: account });
  const { dataGroups } = (await get("orders")).data;
  express = dataGroups[0].data.find(({ type }: { type?: string }) => type === "dartex");
});
afterEach(() => vi.useRealTimers());

test("the driver of an express order comes nearer until it is there, and is followed no longer", async () => {
  const live = `live-track/shipment/${express.shipmentNr}`;
  const away = async () => {
    const { rider, customer } = (await get(live)).data;
    return kilometresBetween(toDegrees(rider), toDegrees(customer));
  };
  const first = await away();
  // The faked clock stands still between jumps, so they add up: 09:03 here, and 09:08 after the
  // next one.
  vi.setSystemTime(Date.now() + 3 * minute);
  expect(await away()).toBeLessThan(first);
  vi.setSystemTime(Date.now() + 5 * minute);
  expect((await get(live)).status).toBe(404);
  const { data } = await get(`track/shipment/${express.shipmentNr}`);
  // The order of the keys counts in this comparison, so trackActions has to put the summary first.
  expect(Object.keys(data.actions)).toEqual(["view_order_summary", "proof_of_delivery"]);
});

test("an express order on its way can't be cancelled", async () => {
  const shipment = `shipment/${express.shipmentNr}`;
  // Asking whether it can be cancelled and really cancelling must refuse alike.
  expect((await get(`${shipment}/cancellable`)).status).toBe(409);
  const body = { reasonCode: "mind", customerReason: "" };
  expect((await get(`${shipment}/cancel`, { method: "POST", body })).status).toBe(409);
});

test("a parcel's way grows with time, the latest last", async () => {
  const statuses = async () => {
    const { data } = await ask(`/_svc/customer-v1/customer/shipments/${express.shipmentNr}`);
    return data.track.map(({ status }: { status: string }) => status);
  };
  expect(await statuses()).toEqual(["pkg_ready", "pkg_transit", "pkg_arrive_FDC", "OFD"]);
  vi.setSystemTime(Date.now() + 7 * minute);
  expect((await statuses()).at(-1)).toBe("delivered");
});
