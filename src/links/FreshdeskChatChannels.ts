/** Chat channels of the help centre by channel id, where the server's settings name none. */
export const FreshdeskChatChannels: Readonly<Record<string, string>> = {
  general: "support",
  orders: "order-support",
  returns: "return-support",
  payments: "payment-support",
};
