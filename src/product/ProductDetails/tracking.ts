/*
 * Turns the customer's choice and the circumstances of the visit into the parameters that the
 * page's reports share. Product and selected offer come from the choice; where the customer came
 * from, the hit id and the running tests come from the visit. Nothing is sent from here.
 */
import type { PageAnalytics } from "../../cms/CmsPage";
import { canShowModels } from "../../device/canShowModels";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ProductBoxHelper } from "../../kit/ProductBox/ProductBoxHelper";
import { ProductFlag } from "../../kit/ProductFlag";
import type { SettingsState } from "../../marketplace/settings";
import type { OfferData } from "../ProductDetailData";
import type { Choice } from "./choice";

/** What the page's reports say beside what it shows. */
export interface Visit {
  /**
   * Sent as hid; the id of the hit before it travels in parentContext and is sent as phid.
   */
  hitId: string;
  parentContext?: ParentContext;
  /** Of whoever opened the page. */
  analytics?: PageAnalytics;
  /**
   * Decides whether the deal and nudge labels are added to the reports.
   */
  abTests: SettingsState["abTests"];
}

/**
 * Without an offer each label is undefined.
 */
const labelsOf = (offer?: OfferData) => ({
  popularity: offer?.is_bestseller ? "best_seller" : undefined,
  nudges: offer?.nudges?.map(({ text }) => text),
  deal: offer?.deal_tag?.text,
});

/** What all of the page's own reports carry. Members without a value are left out when they are sent. */
export function getCommonTrackingParams(choice: Choice, { parentContext, analytics, hitId, abTests }: Visit) {
  // The selected offer may be missing: the flags are then undefined and the Boolean members false.
  const { content, product, selectedOffer: offer } = choice;
  const { buying_options: options } = product;
  const flags = offer?.flags;
  // ofc is the product's own offer code, while the flags and the estimate belong to the selected
  // offer. The labels need enabled to be exactly 1; otherwise false is spread, which adds nothing.
  // avail_del_type holds the other ways to buy: with options for offers a, b and c and b selected,
  // it has the codes of a and c.
  return {
    sc: content.storeInfo?.storeCode ?? "",
    curl: content.canonical_url ?? "",
    pcurl: parentContext?.canonicalUrl,
    ix: parentContext?.productIndex,
    wn: parentContext?.widgetName,
    plx: parentContext?.plx ?? "",
    sku: product.sku,
    ofc: product.offer_code,
    hid: hitId,
    phid: parentContext?.previousHitId,
    td: analytics?.td,
    ...(abTests.tag_nudge?.config?.enabled === 1 && { deals_nudges: labelsOf(offer) }),
    ed: content.analytics?.ed,
    xMP: options.length > 0 ? options.map(({ mp_code }) => mp_code) : undefined,
    ar_enabled: Boolean(product.aug_reality_ios_ae) && canShowModels(),
    freebie_addon: Boolean(offer?.freebies?.length),
    obs: hasBrandStoreBar(choice) ? product.brand : undefined,
    is_express: ProductFlag.isFbz(flags),
    free_delivery: ProductFlag.isFreeDeliveryEligible(flags),
    is_tatavailable: Boolean(offer?.estimated_delivery),
    tat: offer?.estimated_delivery,
    is_dartex: ProductFlag.isDartex(flags),
    service_mode: ProductBoxHelper.getServiceMode(flags),
    avail_del_type:
      options.length > 0
        ? options.filter(({ offer_code }) => offer_code !== offer?.offer_code).map(({ code }) => code)
        : undefined,
  };
}

/** The brand's own store is put forward everywhere but in a store. */
export const hasBrandStoreBar = ({ content, product }: Choice): boolean =>
  Boolean(product.official_brand_store?.url && product.brand) && !content.storeInfo;
