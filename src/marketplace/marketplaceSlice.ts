/*
 * Keeps in the store which marketplace is selected, which one came before it, and whose tabs the
 * common tab set shows. Two action creators feed one reducer, and each action changes its own
 * fields and leaves the rest as they were. The slice extends `AppState` by declaration, so its
 * readers get the type without importing it from here.
 */
import type { UnknownAction } from "redux";
import { names } from "../store/names";

export interface MarketplaceState {
  /**
   * Undefined until the first switch, whereas the previous one starts as an empty string.
   */
  selectedMarketplace?: string;
  prevSelectedMarketplace: string;
  /** Whose tabs the common tab set shows. */
  selectedMarketplaceInCommonBottomTab?: string;
}

declare module "../store/AppState" {
  interface AppState {
    marketplace: MarketplaceState;
  }
}

export const MarketplaceActionTypes = names(
  "SET_SELECTED_MARKETPLACE",
  "SET_SELECTED_MARKETPLACE_IN_COMMON_BOTTOM_TAB",
);

export const MarketplaceActions = {
  setActiveMarketplace: (selectedMarketplace: string, prevSelectedMarketplace: string) => ({
    type: MarketplaceActionTypes.SET_SELECTED_MARKETPLACE,
    selectedMarketplace,
    prevSelectedMarketplace,
  }),
  setSelectedMarketplaceInCommonBottomTab: (selectedMarketplaceInCommonBottomTab: string) => ({
    type: MarketplaceActionTypes.SET_SELECTED_MARKETPLACE_IN_COMMON_BOTTOM_TAB,
    selectedMarketplaceInCommonBottomTab,
  }),
};

type Action = ReturnType<(typeof MarketplaceActions)[keyof typeof MarketplaceActions]>;

/** Survives a store reset: the reset belongs to the switch that these values describe. */
export function marketplaceReducer(
  state: MarketplaceState = { prevSelectedMarketplace: "" },
  unknownAction: UnknownAction,
): MarketplaceState {
  // The cast only serves the type narrowing below: actions of other slices arrive here too and
  // must fall through to `default`.
  const action = unknownAction as Action;
  switch (action.type) {
    case MarketplaceActionTypes.SET_SELECTED_MARKETPLACE:
      return {
        ...state,
        selectedMarketplace: action.selectedMarketplace,
        prevSelectedMarketplace: action.prevSelectedMarketplace,
      };
    case MarketplaceActionTypes.SET_SELECTED_MARKETPLACE_IN_COMMON_BOTTOM_TAB:
      return {
        ...state,
        selectedMarketplaceInCommonBottomTab: action.selectedMarketplaceInCommonBottomTab,
      };
    default:
      return state;
  }
}
