import { I18n } from "../i18n/I18n";
import { useAnnouncement } from "../kit/useAnnouncement";

/** Has a screen reader say how many suggestions there are for what was typed, once they have come. */
export function useSuggestionsAnnouncement(query: string, isLoading: boolean, count: number): void {
  const found = isLoading ? undefined : I18n.t("search_suggestions", { count });
  useAnnouncement(query ? found : "");
}
