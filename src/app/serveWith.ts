import type { UnknownAction } from "redux";
import { type MulticastChannel, runSaga, stdChannel } from "redux-saga";
import { call, delay } from "redux-saga/effects";
import { platform } from "../../platform";
import type { AppStore } from "../store/appStore";

type Saga = () => Generator;

/** Serves the requests to one slice. Its code may come with the first action of the slice. */
export interface Worker {
  actions: Readonly<Record<string, string>>;
  load: () => Saga | Promise<Saga>;
}

const LONGEST_PAUSE = 30_000;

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

/** Over the network code may fail to come: then it is asked for again, less and less often. */
async function loadAgain(load: Worker["load"], pause = 1000): Promise<Saga> {
  await new Promise<void>((resolve) => setTimeout(resolve, pause));
  try {
    return await load();
  } catch {
    return loadAgain(load, Math.min(2 * pause, LONGEST_PAUSE));
  }
}

/** Answers what hands the worker each action. While its code is on the way, they wait for it in their order. */
export function serveWith({ actions, load }: Worker, store: AppStore): (action: UnknownAction) => void {
  const requests = new Set(Object.values(actions));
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
  const start = () => {
    const saga = load();
    if (saga instanceof Promise) void saga.catch(() => loadAgain(load)).then(run);
    else run(saga);
  };
  return (action) => {
    if (channel) channel.put(action);
    else if (waiting.length > 0) waiting.push(action);
    else if (requests.has(action.type)) {
      waiting.push(action);
      start();
    }
  };
}
