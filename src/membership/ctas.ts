/** Where the buttons of the server's pages lead. */
export const ctas = {
  create: "/create",
  updatePayment: "/update-payment",
  allPlans: "/all-plans",
  ok: "/ok",
  invoice: "/pdf-link",
  cancel: "/cancel",
  keep: "/continue",
  confirmCancel: "/confirm-cancel",
  whatsapp: "/whatsapp",
  share: "/share",
} as const;
