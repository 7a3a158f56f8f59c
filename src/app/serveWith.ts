import type { UnknownAction } from "redux";
import { type MulticastChannel, runSaga, stdChannel } from "redux-saga";
import { call, delay } from "redux-saga/effects";
import { platform } from "../../platform";
import type { AppStore } from "../store/appStore";
import { untilDone } from "../utils/untilDone";

type Saga = () => Generator;

/** Serves the requests to one slice. Its code is there, or comes with the first action of the slice. */
export type Worker = { actions: Readonly<Record<string, string>> } & (
  | { saga: Saga }
  | { load: () => Promise<Saga> }
);

/** A worker that fails is reported and starts again; the others never notice. */
function* keepRunning(saga: Saga) {
  while (true) {
    try {
      yield call(saga);
      return;
    } catch (error) {
      platform.crashReporter.captureException(error);
      // A worker that fails at once, every time, must not hold up the thread.
      yield delay(0);
    }
  }
}

/** Answers what hands the worker each action. While its code is on the way, they wait for it in their order. */
export function serveWith(worker: Worker, store: AppStore): (action: UnknownAction) => void {
  const requests = new Set(Object.values(worker.actions));
  const waiting: UnknownAction[] = [];
  let channel: MulticastChannel<UnknownAction> | undefined;

  const run = (saga: Saga) => {
    const own = stdChannel<UnknownAction>();
    runSaga({ channel: own, dispatch: store.dispatch, getState: store.getState }, keepRunning, saga);
    // What the worker answers meanwhile joins the end of the line.
    for (const action of waiting) own.put(action);
    waiting.length = 0;
    channel = own;
  };
  return (action) => {
    if (channel) channel.put(action);
    else if (waiting.length > 0) waiting.push(action);
    else if (requests.has(action.type)) {
      waiting.push(action);
      if ("saga" in worker) run(worker.saga);
      else void untilDone(worker.load).then(run);
    }
  };
}
