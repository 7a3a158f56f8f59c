/*
 * Tests how loadTracking follows the redirects of a server: to a shipment, round in circles, and
 * out to another list. `redirecting` puts an adapter in front of the fake server's that answers
 * chosen addresses with a 302, and leaves other requests to the fake.
 */
import { expect, test } from "vitest";
import { fakeServer, Refused } from "../../shell/testing/fakeServer";
import { ApiClient } from "../api/ApiClient";
import { loadTracking } from "./loadTracking";

/** A server that sends whoever asks for one of these on to the next. */
function redirecting(to: Record<string, object>) {
  const server = fakeServer({});
  // Read after fakeServer has run, so that requests without a redirect go to the adapter that is
  // in place by then.
  const answer = ApiClient.defaults.adapter as (request: { url?: string }) => Promise<unknown>;
  ApiClient.defaults.adapter = (async (request: { url?: string }) => {
    const found = Object.entries(to).find(([end]) => request.url?.endsWith(end))?.[1];
    if (!found) return answer(request);
    // A redirected request doesn't get to the adapter below, so it is noted here; the test of the
    // circle counts these.
    server.asked.push(`${request.url}`);
    throw Object.assign(new Error(), { response: { status: 302, data: { data: found } } });
  }) as typeof ApiClient.defaults.adapter;
  return server;
}

test.each(["N1", null])(
  "an item that now comes in a shipment keeps its order, named again: %s",
  async (order_nr) => {
    // With null the number that was asked with, N1, has to survive the redirect.
    redirecting({ "item/I1": { redirect_type: "shipment_redirect", order_nr, shipment_nr: "S1" } });
    expect(await loadTracking({ orderNumber: "N1", itemNumber: "I1" })).toEqual({ order: { orderNr: "N1" } });
  },
);

test("a server that sends in circles is left after a few rounds", async () => {
  const server = redirecting({ "shipment/S1": { redirect_type: "shipment_redirect", shipment_nr: "S1" } });
  await expect(loadTracking({ shipmentNumber: "S1" })).rejects.toThrow();
  // The first request and five followed redirects make six; the sixth 302 is thrown on.
  expect(server.asked).toHaveLength(6);
});

test("a finished order leads back to the list, and a refusal stays one", async () => {
  redirecting({ "order/N1": { redirect_type: "order_list_completed" } });
  expect(await loadTracking({ orderNumber: "N1" })).toEqual({ leaveFor: "order_list_completed" });
  fakeServer({ "order/N1": new Refused("Not yours", 403) });
  await expect(loadTracking({ orderNumber: "N1" })).rejects.toMatchObject({ response: { status: 403 } });
});
