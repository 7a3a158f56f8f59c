/*
 * Draws the empty state of a listing. One test on the screen id decides message, button label and
 * button action alike, so the three agree.
 */
import { useContext } from "react";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { Marketplace } from "../../marketplace/Marketplace";
import { goToSearch } from "../../search/SearchBarButton/goToSearch";
import type { CatalogListProps } from "./CatalogList";
import { searchedText } from "./searchedText";
import type { Listing } from "./useListing";

interface Props {
  host: CatalogListProps;
  listing: Listing;
}

/** Nothing fits. The way on is what the listing began with, or another search. */
export function ListingEmpty({ host, listing: { content } }: Props) {
  const context = useContext(Marketplace.context);
  const { search, screenId } = content.state;
  // An id of 1 gives the button into search and no message of its own; an id of 2 gives the
  // message and the button that calls reset.
  const isNarrowed = screenId > 1;
  return (
    <EmptyView
      type={EmptyView.TYPES.SEARCH}
      message={isNarrowed ? I18n.t("no_products_matched") : undefined}
      buttonText={I18n.t(isNarrowed ? "listing_undo_filters" : "search")}
      buttonAction={
        isNarrowed ? content.reset : () => goToSearch(host.navigator, searchedText(host, search), context)
      }
    />
  );
}
