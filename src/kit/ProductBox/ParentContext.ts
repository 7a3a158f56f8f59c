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
  widgetCode?: string;
  /** The size that a tile shows, where another one was chosen. */
  visiblePskuCode?: string;
  /** Of a row of instant products: the server's number, and the place in the row from 1. */
  instantProductsModuleIndex?: number;
  indexInRow?: number;
}
