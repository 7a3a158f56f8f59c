/** What the shop, or a placed order, says about instalments with a bank. */
export interface EMIData {
  /** Of the shop. */
  is_enabled?: boolean;
  /** The smallest amount that the banks divide. */
  min_amount?: number;
  /** Of an order: what is paid each month. */
  installment?: number | string;
}
