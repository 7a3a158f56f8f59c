import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import type { PostATCCMSRequest } from "./InstantCatalogService";

export const InstantCatalogActionTypes = {
  INSERT_POPUP_CATID_PAIR: "INSTANT_CATALOG_INSERT_POPUP_CATID_PAIR",
  REMOVE_POPUP_CATID_PAIR: "INSTANT_CATALOG_REMOVE_POPUP_CATID_PAIR",
  UPDATE_POPUP_CATID_PAIR: "INSTANT_CATALOG_UPDATE_POPUP_CATID_PAIR",
  GET_POST_ATC_POPUP_CMS: "GET_POST_ATC_POPUP_CMS",
  GET_POST_ATC_POPUP_CMS_SUCCESS: "GET_POST_ATC_POPUP_CMS_SUCCESS",
  GET_POST_ATC_POPUP_CMS_FAILURE: "GET_POST_ATC_POPUP_CMS_FAILURE",
  INSTANT_CATALOG_SET_FLOATING_OVERLAY_VISIBILITY: "INSTANT_CATALOG_SET_FLOATING_OVERLAY_VISIBILITY",
} as const;
const Types = InstantCatalogActionTypes;

/** `catId` names one load of a listing, which may show so many popups of what goes with an added product. */
export const InstantCatalogActions = {
  insertPopupCatIdPair: (catId: string, maxPopups?: number) => ({
    type: Types.INSERT_POPUP_CATID_PAIR,
    catId,
    maxPopups,
  }),
  /** What is left out stays as it is. */
  updatePopupCatIdPair: (catId: string, popupsSeen?: number, maxPopups?: number) => ({
    type: Types.UPDATE_POPUP_CATID_PAIR,
    catId,
    popupsSeen,
    maxPopups,
  }),
  removePopupCatIdPair: (catId: string) => ({ type: Types.REMOVE_POPUP_CATID_PAIR, catId }),
  /** Asks for what goes with a product that was just added from the row at `moduleIndex`. */
  getPostATCPopupCMS: (catId: string, moduleIndex: number, postATCCMSReqData: PostATCCMSRequest) => ({
    type: Types.GET_POST_ATC_POPUP_CMS,
    catId,
    moduleIndex,
    postATCCMSReqData,
  }),
  getPostATCPopupCMSSuccess: (catId: string, postATCCMS: CmsModuleItem) => ({
    type: Types.GET_POST_ATC_POPUP_CMS_SUCCESS,
    catId,
    postATCCMS,
  }),
  getPostATCPopupCMSFailure: () => ({ type: Types.GET_POST_ATC_POPUP_CMS_FAILURE }),
  setFloatingOverlayVisibility: (isVisible: boolean) => ({
    type: Types.INSTANT_CATALOG_SET_FLOATING_OVERLAY_VISIBILITY,
    isVisible,
  }),
};
