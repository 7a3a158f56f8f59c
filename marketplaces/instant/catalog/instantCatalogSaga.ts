/*
 * Loads what goes with a product that was just added to the cart, and reports it to the
 * instantCatalog reducer. The request names a listing and carries the data for the server; one
 * answer, or two for a carousel without products, becomes a single module. Anything that goes
 * wrong on the way is thrown, and ends in one failure action and one message. A newer request
 * takes the place of an older one, whose result is then dropped.
 */
import { call } from "redux-saga/effects";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { type Keep, takeNewest } from "../../../src/api/takeNewest";
import { shopChanges } from "../../../src/api/takeUntil";
import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import { StaticPageUtil } from "../../../src/cms/StaticPageUtil";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { InstantCatalogActions, InstantCatalogActionTypes } from "./InstantCatalogActions";
import { InstantCatalogService, type PostATCCMSRequest } from "./InstantCatalogService";

/** What goes with an added product. A carousel that comes without its products gets them, and no link. */
async function getPopup(request: PostATCCMSRequest): Promise<CmsModuleItem> {
  const { data } = await InstantCatalogService.getPostATCCMS(request);
  // The answer's sections are flattened, and the first module alone counts.
  const [popup] = StaticPageUtil.getFlatModules(present(data?.results));
  // Thrown rather than returned, so that an empty answer takes the same way as a failed request:
  // the place under the row closes and the customer is told.
  if (!popup || Object.keys(popup).length === 0) throw new Error("Nothing goes with it");
  // Other types, and carousels that already have products, are used as they came, header link
  // included.
  if (popup.type !== "productCarousel" || present(popup.products).length > 0) return popup;
  const { data: listing } = await InstantCatalogService.getPostATCCMSCarouselProducts(popup.productUrl ?? "");
  return {
    ...popup,
    products: withoutNulls(present(listing?.hits)),
    moduleHeader: { ...popup.moduleHeader, linkUrl: undefined },
  };
}

function* getPostATCPopup(
  { catId, postATCCMSReqData }: ReturnType<typeof InstantCatalogActions.getPostATCPopupCMS>,
  keep: Keep,
) {
  try {
    const popup: CmsModuleItem = yield call(getPopup, postATCCMSReqData);
    // The action goes through keep, so that an answer that has been overtaken doesn't replace the
    // newer popup or raise the count.
    yield keep(InstantCatalogActions.getPostATCPopupCMSSuccess(catId, popup));
  } catch (error) {
    // keep is asked before the message is shown: without an ending this load no longer counts, and
    // its error must not disturb the customer. Yielding the missing ending then does nothing.
    const ending = keep(InstantCatalogActions.getPostATCPopupCMSFailure());
    if (ending) showGenericError(getDefaultApiError(error));
    yield ending;
  }
}

export function* instantCatalogSaga() {
  yield takeNewest(InstantCatalogActionTypes.GET_POST_ATC_POPUP_CMS, getPostATCPopup, [], shopChanges);
}
