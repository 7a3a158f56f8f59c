import { type RefObject, useCallback, useEffect, useRef, useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { CatalogService } from "../../catalog/CatalogService";
import { Marketplace } from "../../marketplace/Marketplace";
import { useIsHere } from "../../utils/useIsHere";
import { useLatest } from "../../utils/useLatest";
import type { OfferData, ProductDetailData, ProductVariant, SelectedAttachments } from "../ProductDetailData";
import { beginChoice, type Choice, fitQuantity, nextChoice, sameChoice } from "./choice";

/** What the customer has chosen, for the page that takes this one's place where somebody signs in. */
export type LastChosen = RefObject<Choice | undefined>;

/** What the customer has chosen. `onOption` hears of each other product that took this one's place. */
export function useChoice(
  content: ProductDetailData,
  offerCode: string | undefined,
  onOption: (choice: Choice, skuConfig: string) => void,
  last?: LastChosen,
) {
  const [choice, setChoice] = useState(() => beginChoice(content, offerCode, last?.current));
  const [isSelectOptionLoading, setSelectOptionLoading] = useState(false);
  const latest = useLatest({ choice, onOption });
  const isHere = useIsHere();

  const show = useCallback((next: Choice) => {
    // A second change in the same moment builds on the first.
    latest.current.choice = next;
    setChoice(next);
  }, []);
  const change = useCallback(
    (next: Choice) => {
      if (last && isHere()) last.current = next;
      show(next);
    },
    [last, isHere, show],
  );
  /** What is on its way to the cart isn't offered again by the next page. */
  const forgetQuantity = useCallback(() => {
    const { current } = last ?? {};
    if (last && current) last.current = { ...current, quantity: fitQuantity(1, current.selectedOffer) };
  }, [last]);

  const setProductData = useCallback(
    (answer: ProductDetailData, chosenOffer?: string, variantSku?: string) =>
      change(nextChoice(latest.current.choice, answer, chosenOffer, variantSku)),
    [change],
  );

  /** The last option that was asked for; null once the page has gone. */
  const wanted = useRef<object | null>(null);
  useEffect(() => {
    return () => {
      wanted.current = null;
    };
  }, []);

  const onSelectOption = useCallback(
    async (skuConfig: string, optionOfferCode?: string) => {
      const mine = {};
      wanted.current = mine;
      setSelectOptionLoading(true);
      try {
        const storeCode = latest.current.choice.content.storeInfo?.storeCode;
        // The first groceries leave the offer to the server.
        const code = Marketplace.isDaily() ? undefined : optionOfferCode;
        const { data } = await CatalogService.getProductBySKU(skuConfig, storeCode, code);
        if (wanted.current !== mine) return;
        if (!data?.product) throw new Error("The answer holds no product");
        setProductData(data);
        latest.current.onOption(latest.current.choice, skuConfig);
      } catch (error) {
        if (wanted.current !== mine) return;
        showGenericError(getDefaultApiError(error));
      }
      setSelectOptionLoading(false);
    },
    [setProductData],
  );

  /** The same product as it is sold by now; what was chosen stays. */
  const loadAgain = useCallback(async () => {
    const { content, product, selectedOffer } = latest.current.choice;
    try {
      const { data } = await CatalogService.getProductBySKU(
        product.sku,
        content.storeInfo?.storeCode,
        selectedOffer?.offer_code,
      );
      // Another option is newer than this.
      const { choice: current } = latest.current;
      if (!data?.product || content !== current.content) return;
      show(sameChoice(current, data));
    } catch {
      // What is there stays: the cart says the rest.
    }
  }, [show]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page begins once
  useEffect(() => {
    // Another colour was chosen before the page was loaded anew.
    if (choice.content !== content) void loadAgain();
  }, []);

  const onSelectVariant = useCallback(
    ({ sku }: ProductVariant) => setProductData(latest.current.choice.content, undefined, sku),
    [setProductData],
  );
  const onSelectOffer = useCallback(
    ({ offer_code }: OfferData) => setProductData(latest.current.choice.content, offer_code),
    [setProductData],
  );
  const onChangeQuantity = useCallback(
    (quantity: number) => {
      const { choice: current } = latest.current;
      change({ ...current, quantity: fitQuantity(quantity, current.selectedOffer) });
    },
    [change],
  );
  const onSelectAttachment = useCallback(
    (selectedAttachments: SelectedAttachments) => change({ ...latest.current.choice, selectedAttachments }),
    [change],
  );

  const setZuviraSelected = useCallback(
    (isZuviraSelected: boolean) => change({ ...latest.current.choice, isZuviraSelected }),
    [change],
  );

  return {
    choice,
    forgetQuantity,
    loadAgain,
    isSelectOptionLoading,
    onSelectOption,
    onSelectVariant,
    onSelectOffer,
    onChangeQuantity,
    onSelectAttachment,
    setZuviraSelected,
  };
}
