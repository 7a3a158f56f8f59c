/*
 * Draws `ModuleRows` with one product carousel outside any list, and checks that the fetched
 * product shows although nothing reports the row as visible.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { settle, show } from "../../../shell/testing/showScreen";
import { registerModules } from "../moduleTable";
import { modules } from "../products/modules";
import { ModuleRows } from ".";

test("products are drawn although no list says that their row is seen", async () => {
  const row = { type: "productCarousel", productUrl: "/free-delivery" };
  const hit = { sku: "Z1", name: "Lamp", price: 5 };
  registerModules(modules);
  await show(
    <ModuleRows page={{ data: [{ modules: [row] }] }} navigator={fakeNavigator()} canonicalUrl="/zarnone" />,
    { answers: { "free-delivery": { hits: [hit] } } },
  );
  // `getByText` looks just once and throws when it finds nothing, so the product has to be drawn
  // by then.
  await settle(500);
  expect(screen.getByText("Lamp")).toBeTruthy();
});
