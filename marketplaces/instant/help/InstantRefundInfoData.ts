export interface InstantRefundInfoLine {
  title?: string;
  /** With mark-up. */
  value?: string;
  iconLink?: string;
  /** The customer may need it elsewhere. */
  copiable?: boolean;
  description?: string;
}

/** What has come back to the customer, and how. The texts have mark-up. */
export interface InstantRefundInfoData {
  prepaidSummary?: {
    bgColor?: string;
    note?: string;
    items?: readonly { title?: string; value?: string }[];
  };
  /** The lines of each refund. */
  refundDetails?: readonly (readonly InstantRefundInfoLine[])[];
}
