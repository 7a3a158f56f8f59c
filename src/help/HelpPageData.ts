import type { OrderCardData } from "../orders/OrderData";

export type ReferenceType = "order" | "shipment" | "item";

/** The order, shipment or item that the customer needs help with. */
export type HelpOrder = Pick<OrderCardData, "orderNr" | "shipmentNr" | "itemNr" | "items"> & {
  /** It opens the order's summary instead of its tracking. */
  isSummary?: boolean;
};

export interface HelpElement {
  /** Others are not drawn. */
  type?: "option" | "button" | "feedback_button";
  title?: string;
  /** Text with mark-up for feedback buttons. */
  sub_title?: string;
  next_page_code?: string;
  /** For buttons one of `SmartAssistButtonCodes`. */
  element_code?: string;
  element_misc?: {
    image?: string;
    link?: string;
    /** What the screen behind a button is opened with. */
    data?: { order?: string; shipment?: string; item?: string; order_nr?: string } | null;
  } | null;
}

export interface HelpFeedbackQuestion {
  question_code: string;
  question?: string;
  answers?: readonly { answer_code: string; answer: string }[];
}

export interface HelpPage {
  page_code?: string;
  /** One of `SmartAssistPageTypes`. */
  page_type?: string;
  /** From the first page to this one. */
  page_history?: readonly string[];
  header?: string;
  title?: string;
  /** Text with mark-up. */
  body?: string;
  elements?: readonly HelpElement[];
  feedback_questions?: readonly HelpFeedbackQuestion[];
  page_misc?: {
    /** The page that follows when the customer has picked an order. */
    next_page_code?: string;
    sub_questions_text?: string;
  } | null;
}

export interface HelpPageData {
  page?: HelpPage;
  /** "/order_listing" asks the customer to pick an order. */
  selection_api?: string;
}

/** How the server is told about an order: by the most specific number that is there. */
export function referenceOf(order: HelpOrder | undefined) {
  const { itemNr, shipmentNr, orderNr } = order ?? {};
  if (itemNr) return { referenceNr: itemNr, referenceType: "item" } as const;
  if (shipmentNr) return { referenceNr: shipmentNr, referenceType: "shipment" } as const;
  return orderNr ? ({ referenceNr: orderNr, referenceType: "order" } as const) : undefined;
}
