/*
 * Gathers the requests about returns: listing, filing, tracking and cancelling them, talking to
 * the seller, and the separate returns and complaints of daily orders. Each method builds a path
 * under one of four bases and hands it to ApiClient. Those that go through get and post give the
 * unwrapped answer, while the others pass on what ApiClient gives. Nothing is caught here, so a
 * failed request reaches the caller as a rejection.
 */
import type {
  DailyComplaintFiled,
  DailyComplaintList,
  DailyReturnFiled,
  DailyReturnList,
} from "../../marketplaces/daily/first/orders/DailyOrderData";
import { ApiClient } from "../api/ApiClient";
import { putPhoto } from "../api/putPhoto";
import { toPath } from "../api/toPath";
import { unwrap, type Wrapped } from "../api/unwrap";
import { withRecord } from "../api/withRecord";
import type {
  PickupStep,
  ReturnableItemList,
  ReturnableProductList,
  ReturnDetailsData,
  ReturnList,
  ReturnRequestList,
  SellerConversation,
} from "./ReturnData";

const customer = "/_svc/customer-v1/customer";
const returns = "/_svc/mp-aftersales-api-returnsexternal/return_item";
const messages = "/_svc/mp-aftersales-api-returnsexternal/messaging_center";
const daily = "/_svc/order-help-api";

/**
 * Answer is what lies inside the envelope, so callers name the inner type and never deal with
 * Wrapped.
 */
const get = <Answer>(path: string) => ApiClient.get<Wrapped<Answer>>(path).then(unwrap);
/**
 * Meant for requests whose answer is read. Where only success matters, the methods below call
 * ApiClient.post directly.
 */
const post = <Answer>(path: string, body: object) => ApiClient.post<Wrapped<Answer>>(path, body).then(unwrap);

/**
 * Fields that don't apply are left out, but imagesUrl and answers have to be there, if only as
 * empty lists.
 */
export interface SingleReturnRequest {
  mpItemNr?: string;
  reasonCode: string;
  subReasonCode?: string;
  addressCode?: string;
  addressVersion?: string | number;
  note?: string;
  imagesUrl: readonly string[];
  answers: readonly { questionCode: string; isPositive: boolean }[];
}

/**
 * One address for all items, so things to be collected in different places need separate requests.
 */
export interface ReturnsRequest {
  idAddress?: string | number;
  items: readonly {
    itemId: string;
    reasonCode: string;
    /**
     * The type admits only true: an item without consent doesn't compile.
     */
    hasCustomerConsent: true;
    /**
     * Null says that there is none; unlike in SingleReturnRequest, the field itself may not be
     * missing.
     */
    subReasonCode: string | null;
    note: string | null;
  }[];
}

/**
 * The arrow functions don't use `this`, so they can be handed over bare, as in
 * useAPI(ReturnsService.getReturnsList, undefined).
 */
export const ReturnsService = {
  getReturnsList: () => get<ReturnRequestList>(`${customer}/v2/returns`).then(withRecord),
  // The part of the path that carries a value goes through the toPath tag; page 2 asks for
  // /returnable?page=2 under the customer base.
  getReturnableList: (page: number) =>
    get<ReturnableItemList>(`${customer}/returnable${toPath`?page=${page}`}`),
  createReturns: (body: ReturnsRequest) => ApiClient.post(`${customer}/returns`, body),
  // ReturnsSelectAddressScreen passes its returnNumber as the requestNumber.
  updateReturnsAddress: (requestNumber: string, body: { idAddress?: string | number }) =>
    ApiClient.post(`${customer}/return-request${toPath`/${requestNumber}/address`}`, body),

  getSingleReturnsList: (page: number) =>
    get<ReturnList>(`${returns}/list${toPath`?page=${page}`}`).then(withRecord),
  getSingleReturnableList: (page: number) =>
    get<ReturnableProductList>(`${returns}/returnable${toPath`?page=${page}`}`),
  // signed_urls may be missing from the answer, so callers can't count on getting as many as they
  // asked for.
  getReturnableImagesSignedUrl: (count: number) =>
    post<{ signed_urls?: readonly string[] }>(`${returns}/get-signed-url`, { count }),
  uploadReturnImage: putPhoto,
  // The new return's number is optional in the answer, even when the request succeeds.
  createSingleReturn: (body: SingleReturnRequest) =>
    post<{ return_item_nr?: string }>(`${returns}/create`, body),
  getSingleReturnDetails: (returnNumber: string) =>
    get<ReturnDetailsData>(`${returns}/details${toPath`/${returnNumber}`}`),
  // Here the number travels in the body, whereas details and tracking have it in the path.
  cancelReturn: (returnItemNr: string) => ApiClient.post(`${returns}/cancel`, { returnItemNr }),
  getReturnItemTrackingDetails: (returnNumber: string) =>
    get<{ steps?: readonly PickupStep[] }>(`${returns}/track_pickup${toPath`/${returnNumber}`}`),

  getSellerMessages: (returnNumber: string) =>
    get<SellerConversation>(`${messages}/chat${toPath`/${returnNumber}`}`),
  sendMessage: (body: { returnItemNr: string; content: string; type: "text" | "image" }) =>
    ApiClient.post(`${messages}/chat/send`, body),
  // Asks by return and file extension, before there is a file key; the method after it needs that
  // key.
  getConsumerMessagesSignedUrl: (body: { returnItemNr: string; fileExtension: "png" }) =>
    post<{ url?: string }>(`${messages}/chat/get-signed-url`, body),
  getSignedUrlForMessagingImages: (body: { fileKey: string }) =>
    post<{ url?: string }>(`${messages}/chat/get-view-signed-url/`, body),
  getReportingMessagesReasonList: () =>
    get<{ reasons?: readonly { code: string; name: string }[] }>(`${messages}/report/reason_list`),
  // Takes one of the codes from getReportingMessagesReasonList. The note is required by the type
  // but may be an empty string.
  createMessageReport: (body: { returnItemNr: string; reasonCode: string; note: string }) =>
    ApiClient.post(`${messages}/report/create`, body),

  // The version of the address is called addressV here and addressVersion in SingleReturnRequest,
  // so one body can't stand in for the other.
  dailyCreateReturns: (body: {
    addressCode?: string;
    addressV?: string | number;
    refundTo?: string;
    orderNr: string;
    returnItems: readonly { itemNr: string; reasonCode: string }[];
  }) => ApiClient.post<DailyReturnFiled>(`${daily}/returns`, body),
  /** Photos take longer than other requests. */
  dailyCreateComplain: (form: FormData) =>
    ApiClient.post<DailyComplaintFiled>(`${daily}/complains`, form, {
      headers: { "Content-Type": "multipart/form-data", "Access-Control-Allow-Origin": "*" },
      timeout: 20_000,
    }),
  // This and the next one aren't unwrapped, unlike the lists above.
  getDailyReturnList: () => ApiClient.get<DailyReturnList>(`${daily}/returns`),
  getDailyComplainList: () => ApiClient.get<DailyComplaintList>(`${daily}/complains`),
};
