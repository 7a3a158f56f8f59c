/*
 * Keeps which popup shows in the instant catalog's listings, what it contains, and how many of
 * them a listing has shown. A request opens the place under a row at once and marks it as loading;
 * success fills it and raises the listing's count, and failure closes it. The counts lie in
 * plpPopupsMap by the listing's catId and outlast a single popup, until the listing is removed or
 * the store is reset. The floating overlay's visibility is a flag of its own that the popup's
 * actions don't touch.
 */
import type { UnknownAction } from "redux";
import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import { StoreActionTypes } from "../../../src/store/StoreActions";
import type { InstantCatalogActions } from "./InstantCatalogActions";

interface Popups {
  /**
   * Raised when content has arrived, so a popup that fails to load uses up nothing.
   */
  popupsSeen?: number;
  /**
   * Stored for readers of the state; the reducer itself doesn't compare it with popupsSeen.
   */
  maxPopups?: number;
}

export interface InstantCatalogState {
  /** The listing row under which the popup of an added product shows; -1 for none. */
  visiblePopupModuleIndex: number;
  /** The load of a listing that shows it. */
  visibleCatId: string;
  plpPopupsMap: Readonly<Record<string, Popups | undefined>>;
  popupIsLoading: boolean;
  /** The popup's content; empty for none. */
  postATCCMS: Partial<CmsModuleItem>;
  isFloatingOverlayVisible: boolean;
}

declare module "../../../src/store/AppState" {
  interface AppState {
    instantCatalog: InstantCatalogState;
  }
}

const initialState: InstantCatalogState = {
  visiblePopupModuleIndex: -1,
  visibleCatId: "",
  plpPopupsMap: {},
  popupIsLoading: false,
  postATCCMS: {},
  isFloatingOverlayVisible: false,
};

/**
 * Row and content go together, so that no content is left behind for a row that is closed.
 */
const nothingShown = { visiblePopupModuleIndex: -1, postATCCMS: {} };

type Action =
  | ReturnType<(typeof InstantCatalogActions)[keyof typeof InstantCatalogActions]>
  | { type: typeof StoreActionTypes.STORE_RESET_ALL };

export function instantCatalogReducer(state = initialState, unknown: UnknownAction): InstantCatalogState {
  // The reducer is handed the actions of the whole store. The cast lets the switch narrow the
  // known ones; the others fall to the default, which returns the same state object.
  const action = unknown as Action;
  const { plpPopupsMap } = state;
  // Merges into the listing's entry and leaves other listings as they are. With { popupsSeen: 1,
  // maxPopups: 3 } stored, { popupsSeen: 2 } gives { popupsSeen: 2, maxPopups: 3 }. It also works
  // for a listing without an entry, since spreading undefined adds nothing.
  const withPopups = (catId: string, popups: Popups) => ({
    plpPopupsMap: { ...plpPopupsMap, [catId]: { ...plpPopupsMap[catId], ...popups } },
  });
  switch (action.type) {
    case "INSTANT_CATALOG_INSERT_POPUP_CATID_PAIR": {
      const { catId, maxPopups } = action;
      return { ...state, ...nothingShown, ...withPopups(catId, { popupsSeen: 0, maxPopups }) };
    }
    case "INSTANT_CATALOG_UPDATE_POPUP_CATID_PAIR": {
      const { catId, popupsSeen, maxPopups } = action;
      // Fields that weren't given must be absent and not undefined, because an undefined one would
      // overwrite the stored value in the merge. The test is against null, so 0 passes.
      const popups = { ...(popupsSeen != null && { popupsSeen }), ...(maxPopups != null && { maxPopups }) };
      return { ...state, ...withPopups(catId, popups) };
    }
    case "INSTANT_CATALOG_REMOVE_POPUP_CATID_PAIR": {
      // Takes the key out by copying the rest, as the map in the state must not be changed in
      // place.
      const { [action.catId]: _left, ...others } = plpPopupsMap;
      return { ...state, ...nothingShown, visibleCatId: "", plpPopupsMap: others };
    }
    case "GET_POST_ATC_POPUP_CMS": {
      const { catId, moduleIndex } = action;
      // postATCCMS isn't emptied here: until the answer comes it may hold the previous popup's
      // content, and popupIsLoading tells the two apart.
      return {
        ...state,
        visiblePopupModuleIndex: moduleIndex,
        visibleCatId: catId,
        popupIsLoading: true,
      };
    }
    case "GET_POST_ATC_POPUP_CMS_SUCCESS": {
      const { catId, postATCCMS } = action;
      // Counted from the state at the time of the answer. A listing without a count starts from 0
      // and so gets 1.
      const popupsSeen = (plpPopupsMap[catId]?.popupsSeen ?? 0) + 1;
      return { ...state, popupIsLoading: false, postATCCMS, ...withPopups(catId, { popupsSeen }) };
    }
    case "GET_POST_ATC_POPUP_CMS_FAILURE":
      return { ...state, ...nothingShown, visibleCatId: "", popupIsLoading: false };
    case "INSTANT_CATALOG_SET_FLOATING_OVERLAY_VISIBILITY":
      return { ...state, isFloatingOverlayVisible: action.isVisible };
    case StoreActionTypes.STORE_RESET_ALL:
      return initialState;
    default:
      return state;
  }
}
