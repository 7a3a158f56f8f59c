/*
 * Builds the full store in one step from all slices and workers, waiting during import for the
 * workers that load lazily.
 */
import { combineReducers } from "redux";
import type { AppState } from "../store/AppState";
import type { AppStore } from "../store/appStore";
import { createStore } from "./createStore";
import { firstWorkers } from "./first";
import { slices } from "./slices";
import { workers } from "./workers";
import "./lateParts";

export const rootReducer = combineReducers(slices);

/**
 * The wait sits at the top level so that `configureStore` itself can stay synchronous.
 */
const ready = await Promise.all(
  workers.map(async (worker) =>
    "load" in worker ? { actions: worker.actions, saga: await worker.load() } : worker,
  ),
);

/** The complete store from the start, for tests: no code is on the way. */
export const configureStore = (preloadedState?: Partial<AppState>): AppStore =>
  createStore({ slices, workers: [...firstWorkers, ...ready] }, preloadedState).store;
