import { useRef, useState } from "react";
import { inTurn } from "../utils/inTurn";
import type { ProductReviewValues } from "./productReviewForm";
import { uploadImagesAndGetSignedUrls } from "./ReviewImageUploader";
import type { ProductReview, ProductReviewRequest } from "./ReviewRecords";
import { ReviewsService } from "./ReviewsService";

type Product = Pick<ProductReviewRequest, "orderNr" | "catalogCode" | "sku">;

const untouched = { isRating: false, isDoneRating: false, error: false };

/**
 * Sends what a customer says about one product: a star at once, and the whole review. One follows the other, so that
 * no late star takes back what was written; of several stars that wait only the last is sent. `star` says how the last
 * one fares, whatever becomes of the review.
 */
export function useProductReviewSaves(firstStar = untouched) {
  const [take] = useState(inTurn);
  const [star, setStar] = useState(firstStar);
  const newest = useRef(0);
  const newestStar = useRef(0);

  /** Answers whether the star is saved, and still the last. `getSaved` has the review as it is by then. */
  const saveStar = (rating: number, product: Product, getSaved?: () => ProductReview | null) => {
    newest.current += 1;
    const own = newest.current;
    newestStar.current = own;
    setStar({ isRating: true, isDoneRating: false, error: false });
    return take(async () => {
      if (own !== newest.current) return false;
      let error = false;
      try {
        await ReviewsService.createProductReview({ ...getSaved?.(), rating, ...product });
      } catch {
        error = true;
      }
      if (own !== newestStar.current) return false;
      setStar({ isRating: false, isDoneRating: true, error });
      return !error;
    });
  };

  const saveReview = (values: ProductReviewValues, product: Product, saved?: ProductReview | null) => {
    newest.current += 1;
    return take(async () => {
      try {
        const uploaded = await uploadImagesAndGetSignedUrls(values.imagesToUpload ?? []);
        const imageUrls = [...(values.imageUrls ?? []), ...uploaded];
        const review = { ...saved, ...values, ...product, imageUrls };
        const { data } = await ReviewsService.createProductReview(review);
        setStar(untouched);
        return data;
      } catch (failure) {
        // A star that still waits was left to the review.
        setStar((now) => (now.isRating ? { isRating: false, isDoneRating: true, error: true } : now));
        throw failure;
      }
    });
  };
  return { star, saveStar, saveReview };
}
