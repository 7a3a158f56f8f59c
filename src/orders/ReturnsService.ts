/*
 * Sends the requests about returns, the chat with a seller and complaints. Each method joins a
 * path to one of four prefixes and hands back the promise of the request; nothing is kept between
 * calls, and failures are left to the caller. Photos take two steps: a signed address is asked for
 * first, because `uploadReturnImage` can only put a file at an address it is given.
 */
import { ApiClient } from "../api/ApiClient";
import { FetchBlob } from "../api/FetchBlob";
import { toPath } from "../api/toPath";

/**
 * The prefixes have no closing slash, so each path joined to them brings its own.
 */
const customer = "/_svc/customer-v1/customer";
const returns = "/_svc/mp-aftersales-api-returnsexternal/return_item";
const messages = "/_svc/mp-aftersales-api-returnsexternal/messaging_center";
const daily = "/_svc/order-help-api";

/**
 * Photos and answers have to be given even where there are none, as empty lists. The optional
 * fields may be left out.
 */
export interface SingleReturnRequest {
  mpItemNr: string;
  reasonCode: string;
  subReasonCode?: string;
  addressCode?: string;
  addressVersion?: string | number;
  note?: string;
  imagesUrl: readonly string[];
  answers: readonly { questionCode: string; isPositive: boolean }[];
}

/**
 * Any field can be absent, the list of messages included, so a reader has to allow for a chat
 * without messages and a message without a sender.
 */
export interface SellerConversation {
  sellerName?: string;
  isReported?: boolean;
  messages?: readonly {
    type?: "text" | "image";
    sender?: "seller" | "customer";
    /** The text, or the key of an image's file. */
    content?: string;
    createdAt?: string;
    isSystemMessage?: boolean;
  }[];
}

export const ReturnsService = {
  getReturnsList: () => ApiClient.get(`${customer}/v2/returns`),
  // For page 2 the path ends in `/returnable?page=2`.
  getReturnableList: (page: number) => ApiClient.get(`${customer}/returnable${toPath`?page=${page}`}`),
  createReturns: (body: object) => ApiClient.post(`${customer}/returns`, body),
  updateReturnsAddress: (requestNumber: string, body: object) =>
    ApiClient.post(`${customer}/return-request${toPath`/${requestNumber}/address`}`, body),

  getSingleReturnsList: (page: number) => ApiClient.get(`${returns}/list${toPath`?page=${page}`}`),
  getSingleReturnableList: (page: number) => ApiClient.get(`${returns}/returnable${toPath`?page=${page}`}`),
  // The list in the answer is optional, so a caller can't count on an address for each photo.
  getReturnableImagesSignedUrl: (count: number) =>
    ApiClient.post<{ signed_urls?: readonly string[] }>(`${returns}/get-signed-url`, { count }),
  /** Storage takes the photo by its signed address alone, and every photo under this type. */
  uploadReturnImage: (image: { uri: string }, signedAddress: string) =>
    FetchBlob.fetch(
      "PUT",
      signedAddress,
      { "Content-Type": "image/png" },
      FetchBlob.wrap(image.uri.replace(/^file:\/\//, "")),
    ),
  // The number of the new return may be missing from the answer even when the request succeeds.
  createSingleReturn: (body: SingleReturnRequest) =>
    ApiClient.post<{ return_item_nr?: string }>(`${returns}/create`, body),
  getSingleReturnDetails: (returnNumber: string) =>
    ApiClient.get(`${returns}/details${toPath`/${returnNumber}`}`),
  // The number travels in the body here, not in the path as it does for the details.
  cancelReturn: (returnItemNr: string) => ApiClient.post(`${returns}/cancel`, { returnItemNr }),
  getReturnItemTrackingDetails: (returnNumber: string) =>
    ApiClient.get(`${returns}/track_pickup${toPath`/${returnNumber}`}`),

  getSellerMessages: (returnNumber: string) =>
    ApiClient.get<SellerConversation>(`${messages}/chat${toPath`/${returnNumber}`}`),
  // The types are those of `SellerConversation`, where the content of an image is the key of its
  // file and not an address.
  sendMessage: (body: { returnItemNr: string; content: string; type: "text" | "image" }) =>
    ApiClient.post(`${messages}/chat/send`, body),
  getConsumerMessagesSignedUrl: (body: { returnItemNr: string; fileExtension: "png" }) =>
    ApiClient.post<{ url?: string }>(`${messages}/chat/get-signed-url`, body),
  // Trades the key of a file for an address at which it can be seen.
  getSignedUrlForMessagingImages: (body: { fileKey: string }) =>
    ApiClient.post<{ url?: string }>(`${messages}/chat/get-view-signed-url/`, body),
  getReportingMessagesReasonList: () => ApiClient.get(`${messages}/report/reason_list`),
  createMessageReport: (body: object) => ApiClient.post(`${messages}/report/create`, body),

  // The version of the address is called `addressV` here but `addressVersion` in
  // `SingleReturnRequest`, so the two bodies can't stand in for each other.
  dailyCreateReturns: (body: {
    addressCode?: string;
    addressV?: string | number;
    refundTo?: string;
    orderNr: string;
    returnItems: readonly { itemNr: string; reasonCode: string }[];
  }) => ApiClient.post(`${daily}/returns`, body),
  /** Photos take longer than other requests. */
  dailyCreateComplain: (form: FormData) =>
    ApiClient.post(`${daily}/complains`, form, {
      headers: { "Content-Type": "multipart/form-data", "Access-Control-Allow-Origin": "*" },
      timeout: 20_000,
    }),
  getDailyReturnList: () => ApiClient.get(`${daily}/returns`),
  getDailyComplainList: () => ApiClient.get(`${daily}/complains`),
};
