/*
 * Checks what a signed-out customer meets on the rewards screen: a way to sign in and a way back.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { SpinTheWheelRewardsScreen } from "./SpinTheWheelRewardsScreen";

test("who has to sign in for the rewards can go back to the wheel instead", async () => {
  const actions = [CustomerActions.signOutSuccess()];
  const { navigator } = await showScreen(SpinTheWheelRewardsScreen, {}, { actions });
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
  // The screen hands SignInFirst a title of its own, so the wheel's wording must not appear.
  expect(screen.queryByText("Sign in to spin the wheel")).toBeNull();
  await press("Back");
  expect(navigator.pop).toHaveBeenCalledOnce();
  // Dismissing the modal would close the wheel too.
  expect(navigator.dismissModal).not.toHaveBeenCalled();
});
