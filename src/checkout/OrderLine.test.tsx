import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { showScreen } from "../../shell/testing/showScreen";
import CheckoutScreen from "./CheckoutScreen";

test("the first checkout says when each product comes", async () => {
  const items = [
    { offerCode: "o1", title: "Kettle", estimatedDelivery: "Get it tomorrow" },
    { kind: "bundle", bundleCode: "b1", items: [{ offerCode: "o2", estimatedDelivery: "Get it on Monday" }] },
  ];
  await showScreen(CheckoutScreen, {}, { answers: { "v1/preview": { items } } });
  expect(await screen.findByText(/tomorrow/)).toBeTruthy();
  expect(screen.getByText(/on Monday/)).toBeTruthy();
});
