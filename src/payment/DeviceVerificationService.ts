import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";

const payment = (path: string) => `${getServiceBaseUrl("st", "mp-payment-api-public")}${path}`;

/** Whether this device may pay with the customer's credits: a code by mail proves it once. */
export const DeviceVerificationService = {
  sendVerificationCode: () => ApiClient.post(payment("device_verification"), {}),
  verifyEmail: (body: { otp: string }) => ApiClient.post(payment("device_verification/otp"), body),
  checkStatus: () => ApiClient.get(payment("config")),
};
