import { resettable } from "../store/resettable";

export interface SearchState {
  recentSearches: readonly unknown[];
  /** What the search screen shows before anything is typed. */
  presearchCMS: readonly unknown[];
  presearchCMSFood: readonly unknown[];
}

declare module "../store/AppState" {
  interface AppState {
    search: SearchState;
  }
}

export const searchReducer = resettable<SearchState>(
  { recentSearches: [], presearchCMS: [], presearchCMSFood: [] },
  ({ presearchCMS, presearchCMSFood }) => ({ presearchCMS, presearchCMSFood }),
);
