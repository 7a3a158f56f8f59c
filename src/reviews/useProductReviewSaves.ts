import { useRef, useState } from "react";
import { inTurn } from "../utils/inTurn";
import type { ProductReviewValues } from "./productReviewForm";
import { uploadImagesAndGetSignedUrls } from "./ReviewImageUploader";
import type { ProductReview, ProductReviewRequest } from "./ReviewRecords";
import { ReviewsService } from "./ReviewsService";

type Product = Pick<ProductReviewRequest, "orderNr" | "catalogCode" | "sku">;

/**
 * Sends what a customer says about one product: a star at once, and the whole review. One follows the other, so that
 * no late star takes back what was written; of several stars that wait only the last is sent.
 */
export function useProductReviewSaves() {
  const [take] = useState(inTurn);
  const newest = useRef(0);

  /** Answers false where something newer took the star's place. `getSaved` has the review as it is by then. */
  const saveStar = (rating: number, product: Product, getSaved: () => ProductReview | null | undefined) => {
    newest.current += 1;
    const own = newest.current;
    return take(async () => {
      if (own !== newest.current) return false;
      try {
        await ReviewsService.createProductReview({ ...getSaved(), rating, ...product });
      } catch (failure) {
        if (own === newest.current) throw failure;
      }
      return own === newest.current;
    });
  };

  const saveReview = (values: ProductReviewValues, product: Product, saved?: ProductReview | null) => {
    newest.current += 1;
    return take(async () => {
      const uploaded = await uploadImagesAndGetSignedUrls(values.imagesToUpload ?? []);
      const imageUrls = [...(values.imageUrls ?? []), ...uploaded];
      return (await ReviewsService.createProductReview({ ...saved, ...values, ...product, imageUrls })).data;
    });
  };
  return { saveStar, saveReview };
}
