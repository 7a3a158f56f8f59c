/*
 * Checks a product review before it is sent and returns a message for each field at fault; an
 * empty object means that it may go.
 */
import { Validation } from "../kit/Validation";
import type { ProductReview, ProductReviewRequest } from "./ReviewRecords";

export type ProductReviewValues = ProductReview & Pick<ProductReviewRequest, "imagesToUpload">;

type Errors = Partial<Record<keyof ProductReviewValues, string>>;

/** Stars are enough. Title and comment go together, and photos want both. */
export function validateProductReview({
  rating,
  title,
  comment,
  imagesToUpload,
}: ProductReviewValues): Errors {
  const errors: Errors = {};
  const noTitle = Validation.getEmptyError(title);
  const noComment = Validation.getEmptyError(comment);
  // A rating of 0 counts as missing, too.
  if (!rating) errors.rating = Validation.getEmptyError();
  if (noTitle && !noComment) errors.title = noTitle;
  if (noComment && !noTitle) errors.comment = noComment;
  // With just one of the two texts missing, that field already has its error, so this is left for
  // the case where both are.
  if (imagesToUpload?.length && noTitle && noComment) errors.imagesToUpload = noComment;
  return errors;
}
