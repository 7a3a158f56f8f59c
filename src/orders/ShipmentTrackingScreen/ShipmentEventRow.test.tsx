/*
 * Renders one event at a time, as both the newest and the oldest, and looks for each text listed
 * beside it.
 */
import { render, screen } from "@testing-library/react";
import { beforeEach, expect, test } from "vitest";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { ShipmentEventRow } from "./ShipmentEventRow";

beforeEach(() => I18n.configure(...texts));

// The cases cover a delivery with and without a place, an empty place, a formatted time, and a
// status without a text of its own, which is shown as it came.
test.each([
  [{ status: "delivered" }, ["With you", "Delivered"]],
  [{ status: "delivered", location: "Lobby" }, ["Lobby", "Delivered"]],
  [{ status: "Delivered", location: "" }, ["Delivered"]],
  [
    { status: "OFD", location: "Marina", timestamp: "2026-12-23T09:05:00" },
    ["Dec 23, 2026 at 09:05", "Marina"],
  ],
  [{ status: "customs_hold", location: "Airport" }, ["Airport", "customs_hold"]],
])("%o says where the parcel is", (event, shown) => {
  render(<ShipmentEventRow event={event} isCurrent isLast />);
  for (const text of shown) expect(screen.getByText(text)).toBeDefined();
});
