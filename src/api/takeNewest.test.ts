/*
 * Runs `takeNewest` in a bare saga on a channel of its own. Each case puts one action between a
 * first load and its answer, then checks what was stored.
 */
import { runSaga, stdChannel } from "redux-saga";
import { call } from "redux-saga/effects";
import { expect, test } from "vitest";
import { type Keep, takeNewest } from "./takeNewest";

test.each([
  ["a newer load", { type: "GET", id: 2 }, [2]],
  ["a sign-out", { type: "CUSTOMER_SIGN_OUT_SUCCESS" }, []],
  ["a reset of the store", { type: "STORE_RESET_ALL" }, []],
  ["a change", { type: "CHANGED" }, []],
  ["nothing", { type: "OTHER" }, [1]],
])("an answer that comes after %s", async (_, between, stored) => {
  const answers: Record<number, () => void> = {};
  const kept: unknown[] = [];
  const calledBack: number[] = [];
  const channel = stdChannel();
  function* load({ id }: { type: "GET"; id: number }, keep: Keep) {
    // The load hangs here until the test calls the resolver filed under its id.
    yield call(() => new Promise<void>((resolve) => Object.assign(answers, { [id]: resolve })));
    yield keep({ type: "GOT", id });
    calledBack.push(id);
  }
  const dispatch = (action: { type: string; id?: number }) => {
    if (action.type === "GOT") kept.push(action.id);
  };
  runSaga({ channel, dispatch }, function* () {
    yield takeNewest("GET", load, ["CHANGED"]);
  });
  channel.put({ type: "GET", id: 1 });
  channel.put(between);
  // Where no second load ran, nothing is filed under 2 and the call is skipped.
  answers[2]?.();
  answers[1]?.();
  // The saga goes on in microtasks, so it needs a few turns before the expectations.
  await Promise.resolve();
  await Promise.resolve();
  await Promise.resolve();
  expect(kept).toEqual(stored);
  expect(calledBack).toContain(1);
});
