/*
 * Gives the store a place for the instant account's settings and an action that asks for them.
 * Until settings are stored, both promoted entries are there with empty strings, so a reader can
 * reach their fields without checking for a missing object.
 */
import { names } from "../../src/store/names";
import { resettable } from "../../src/store/resettable";

interface PromotedEntry {
  menuItem: { icon: string; title: string };
  bannerImage: string;
  bannerCode: string;
  url: string;
}

export interface InstantConfigState {
  account: {
    referrals: PromotedEntry;
    vip: PromotedEntry;
    additionalMenuItems: readonly unknown[];
    cms: readonly unknown[];
  };
}

declare module "../../src/store/AppState" {
  interface AppState {
    instantConfig: InstantConfigState;
  }
}

export const InstantConfigActionTypes = names("GET_INSTANT_CONFIG");

export const InstantConfigActions = {
  getInstantConfig: () => ({ type: InstantConfigActionTypes.GET_INSTANT_CONFIG }),
};

/**
 * Referrals and VIP start with this same object, so it must not be changed in place.
 */
const noEntry: PromotedEntry = {
  menuItem: { icon: "", title: "" },
  bannerImage: "",
  bannerCode: "",
  url: "",
};

export const instantConfigReducer = resettable<InstantConfigState>({
  account: { referrals: noEntry, vip: noEntry, additionalMenuItems: [], cms: [] },
});
