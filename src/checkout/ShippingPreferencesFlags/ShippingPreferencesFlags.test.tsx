/*
 * Checks which preferences of a placed order are named in each marketplace, given one active and
 * one merely available.
 */
import { render } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Marketplace } from "../../marketplace/Marketplace";
import { ShippingPreferencesFlags } from "./ShippingPreferencesFlags";

// Rows in daily read the platform's views while rendering, even when they end up drawing a still
// image.
beforeEach(() => providePlatform(fakePlatform()));
afterEach(() => vi.restoreAllMocks());

test.each([
  ["zarn", "At the doorOnly once"],
  ["daily", "At the door"],
])("in %s a placed order names %s", (marketplace, text) => {
  // Both questions are mocked, because the component asks them separately: isZarn for what to
  // show, isDaily for how a row looks.
  vi.spyOn(Marketplace, "isZarn").mockReturnValue(marketplace === "zarn");
  vi.spyOn(Marketplace, "isDaily").mockReturnValue(marketplace === "daily");
  const preferences = [
    { code: "door", name: "At the door", status: "active" },
    { code: "once", name: "Only once", status: "available" },
  ] as const;
  // The texts follow each other without a space, so "At the doorOnly once" means two rows.
  expect(render(<ShippingPreferencesFlags preferences={preferences} />).container.textContent).toBe(text);
});
