import type { CatalogSearchQuery } from "../CatalogPageData";

/** What the search screen beneath has searched for. A search that came by a link has none to go back to. */
export const searchedText = ({ searchQuery }: { searchQuery?: string }, search: CatalogSearchQuery) =>
  searchQuery && search.q;
