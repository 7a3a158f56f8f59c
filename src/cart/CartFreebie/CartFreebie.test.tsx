/*
 * Renders the gift chooser with one gift and checks that it shows as a radio marked FREE and that
 * pressing it sends its offer code to the fake server.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import type { FreebieChoice } from "../CartData";
import { CartFreebie } from "./CartFreebie";

const mug = { offerCode: "a", title: "Mug", unitPrice: "0.00", originalPrice: "0.00" } as object;

test("the only gift has to be taken, too, and is free", async () => {
  // No selectedOfferCode is set, so the press counts as a new choice.
  const choice: FreebieChoice = { items: [mug] };
  const { server } = await show(<CartFreebie cartFreebie={choice} navigator={fakeNavigator()} />);
  expect(screen.getByRole("radio").textContent).toBe("MugFREE");
  await press(/^Mug/, "radio");
  expect(server.bodies).toContainEqual({ offerCode: "a" });
});
