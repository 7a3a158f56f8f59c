/*
 * Joins the customer's choice, the store's settings and the screen's props into one state object
 * for the product page. useChoice supplies the selection, usePageReports receives its choice, and
 * page is derived from the choice's product, variant and offer. The rows read page and call the
 * handlers spread in from selection, so a new choice comes back through here on the next render.
 */
import { useState } from "react";
import { useLaterVisits } from "../../navigation/laterVisits";
import { useAppSelector } from "../../store/AppHooks";
import { useSame } from "../../utils/useSame";
import { uuid } from "../../utils/uuid";
import { getOverallRating } from "../reviewsOfProduct";
import { useFlurraDealIsLocked } from "../useFlurraDealIsLocked";
import type { ProductDetailsProps } from "./ProductDetails";
import type { ProductPage } from "./page";
import { termsOf } from "./terms";
import type { Visit } from "./tracking";
import { useChoice } from "./useChoice";
import { trackOption, usePageReports } from "./usePageReports";

/** What the page knows: what the customer chose, and what follows from it. */
export function useProductPage(props: ProductDetailsProps) {
  const { content, offerCode, navigator, parentContext, recommendationToken, analytics, lastChosen } = props;
  const abTests = useAppSelector(({ settings }) => settings.abTests);
  const skuMap = useAppSelector(({ backInStockSubscription }) => backInStockSubscription.skuListMap);
  // uuid is passed, not called, so React runs it for the first render and the visit keeps one
  // hitId for as long as the page is mounted.
  const [hitId] = useState(uuid);
  const visit: Visit = { hitId, parentContext, analytics, abTests };
  const selection = useChoice(
    content,
    offerCode,
    (choice, sku) => trackOption(choice, visit, sku),
    lastChosen,
  );
  const { loadAgain } = selection;
  useLaterVisits(navigator, () => void loadAgain());
  const reports = usePageReports(selection.choice, visit);

  const { content: answer, product, selectedVariant: variant, selectedOffer: offer } = selection.choice;
  // Rows memoise on page itself, so a fresh object on each render would redo their work. The hooks
  // inside the literal run on every render and must stay unconditional.
  const page: ProductPage = useSame({
    product,
    variant,
    offer,
    terms: useSame(termsOf(product, offer)),
    overallRating: useSame(getOverallRating(product.reviews)),
    navigator,
    parentContext,
    recommendationToken,
    storeCode: answer.storeInfo?.storeCode,
    canonicalUrl: answer.canonical_url ?? "",
    flurraDealIsLocked: useFlurraDealIsLocked(
      offer?.deal_starts,
      offer?.deal_stock_gross,
      offer?.deal_stock_net,
    ),
    isZuviraSelected: selection.choice.isZuviraSelected,
    isBackInStockEnabled: Boolean(abTests.back_in_stock?.config?.back_in_stock),
    skuMap,
  });
  // selection is spread last, so its fields win over equal names before it.
  return { page, hitId, reports, ...selection };
}

export type ProductPageState = ReturnType<typeof useProductPage>;
