/*
 * Holds the state of a rating and its two ways of saving. On mount the star that the customer came
 * with is sent, and the server's answer fills rating and choices; later choose changes the
 * choices, and submit sends them all. Both ways go through save, which turns an answer without a
 * record into a failure. Each run is marked by begin, and one that is no longer the newest neither
 * changes what the screen shows nor leads on to the thanks.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { ScreenState } from "../../../../src/store/states";
import { isRecord } from "../../../../src/utils/isRecord";
import { useNewest } from "../../../../src/utils/useNewest";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { FoodAnalytics } from "../../FoodAnalytics";
import { payloadOf } from "../../FoodApi";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import { type FoodOrderReview, FoodOrderService } from "../../FoodOrderService";
import type { FoodRatingScreenProps } from "./FoodRatingScreen";

/** What the customer has chosen so far. No stars are 0. */
export type RatingChoices = Required<Omit<FoodOrderReview, "orderNr">>;

/**
 * Milliseconds between the arrival of the data and the end of the loading state.
 */
const UNTIL_SHOWN = 100;

/**
 * Fills each gap, so that the cards needn't handle missing fields: an empty record gives 0 stars,
 * empty lists and empty texts.
 */
const choicesOf = (rating: FoodOrderRatingData): RatingChoices => ({
  foodRating: rating.foodRating ?? 0,
  deliveryRating: rating.deliveryRating ?? 0,
  pills: rating.pills ?? [],
  deliveryPills: rating.deliveryPills ?? [],
  selectedItemHashes: rating.selectedItemHashes ?? [],
  review: rating.review ?? "",
  deliveryReview: rating.deliveryReview ?? "",
});

/** Of all that is known of a rating, what may be said about it. */
const reviewOf = (rating: FoodOrderRatingData = {}): Omit<FoodOrderReview, "orderNr"> => ({
  foodRating: rating.foodRating || undefined,
  deliveryRating: rating.deliveryRating || undefined,
  pills: rating.pills,
  deliveryPills: rating.deliveryPills,
  selectedItemHashes: rating.selectedItemHashes,
  review: rating.review,
  deliveryReview: rating.deliveryReview,
});

/**
 * Throws when there is no record, so that both callers handle such an answer in the same catch as
 * a refused call.
 */
async function save(review: FoodOrderReview): Promise<FoodOrderRatingData> {
  const { data } = await FoodOrderService.submitOrderReview(review);
  const rating = isRecord(data?.data) ? payloadOf(data) : undefined;
  if (!isRecord(rating)) throw new Error("No record");
  return withoutNulls(rating);
}

/** Saves the star that the customer came with, once, and then whatever else they say when they hand it in. */
export function useRating(props: FoodRatingScreenProps) {
  const { orderNr, mode, selectedRating, oldRatingData, onSubmitFeedback, navigator } = props;
  const begin = useNewest();
  // A ref and not state: two presses may come before the next render, and the second must see the
  // first.
  const isSubmitting = useRef(false);
  const [load, setLoad] = useState({ screenState: ScreenState.LOADING as ScreenState, message: "" });
  const [rating, setRating] = useState<FoodOrderRatingData>({});
  const [choices, setChoices] = useState(() => choicesOf({}));
  const [hidesDelivery, setHidesDelivery] = useState(false);

  const saveStar = async () => {
    const isNewest = begin();
    setLoad({ screenState: ScreenState.LOADING, message: "" });
    // In food mode with 4 stars this is { foodRating: 4 }.
    const star = { [mode === "food" ? "foodRating" : "deliveryRating"]: selectedRating };
    try {
      // The star comes last and so wins: 5 old food stars and a new 1 send 1, with the old pills
      // and review. reviewOf leaves out 0 stars, and fields that aren't part of a review, such as
      // placedAt.
      const saved = await save({ ...reviewOf(oldRatingData), orderNr, ...star });
      // Stands before the check, so that the opener hears of a saved star even if the screen has
      // gone.
      onSubmitFeedback?.(saved);
      if (!isNewest()) return;
      // The answer to a food rating may bring delivery stars that weren't known before; then the
      // delivery isn't asked about. If oldRatingData already had them, the card stays.
      setHidesDelivery(mode === "food" && !!saved.deliveryRating && !oldRatingData?.deliveryRating);
      setChoices(choicesOf(saved));
      setRating(saved);
      // Asks once more, since the screen can close or a new run can begin during the delay.
      const show = () => isNewest() && setLoad({ screenState: ScreenState.SUCCESS, message: "" });
      setTimeout(show, UNTIL_SHOWN);
    } catch (failure) {
      if (isNewest()) setLoad({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
    }
  };
  const open = useEffectEvent(() => void saveStar());
  // The empty list lets this run on mount only, so that new props don't save the star again.
  useEffect(() => open(), []);

  const submit = async () => {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    const isNewest = begin();
    // Counted before the save, so a try that fails is counted too.
    FoodAnalytics.trackRating({
      ...choices,
      orderNr,
      mode,
      hasFoodReview: choices.review !== "",
      hasDeliveryReview: choices.deliveryReview !== "",
    });
    let isSaved = false;
    try {
      // Empty lists and texts are sent, so that letting go of the last pill reaches the server; 0
      // stars are left out.
      onSubmitFeedback?.(await save({ ...reviewOf(choices), orderNr }));
      isSaved = true;
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    try {
      // Who has closed the rating meanwhile needs no thanks.
      if (isSaved && isNewest()) await navigator.push({ screen: "zarn.FoodRatingThankyouScreen" });
    } finally {
      // The way back from the thanks leads here again.
      isSubmitting.current = false;
    }
  };
  // Builds on the last choices, so two changes before a render are both kept.
  const choose = (change: Partial<RatingChoices>) => setChoices((last) => ({ ...last, ...change }));
  return { ...load, rating, choices, hidesDelivery, choose, submit, retry: () => void saveStar() };
}
