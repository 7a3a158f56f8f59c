import { configureStore as createStore, Tuple } from "@reduxjs/toolkit";
import { combineReducers } from "redux";
import createSagaMiddleware from "redux-saga";
import { all, call, delay, spawn } from "redux-saga/effects";
import { platform } from "../../platform";
import type { AppState } from "../store/AppState";
import type { AppStore } from "../store/appStore";
import { slices } from "./slices";
import { workers } from "./workers";

export const rootReducer = combineReducers(slices);

/** A worker that fails is reported and starts again; the others never notice. */
function* keepRunning(worker: () => Generator) {
  while (true) {
    try {
      yield call(worker);
      return;
    } catch (error) {
      platform.crashReporter.captureException(error);
      // A worker that fails at once, every time, must not hold up the thread.
      yield delay(0);
    }
  }
}

export function* rootSaga() {
  yield all(workers.map((worker) => spawn(keepRunning, worker)));
}

export function configureStore(preloadedState?: Partial<AppState>): AppStore {
  const sagaMiddleware = createSagaMiddleware();
  const store = createStore({
    reducer: rootReducer,
    preloadedState,
    // Actions carry callbacks, so the toolkit's own checks don't fit.
    middleware: () => new Tuple(sagaMiddleware),
    devTools: false,
  });
  sagaMiddleware.run(rootSaga);
  return store;
}
