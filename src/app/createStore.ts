import { configureStore, Tuple } from "@reduxjs/toolkit";
import { combineReducers, type Middleware, type Reducer, type UnknownAction } from "redux";
import type { AppState } from "../store/AppState";
import type { AppStore } from "../store/appStore";
import { serveWith, type Worker } from "./serveWith";

export type Slices = { [Name in keyof AppState]: Reducer<AppState[Name]> };

export interface StoreParts {
  slices: Partial<Slices>;
  workers: readonly Worker[];
}

/** Those of only a part of the slices have no type of their own: what the start reads is there. */
const combine = (slices: Partial<Slices>) => combineReducers(slices as Slices);

/**
 * The store, and a way to complete it. What the features bring comes after the first home. Until then all actions are
 * kept: the late slices catch up with them, and the late workers serve them in their order.
 */
export function createStore(first: StoreParts, preloadedState?: Partial<AppState>) {
  const serving: ((action: UnknownAction) => void)[] = [];
  let missed: UnknownAction[] = [];
  let isComplete = false;

  const serve: Middleware = () => (next) => (action) => {
    const result = next(action);
    if (!isComplete) missed.push(action as UnknownAction);
    for (const take of serving) take(action as UnknownAction);
    return result;
  };
  const store: AppStore = configureStore({
    reducer: combine(first.slices),
    preloadedState,
    // Actions carry callbacks, so the toolkit's own checks don't fit.
    middleware: () => new Tuple(serve),
    devTools: false,
  });
  const start = (workers: readonly Worker[]) => workers.map((worker) => serveWith(worker, store));
  serving.push(...start(first.workers));

  const complete = ({ slices, workers }: StoreParts): void => {
    if (isComplete) return;
    isComplete = true;
    const actions = missed;
    missed = [];
    const all = combine({ ...first.slices, ...slices });
    const late = actions.reduce<AppState | undefined>(combine(slices), undefined);
    store.replaceReducer((state, action) => all({ ...late, ...state } as AppState, action));
    const takers = start(workers);
    for (const action of actions) for (const take of takers) take(action);
    serving.push(...takers);
  };
  return { store, complete };
}
