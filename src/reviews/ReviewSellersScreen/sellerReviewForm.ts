import { Validation } from "../../kit/Validation";
import { present } from "../../utils/present";
import { isNotAsDescribed } from "../NotAsDescribed";
import type { ReviewableSeller, ReviewedItem, ReviewLine, SellerReview } from "../ReviewRecords";
import type { YesNo } from "../YesNoQuestionField";

export interface SellerReviewValues extends SellerReview {
  /** The answer to the question; the lines hold it for each product. */
  isAsDescribed?: YesNo;
}

export function valuesOf(review: SellerReview | null | undefined): SellerReviewValues {
  const lines = present(review?.lines);
  return {
    rating: review?.rating ?? 0,
    lines,
    comment: review?.comment ?? "",
    isAnonymous: review?.isAnonymous ?? false,
    isAsDescribed: lines.length > 0 ? !lines.some(isNotAsDescribed) : undefined,
  };
}

export const linesOf = (
  items: readonly ReviewedItem[],
  isAsDescribed: (sku: string) => boolean,
): ReviewLine[] =>
  items.map(({ skuConfig, catalogCode }) => ({
    sku: skuConfig,
    catalogCode,
    isAsDescribed: isAsDescribed(skuConfig),
  }));

/** Stars and an answer are needed, and words where the seller wants them. Nobody is told; the button waits. */
export function validateSellerReview(
  { lines, rating, comment }: SellerReviewValues,
  { isCommentRequired }: Pick<ReviewableSeller, "isCommentRequired">,
): Partial<Record<keyof SellerReviewValues, string>> {
  const noComment = isCommentRequired && Validation.getEmptyError(comment);
  return {
    ...(!lines?.length && { lines: Validation.getEmptyError() }),
    ...(!rating && { rating: Validation.getEmptyError() }),
    ...(noComment && { comment: noComment }),
  };
}
