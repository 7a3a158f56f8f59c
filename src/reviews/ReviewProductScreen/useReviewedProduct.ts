/*
 * Keeps the whole state of one product's review: what was loaded, whether the form or the finished
 * review shows, and how saving went. Loading picks the product and fills the state; from then on
 * stars and reviews are saved through useProductReviewSaves, and each step also sets what the back
 * button does. The last saved review is held twice, in state for drawing and in a ref for saves
 * that run later.
 */
import { useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { present } from "../../utils/present";
import { withoutNulls } from "../../utils/withoutNulls";
import { ReviewsType } from "../CustomerReviewsConstants";
import type { ProductReviewValues } from "../productReviewForm";
import type { ProductReview, ReviewableProduct, ReviewPrompts } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";
import { BackButtonActionType, useBackButton } from "../useBackButton";
import { useProductReviewSaves } from "../useProductReviewSaves";
import { useReviewables } from "../useReviewables";
import type { ReviewProductScreenProps } from "./ReviewProductScreen";

const { DisableBackButton, EnableBackButton, UnsavedChanges, SavedChanges } = BackButtonActionType;
const kind = ReviewsType.Product;

interface State {
  product?: ReviewableProduct;
  restOfProducts: readonly ReviewableProduct[];
  prompts: ReviewPrompts;
  editMode: boolean;
  isLoading: boolean;
  isDoneReviewing: boolean;
  showToast: boolean;
}

/** The order's products that can be reviewed, and what becomes of the first of them. */
export function useReviewedProduct(props: ReviewProductScreenProps) {
  const { orderNumber, sku = null, singleReviewButton, navigator } = props;
  const [state, setState] = useState<State>({
    restOfProducts: [],
    prompts: {},
    editMode: true,
    isLoading: false,
    isDoneReviewing: false,
    showToast: false,
  });
  const change = (next: Partial<State>) => setState((now) => ({ ...now, ...next }));
  // A ref, because a star may be saved long after the render that asked for it and must then see
  // the latest review, not the one of its own render.
  const saved = useRef<ProductReview | null>(null);
  /** What the customer did last: "rating" or "review". */
  const reviewTrigger = useRef("");
  const changeBackButtonOptions = useBackButton(navigator);
  const { star, saveStar, saveReview } = useProductReviewSaves();
  // Covers both a review that was loaded and one that was just saved, as each turns editMode off.
  useEffect(() => {
    if (!state.editMode) changeBackButtonOptions(SavedChanges);
  }, [state.editMode, changeBackButtonOptions]);

  const loading = useReviewables(
    kind,
    props,
    () => ReviewsService.getReviewableProducts({ orderNr: orderNumber, sku }),
    ({ data, prompts = {} }) => {
      // Entries without an item are dropped, and the first one left is the product of this screen.
      // From A, B and a reviewed C, A is shown and only B remains among the others.
      const [product, ...others] = present(data).filter(({ item }) => item);
      saved.current = product?.review ?? null;
      change({
        product,
        prompts,
        restOfProducts: others.filter(({ review }) => !review),
        editMode: !product?.review,
      });
    },
  );

  const { product } = state;
  const skuConfig = product?.item.skuConfig ?? "";
  const reference = { orderNr: orderNumber, catalogCode: product?.item.catalogCode, sku: skuConfig };
  const event = { oid: orderNumber, rtyp: kind, rid: skuConfig };

  const submitProductRating = async (rating: number) => {
    reviewTrigger.current = "rating";
    // The saved review is passed as a function, to be read when the star's turn comes. Only a star
    // that was saved is tracked.
    if (await saveStar(rating, reference, () => saved.current)) {
      AnalyticsZAT.track("touch_revieworder_rate_product", { ...event, tgr: "rating" });
    }
  };

  const createProductReview = async (values: ProductReviewValues) => {
    // Takes down an earlier toast, so that a second failure shows it anew.
    change({ isLoading: true, isDoneReviewing: false, showToast: false });
    // Both ways out of the try below have to replace this, or the customer would be stuck on the
    // screen.
    changeBackButtonOptions(DisableBackButton);
    // Tracked before the request, so attempts that fail are counted too. The trigger tells whether
    // a star or the other fields were touched last.
    const sent = { ...event, tgr: reviewTrigger.current, abc: singleReviewButton };
    AnalyticsZAT.track("touch_revieworder_submit", sent);
    try {
      const answer = withoutNulls((await saveReview(values, reference, saved.current)) ?? {});
      const { rating, comment, isAnonymous, displayName, title, imageUrls } = answer;
      // Only these fields are kept, because the review becomes the form's initial values and would
      // carry anything else along.
      const review = { rating, comment, isAnonymous, displayName, title, imageUrls };
      // Set before the state, as a waiting star reads the ref and not the state.
      saved.current = review;
      setState((now) => ({
        ...now,
        product: now.product && { ...now.product, review },
        editMode: false,
        isDoneReviewing: true,
        isLoading: false,
      }));
      changeBackButtonOptions(EnableBackButton);
    } catch {
      // The mode stays as it is, so the form keeps its words and can be sent again.
      change({ isLoading: false, showToast: true });
      changeBackButtonOptions(UnsavedChanges);
    }
  };

  return {
    ...state,
    ...loading,
    star,
    submitProductRating,
    createProductReview,
    // Opens the form again, whereas onEdit below reports that something in the open form was
    // touched.
    edit: () => change({ editMode: true, isDoneReviewing: false }),
    hideToast: () => change({ showToast: false }),
    onEdit: () => {
      reviewTrigger.current = "review";
      changeBackButtonOptions(UnsavedChanges);
    },
  };
}
