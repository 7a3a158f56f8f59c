/** A way deeper into a listing, beside its ordinary filters. */
export interface QuickFilter {
  /** What it chooses of its filter, which is the category unless it names another. */
  code: string;
  filter?: string;
  /** Comes back when the choice is taken back. */
  parentCode?: string;
  text: string;
  imageUrl?: string;
  /** Where it leads to, for reports. */
  toURL?: string;
}
