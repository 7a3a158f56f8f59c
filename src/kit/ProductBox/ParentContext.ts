/** Where a tap happened: pages and lists hand it to product pages and add-to-cart calls. Analytics only. */
export interface ParentContext {
  canonicalUrl?: string;
  pageName?: string;
  plx?: string;
  hitId?: string;
  previousHitId?: string;
  previousPosition?: { ix: number };
  productIndex?: number;
  ix?: number;
  widgetName?: string;
}
