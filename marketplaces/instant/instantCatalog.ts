import { names } from "../../src/store/names";
import { resettable } from "../../src/store/resettable";

export interface InstantCatalogState {
  /** The listing row under which the pop-up of an added product shows; -1 for none. */
  visiblePopupModuleIndex: number;
  visibleCatId: string;
  plpPopupsMap: Readonly<Record<string, { popupsSeen?: number; maxPopups?: number }>>;
  popupIsLoading: boolean;
  postATCCMS: object;
  isFloatingOverlayVisible: boolean;
}

declare module "../../src/store/AppState" {
  interface AppState {
    instantCatalog: InstantCatalogState;
  }
}

export const InstantCatalogActionTypes = names("GET_POST_ATC_POPUP_CMS");

export const InstantCatalogActions = {
  /** Asks for what goes with a product that was just added from the row at `moduleIndex`. */
  getPostATCPopupCMS: (
    catId: string,
    moduleIndex: number,
    postATCCMSReqData: { sku: string; quantity: number; canonicalUrl?: string },
  ) => ({ type: InstantCatalogActionTypes.GET_POST_ATC_POPUP_CMS, catId, moduleIndex, postATCCMSReqData }),
};

export const instantCatalogReducer = resettable<InstantCatalogState>({
  visiblePopupModuleIndex: -1,
  visibleCatId: "",
  plpPopupsMap: {},
  popupIsLoading: false,
  postATCCMS: {},
  isFloatingOverlayVisible: false,
});
