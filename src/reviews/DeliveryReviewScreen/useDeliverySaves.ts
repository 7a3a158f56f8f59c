import type { FormApi } from "final-form";
import { useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { isSameData } from "../../utils/isSameData";
import { ReviewsType } from "../CustomerReviewsConstants";
import type { DeliveryReview, ReviewableDelivery } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";

export interface DeliveryValues extends DeliveryReview {
  /** Only what the customer changes is saved by itself. */
  allowAutoSubmission: boolean;
}

export const startValues = (review?: DeliveryReview | null): DeliveryValues => ({
  rating: review?.rating,
  tags: review?.tags ?? [],
  allowAutoSubmission: false,
});

interface Props {
  delivery: ReviewableDelivery;
  orderNumber: string;
  singleReviewButton?: unknown;
}

/**
 * Saves what the customer says about a delivery, one save at a time: what is said meanwhile follows as it is by then. An
 * answer starts the form anew only where it still says what was saved, or nothing new.
 */
export function useDeliverySaves({ delivery, orderNumber, singleReviewButton }: Props) {
  const { shipmentNr } = delivery;
  const [review, setReview] = useState(delivery.review ?? undefined);
  const [status, setStatus] = useState({ isRating: false, isDoneReviewing: false, error: false });
  /** That of the review before the last save. */
  const [oldRatingValue, setOldRatingValue] = useState(review?.rating);
  /** What the customer did last: "rating" or "tags". */
  const reviewTrigger = useRef("");
  const saved = useRef(review);
  const waiting = useRef<DeliveryValues>(undefined);
  const isSaving = useRef(false);

  const startAgain = (form: FormApi<DeliveryValues>) => form.initialize(startValues(saved.current));
  const save = async (values: DeliveryValues, form: FormApi<DeliveryValues>) => {
    setStatus({ isRating: true, isDoneReviewing: false, error: false });
    setOldRatingValue(saved.current?.rating);
    AnalyticsZAT.track("touch_revieworder_submit", {
      oid: orderNumber,
      rtyp: ReviewsType.Delivery,
      rid: shipmentNr,
      tgr: reviewTrigger.current,
      abc: singleReviewButton,
    });
    try {
      const { data } = await ReviewsService.createDeliveryReview({ ...saved.current, ...values, shipmentNr });
      saved.current = { rating: data?.rating, tags: data?.tags ?? [] };
      setReview(saved.current);
      setStatus({ isRating: false, isDoneReviewing: true, error: false });
      const { values: now, initialValues } = form.getState();
      if (isSameData(now, values) || isSameData(now, initialValues)) startAgain(form);
    } catch {
      setStatus({ isRating: false, isDoneReviewing: true, error: true });
    }
  };

  const createDeliveryReview = async (values: DeliveryValues, form: FormApi<DeliveryValues>) => {
    waiting.current = values;
    if (isSaving.current) return;
    isSaving.current = true;
    while (waiting.current) {
      const next = waiting.current;
      waiting.current = undefined;
      await save(next, form);
    }
    isSaving.current = false;
  };
  return { review, status, oldRatingValue, reviewTrigger, startAgain, createDeliveryReview };
}
