/**
 * The names that only the membership's own server fixes. For one with other names change them here;
 * docs/membership.md says more of each.
 */
export const openPages = {
  /** Explains the membership to who is about to order. */
  learnMore: "landing",
  /** Says goodbye, and how to come back. */
  cancelled: "manageMembership",
} as const;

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
