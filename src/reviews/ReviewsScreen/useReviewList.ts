/*
 * Loads reviews page by page and keeps them with the choice of language, order and stars that they
 * answer to. On mounting, the stored language is read first and load then fetches page 1; after
 * that updateCustomerReviews either adds the next page or, given another choice, starts again from
 * page 1. Both go through fetchPage and write through change, which keeps a ref and the drawn
 * state in step. A choice enters the state together with its answer, so a failed one leaves the
 * old list and choice standing.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { withRecord } from "../../api/withRecord";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { useLatest } from "../../utils/useLatest";
import { withoutNulls } from "../../utils/withoutNulls";
import { CustomerReviewsConstants, type ReviewSort, ReviewsType } from "../CustomerReviewsConstants";
import type { CustomerReviewsData } from "../CustomerReviewsData";
import type { ReviewsQuery } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";
import { ReviewUtil } from "../ReviewUtil";

/**
 * A product is asked for by sku and a seller by partnerCode; without the one that fits the type,
 * load asks for nothing.
 */
export interface ReviewedThing {
  reviewsType?: ReviewsType;
  sku?: string;
  /** The seller's. */
  partnerCode?: string;
  /** For analytics. */
  offerCode?: string;
  /** The customer has chosen another language, and this is what there is in it. */
  onChangeLanguage?: (answer: CustomerReviewsData) => void;
}

/** Which reviews are shown, and in which order. */
export interface Choice {
  languageFilter: string;
  sortBy: ReviewSort;
  /**
   * An empty list means no filter by stars. The order doesn't matter, as it is sorted both for
   * comparing and for the query.
   */
  ratings: readonly number[];
}

interface State extends Choice {
  /**
   * An object without keys until the first answer. As pages follow, the list grows while the other
   * fields come from the newest answer.
   */
  customerReviews: CustomerReviewsData;
  /** The next one to load. */
  page: number;
  /**
   * True while updateCustomerReviews waits. load doesn't set it and shows in screenState instead.
   */
  isLoading: boolean;
  /** The last further load failed: the list's end asks for nothing before the customer does. */
  generatesError: boolean;
  screenState: ScreenState;
  message: string;
  loadingErrorMessage: string;
}

const { ALL_LANGUAGES, RECORDS_PER_PAGE, SORT_VALUES } = CustomerReviewsConstants;

/**
 * Sorts a copy, since sort works in place and the list belongs to the state or to the caller.
 */
const ascending = (ratings: readonly number[]) => [...ratings].sort((one, other) => one - other);
/**
 * Both [5, 1] and [1, 5] become "1,5" and so count as the same.
 */
const isSame = (one: readonly number[], other: readonly number[]) =>
  ascending(one).join() === ascending(other).join();

async function fetchPage({ reviewsType, sku, partnerCode }: ReviewedThing, choice: Choice, page: number) {
  const query: ReviewsQuery = {
    lang: choice.languageFilter,
    page,
    provideBreakdown: true,
    perPage: RECORDS_PER_PAGE,
    sort_filter: choice.sortBy,
    ratings: ascending(choice.ratings),
  };
  const answer = await (reviewsType === ReviewsType.Seller
    ? ReviewsService.getSellerReviews({ ...query, idPartner: partnerCode })
    : ReviewsService.getProductReviews({ ...query, sku }));
  return withoutNulls(withRecord(answer).data);
}

/**
 * A wish with both a language and an order sends two events. Stars send none, and neither does a
 * plain further page, whose wish is empty.
 */
function trackChange({ reviewsType, sku, partnerCode, offerCode }: ReviewedThing, change: Partial<Choice>) {
  const isSeller = reviewsType === ReviewsType.Seller;
  const { languageFilter, sortBy } = change;
  if (languageFilter) {
    if (isSeller) {
      AnalyticsZAT.track("touch_seller_reviews_filter", {
        pac: partnerCode,
        ft: "lang",
        usi: languageFilter,
      });
    } else AnalyticsZAT.track("touch_pdprating_lang", { sku, ofc: offerCode, lang: languageFilter });
  }
  if (sortBy) {
    if (isSeller) AnalyticsZAT.track("touch_seller_reviews_sort", { pac: partnerCode, usi: sortBy });
    else AnalyticsZAT.track("touch_pdprating_sort", { sku, ofc: offerCode, usi: sortBy });
  }
}

/** All reviews of a product or a seller, page by page. Another choice begins anew, and counts once it has loaded. */
export function useReviewList(thing: ReviewedThing) {
  const latest = useLatest(thing);
  const [state, setState] = useState<State>({
    languageFilter: ALL_LANGUAGES,
    sortBy: SORT_VALUES.HELPFUL,
    ratings: [],
    customerReviews: {},
    page: 1,
    isLoading: false,
    generatesError: false,
    screenState: ScreenState.SUCCESS,
    message: "",
    loadingErrorMessage: "",
  });
  /** What holds by now, also between two drawings. */
  const now = useRef(state);
  const isDisplayed = useRef(false);
  // The ref is written before the state, so that code running before the next drawing already sees
  // the new values. After unmounting nothing is written, which lets late answers come to nothing.
  const change = useCallback((next: Partial<State>) => {
    if (!isDisplayed.current) return;
    now.current = { ...now.current, ...next };
    setState(now.current);
  }, []);

  const load = useCallback(async () => {
    const { reviewsType, sku, partnerCode } = latest.current;
    if (!(reviewsType === ReviewsType.Seller ? partnerCode : sku)) return;
    change({ screenState: ScreenState.LOADING });
    try {
      const customerReviews = await fetchPage(latest.current, now.current, 1);
      change({ customerReviews, page: 2, screenState: ScreenState.SUCCESS });
    } catch (failure) {
      change({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
    }
  }, [change]);

  /** Says whether the list has begun anew. */
  const updateCustomerReviews = useCallback(
    async (wish: Partial<Choice> = {}): Promise<boolean> => {
      const { customerReviews, page, isLoading, generatesError, languageFilter, sortBy, ratings } =
        now.current;
      // Naming a language or an order is a restart even if it is the present one; stars are one
      // only if they differ. With 2 pages in all, page 3 isn't there, and an answer without
      // pagination counts as a single page.
      const isRestart =
        Boolean(wish.languageFilter || wish.sortBy) ||
        (wish.ratings !== undefined && !isSame(wish.ratings, ratings));
      // A filter that nothing matches leaves no page, and has to be taken back all the same.
      const isThere = isRestart || page <= (customerReviews.pagination?.totalPages ?? 1);
      // A running load drops restarts too, so two answers never compete for the list. A past
      // failure stops only further pages.
      if (isLoading || !isThere || (generatesError && !isRestart)) return false;

      // Kept from before the wait, so that the events and the callback speak of what was asked for
      // even if the props have changed meanwhile.
      const asked = latest.current;
      const choice = { languageFilter, sortBy, ratings, ...wish };
      const target = isRestart ? 1 : page;
      change({ isLoading: true });
      try {
        const answer = await fetchPage(asked, choice, target);
        // A further page goes behind those already held, and a restart replaces them all. The next
        // page is counted from the one the answer names: after page 2 it is 3.
        const list = target > 1 ? [...present(customerReviews.list), ...present(answer.list)] : answer.list;
        change({
          ...choice,
          customerReviews: { ...answer, list },
          page: (answer.pagination?.page ?? target) + 1,
          isLoading: false,
          generatesError: false,
        });
        // Storing starts before onChangeLanguage is called, because getPreferredLanguage waits for
        // the newest write; a listener that reads the preference then gets the new language.
        if (wish.languageFilter) ReviewUtil.setPreferredLanguage(wish.languageFilter);
        trackChange(asked, wish);
        if (wish.languageFilter) asked.onChangeLanguage?.(answer);
        return isRestart;
      } catch (failure) {
        change({
          isLoading: false,
          generatesError: true,
          loadingErrorMessage: getDefaultApiError(failure),
        });
        return false;
      }
    },
    [change],
  );

  /** The button stands at the list's end, which would ask again only after the customer has been away from it. */
  const retryPage = () => {
    // Has to come first: updateCustomerReviews reads the flag from the ref at once and would
    // return without asking while it is set.
    change({ generatesError: false });
    void updateCustomerReviews();
  };

  // The language has to be in place before load, or the first page would come in all languages.
  // change does nothing after unmounting, but load would still reach the server, hence the check
  // before it.
  useEffect(() => {
    isDisplayed.current = true;
    void ReviewUtil.getPreferredLanguage().then((languageFilter) => {
      change({ languageFilter });
      if (isDisplayed.current) void load();
    });
    return () => {
      isDisplayed.current = false;
    };
  }, [change, load]);

  return { ...state, load, updateCustomerReviews, retryPage };
}
