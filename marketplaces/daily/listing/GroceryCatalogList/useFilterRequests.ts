/*
 * Ties filter requests to one listing content: it holds the content while a request runs, shows
 * the answer, and releases the hold on success or failure. The flags it returns tell the screen
 * which kind of waiting to draw.
 */
import { useEffect, useState } from "react";
import type { ListingContent } from "../../../../src/catalog/listing/ListingContent";
import { GroceryCatalogUtils } from "../GroceryCatalogUtils";

const atRest = { isFiltering: false, isChangingSubCategory: false };

/** What a listing does while its pills and shelves ask for other content, and afterwards. */
export function useFilterRequests(content: ListingContent) {
  const [state, setState] = useState(atRest);
  // Runs when the content is replaced or the screen unmounts, and cancels the request still
  // running for the old content.
  useEffect(() => () => GroceryCatalogUtils.stopFiltering(content), [content]);

  const end = () => {
    content.isHeld = false;
    setState(atRest);
  };
  return {
    ...state,
    listing: content,
    onBeforeFilterRequest: (isChangingSubCategory: boolean) => {
      // Set directly on the content, next to the state, so that it holds at once and not from the
      // next render.
      content.isHeld = true;
      setState({ isFiltering: true, isChangingSubCategory });
    },
    onFilterRequestSuccess: (answer: Parameters<typeof content.show>[0]) => {
      // The hold is released before the answer is shown, so `show` finds the content free again.
      end();
      content.show(answer);
    },
    onFilterRequestFailure: end,
  };
}
