/** What a server has to say of a basket before it becomes an order. Only the button goes on. */
export interface CheckoutWarning {
  /** The same warning again has the same. */
  uniqueId?: string;
  title?: string;
  message?: string;
  buttonText?: string;
}
