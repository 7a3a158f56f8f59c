import { I18n } from "../../../src/i18n/I18n";
import { EmptyView } from "../../../src/kit/EmptyView";
import { HTEmptyList } from "../kit/HTEmptyList";

interface NothingHereProps {
  /** Why nothing came. Without one there is nothing. */
  error?: string;
  onRetry: () => void;
}

/** Instead of stores. */
export const NothingHere = ({ error, onRetry }: NothingHereProps) =>
  error ? (
    <EmptyView message={error} buttonAction={onRetry} />
  ) : (
    <HTEmptyList
      msg={I18n.t("ht_home_no_stores")}
      subMsg={I18n.t("ht_home_no_stores_hint")}
      imageSources="emptyAddress"
    />
  );
