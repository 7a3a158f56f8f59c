/** A promotion for another marketplace, among the products of a listing. */
export interface CrossMPHit {
  position?: number;
  title?: string;
  marketplaceText?: string;
  /** Text with mark-up. */
  deliveryMessage?: string;
  products?: readonly { image_key?: string; title?: string }[];
  buttonImageUrl?: string;
  buttonText?: string;
  linkUrl?: string;
}
