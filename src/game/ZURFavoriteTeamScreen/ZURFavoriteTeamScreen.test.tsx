/*
 * Runs the team screen against a fake server and a fake navigator, from picking a tile to the
 * answer for the confirmed choice. The tests share `choose`, which goes through the whole flow,
 * and differ in what the server replies and when.
 */
import { act, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { ZURFavoriteTeamScreen } from "./ZURFavoriteTeamScreen";

/**
 * Ids are the array positions, so Waves has id 0. That falsy id must still count as a selection
 * and be sent.
 */
const teams = ["Waves", "Palms", "Stars", "Moons"].map((name, id) => ({ id, name }));

async function choose(reply: unknown) {
  const onSubmit = vi.fn();
  const answers = { teams: { teams }, "favorite-team": reply };
  const shown = await showScreen(ZURFavoriteTeamScreen, { onSubmit }, { answers });
  await press("Waves", "radio");
  await press("Choose this team");
  // The confirmation overlay is not rendered here, so its `onConfirm` is taken from the navigator
  // call and run by hand.
  const opened = shown.navigator.showOverlay.mock.lastCall?.[0] as
    | { passProps: { team: object; onConfirm: () => void } }
    | undefined;
  expect(opened?.passProps.team).toEqual(teams[0]);
  act(() => opened?.passProps.onConfirm());
  await settle();
  return { ...shown, onSubmit };
}

test("a confirmed team is sent, and the screen closes before its opener hears of it", async () => {
  const { server, navigator, onSubmit } = await choose({ result: "Go Waves!" });
  expect(server.bodies.at(-1)).toEqual({ teamId: 0 });
  // Call order numbers are shared by all mocks and start at 1, so the fallback of 0 fails the test
  // if `onSubmit` was never called.
  expect(navigator.dismissModal.mock.invocationCallOrder[0]).toBeLessThan(
    onSubmit.mock.invocationCallOrder[0] ?? 0,
  );
  expect(screen.getByText("Go Waves!")).toBeTruthy();
});

test("a choice that is on its way counts, though the screen has been closed", async () => {
  const slow = later();
  const { unmount, navigator, onSubmit } = await choose(slow.reply);
  unmount();
  await act(async () => slow.answer({}));
  await settle();
  expect(onSubmit).toHaveBeenCalledOnce();
  expect(navigator.dismissModal).not.toHaveBeenCalled();
});

test("a lost answer is asked for once more; a refusal keeps the choice", async () => {
  const replies = [silence, new Refused("Chosen already", 409)];
  const { onSubmit } = await choose(() => replies.shift());
  // An empty list shows that both replies were used: the silence, then the 409 to the repeated
  // request.
  expect(replies).toEqual([]);
  expect(screen.getByText("Chosen already")).toBeTruthy();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByRole("radio", { name: "Waves" }).getAttribute("aria-checked")).toBe("true");
});
