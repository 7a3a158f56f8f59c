/*
 * Renders the first checkout with a faked preview answer and checks that the estimated delivery of
 * an item shows, both alone and inside a bundle, which take different branches in OrderLine.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { showScreen } from "../../shell/testing/showScreen";
import CheckoutScreen from "./CheckoutScreen";

const kettle = { offerCode: "o1", title: "Kettle", estimatedDelivery: "Get it tomorrow" };

test.each<[string, object]>([
  ["product", kettle],
  ["bundle", { kind: "bundle", bundleCode: "b1", items: [kettle] }],
])("the first checkout says when a %s comes", async (_, item) => {
  await showScreen(CheckoutScreen, {}, { answers: { "v1/preview": { items: [item] } } });
  expect(await screen.findByText(/tomorrow/)).toBeTruthy();
});
