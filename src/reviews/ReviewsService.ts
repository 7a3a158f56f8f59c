/*
 * Puts the review calls of two backends behind one object, so that screens need no paths. Apart
 * from the photo upload, a method posts its argument as the body and returns ApiClient's promise.
 * Nothing is caught or checked here: refusals and absent optional fields are the caller's to
 * handle. Photos take an extra step, since they need signed addresses before they can be stored.
 */
import { ApiClient } from "../api/ApiClient";
import { putPhoto } from "../api/putPhoto";
import type { CustomerReviewsData } from "./CustomerReviewsData";
import type {
  DeliveryReasons,
  DeliveryReview,
  FirstReview,
  ProductReview,
  ProductReviewRequest,
  PurchasedItem,
  ReportReasonRecord,
  ReportRequest,
  ReviewableDelivery,
  ReviewableList,
  ReviewableProduct,
  ReviewableSeller,
  ReviewReminderData,
  ReviewsQuery,
  SellerReview,
  SignedAddress,
} from "./ReviewRecords";
import type { SellerProfileData } from "./SellerProfileData";

const first = "/_svc/reviews/collect/v1";
const trust = "/_svc/mp-trust-api";

export const ReviewsService = {
  getReviewableItems: (orderNr: string) =>
    ApiClient.post<{ items?: readonly PurchasedItem[] }>(`${first}/purchase/list`, { orderNr }),
  createPurchaseReview: (review: FirstReview & { purchaseItemNr: string }) =>
    ApiClient.post(`${first}/purchase-reviews/create`, review),
  // Null stands for an item without a saved review; the purchase form then opens without stars.
  getPurchaseReview: (purchaseItemNr: string) =>
    ApiClient.post<FirstReview | null>(`${first}/purchase-reviews/get`, { purchaseItemNr }),
  // Shares the path ending of createProductReview, so the prefix alone tells the two apart. This
  // one names the product by sku and takes the FirstReview shape.
  oldCreateProductReview: (review: FirstReview & { sku: string }) =>
    ApiClient.post(`${first}/product-reviews/create`, review),
  getProductReview: (sku: string) =>
    ApiClient.post<FirstReview | null>(`${first}/product-reviews/get`, { sku }),

  getProductReviews: (query: ReviewsQuery) =>
    ApiClient.post<CustomerReviewsData>(`${trust}/product-reviews/sku/list/`, query),
  getSellerReviews: (query: ReviewsQuery) =>
    ApiClient.post<CustomerReviewsData>(`${trust}/seller-reviews/seller/list/`, query),
  getSellerInfos: (query: { idPartner?: string }) =>
    ApiClient.post<SellerProfileData>(`${trust}/seller-profile/seller-performance/`, query),

  // idPartner may be null but not left out, so a caller has to say that it has no particular
  // seller in mind.
  getReviewableSellers: (query: { orderNr: string; idPartner: string | null }) =>
    ApiClient.post<ReviewableList<ReviewableSeller>>(`${trust}/seller-reviews/list`, query),
  createSellerReview: (review: SellerReview & { orderNr: string; idPartner: string }) =>
    ApiClient.post<SellerReview>(`${trust}/seller-reviews/create`, review),

  getReviewableProducts: (query: { orderNr: string; sku: string | null }) =>
    ApiClient.post<ReviewableList<ReviewableProduct>>(`${trust}/product-reviews/list`, query),
  // Names may repeat and must not be merged: two photos called image.jpg and one b.png ask with a
  // count of 3 and three names.
  getReviewImagesSignedUrl: (count: number, files: readonly string[]) =>
    ApiClient.post<{ signedUrls?: readonly SignedAddress[] }>(`${trust}/product-reviews/get-signed-url`, {
      count,
      files,
    }),
  uploadReviewImage: putPhoto,
  createProductReview: (review: ProductReviewRequest) =>
    ApiClient.post<ProductReview>(`${trust}/product-reviews/create`, review),

  // The reasons to choose from come as tags beside the list, in the same answer, and may be
  // absent.
  getReviewableDeliveries: (query: { orderNr: string; shipmentNr: string | null }) =>
    ApiClient.post<ReviewableList<ReviewableDelivery> & { tags?: DeliveryReasons }>(
      `${trust}/delivery-reviews/list`,
      query,
    ),
  createDeliveryReview: (review: DeliveryReview & { shipmentNr: string }) =>
    ApiClient.post<DeliveryReview>(`${trust}/delivery-reviews/create`, review),

  getReportReasons: (query: object) =>
    ApiClient.post<readonly ReportReasonRecord[]>(`${trust}/review-report/reasons`, query),
  reportReview: (report: ReportRequest) => ApiClient.post(`${trust}/review-report/create`, report),
  /** Reviews of sellers are voted for as products, too. */
  addHelpfulReview: (vote: { review_type: "product"; type: "helpful"; vote: 0 | 1; uid: string }) =>
    ApiClient.post<{ total_vote?: number }>(`${trust}/review-vote/create`, vote),
  /** The bought items that the customer has not reviewed. */
  getWaitingReviews: () => ApiClient.post<ReviewReminderData>(`${trust}/review-reminder/check`),
};
