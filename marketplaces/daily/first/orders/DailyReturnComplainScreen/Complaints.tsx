/*
 * Lists the customer's complaints as cards, or shows an empty view if there are none. The list is
 * handed in already loaded, and RecordCard does the drawing.
 */
import { I18n } from "../../../../../src/i18n/I18n";
import { EmptyView } from "../../../../../src/kit/EmptyView";
import { FlatList } from "../../../../../src/kit/FlatList";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { present } from "../../../../../src/utils/present";
import type { DailyComplaintList } from "../DailyOrderData";
import { stepStyles } from "../stepStyles";
import { RecordCard } from "./RecordCard";

/**
 * Takes the fields of the loaded answer as they are, so the parent can pass the list on unchanged,
 * null included.
 */
interface Props extends DailyComplaintList {
  navigator: ScreenNavigator;
}

export function Complaints({ complains, navigator }: Props) {
  // Null entries are dropped before counting, so a list that holds nothing else also leads to the
  // empty view.
  const complaints = present(complains);
  if (complaints.length === 0) {
    return (
      <EmptyView
        image={ThemeManager.images.dailyEmptyComplains}
        title={I18n.t("daily_empty_complains_title")}
        message={I18n.t("daily_empty_complains_text")}
      />
    );
  }
  // The complaint number is the list key and so has to be unique. Number, date and time are turned
  // into texts here; the items and product details are passed on untouched, each complaint with
  // its own.
  return (
    <FlatList
      data={complaints}
      offsetHeader="none"
      keyExtractor={({ complainNr }) => complainNr}
      contentContainerStyle={stepStyles.content}
      renderItem={({ item: { complainNr, requestDateDisplay, requestTimeDisplay, ...complaint } }) => (
        <RecordCard
          navigator={navigator}
          title={I18n.t("daily_complain_id", { complainNr: leftToRight(complainNr) })}
          text={I18n.t("daily_filed_order_date", { requestDateDisplay, requestTimeDisplay })}
          items={complaint.complainItems}
          skuEnricher={complaint.skuEnricher}
        />
      )}
    />
  );
}
