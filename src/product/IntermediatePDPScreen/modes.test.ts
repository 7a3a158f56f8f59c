/*
 * Checks which delivery rows a hit yields and in what order, and which estimates go into the
 * reports.
 */
import { expect, test } from "vitest";
import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import { estimatesOf, modesOf } from "./modes";

/**
 * An instant alternative counts by its sku, the other two by their sku_config.
 */
const instant = { sku: "i", estimation_text: "in 15 minutes" };
const dartex = { sku_config: "d", offer_code: "od", estimation_text: "today" };
const express = { sku_config: "e", offer_code: "oe", estimation_text: "tomorrow" };

// After the hit come the expected rows; none means an empty list, as for fbz goods with express
// alone. In the last case the empty sku gives no instant row, but the object is there, and that
// keeps dartex off the map.
test.each<[CatalogHit, ...rows: string[]]>([
  [{ flags: ["fbz"], instant, dartex }, "instant", "dartex"],
  [{ instant }, "instant on a map"],
  [{ flags: ["marketplace"], dartex }, "dartex on a map"],
  [{ flags: ["dartex"], instant, express }, "instant", "express"],
  [{ flags: ["dartex"], express }, "express"],
  [{ flags: ["fbz"], express }],
  [{ flags: ["fbz"], instant: { sku: "" }, dartex }, "dartex"],
])("%j offers %s %s", (hit, ...rows) => {
  expect(modesOf(hit).map(({ mode, hasMap }) => (hasMap ? `${mode} on a map` : mode))).toEqual(rows);
});

// The marketplace product's own "Friday" is left out, as only fbz and dartex goods report their
// own date.
test.each<[CatalogHit, object]>([
  [
    { flags: ["fbz"], estimated_delivery_date: "Friday", instant },
    { zarn: "Friday", quickos: "in 15 minutes" },
  ],
  [
    { flags: ["dartex"], estimated_delivery_date: "today", express },
    { zarn: "tomorrow", dartex: "today" },
  ],
  [{ flags: ["marketplace"], estimated_delivery_date: "Friday", dartex }, { dartex: "today" }],
])("%j is reported as %j", (hit, estimates) => {
  expect(estimatesOf(hit)).toEqual(estimates);
});
