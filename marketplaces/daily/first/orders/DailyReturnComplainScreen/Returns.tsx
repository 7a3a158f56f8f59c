/*
 * Shows the returns a customer has asked for and the receipts of those approved, one list at a
 * time under two pill tabs. The tab held in state decides which list is read, and the empty
 * picture, the wording, the number in the title and the documents all follow from that one choice.
 * Both lists come in as props, so changing tabs loads nothing here. An empty list gives way to a
 * picture with a text, and otherwise each record becomes a card.
 */
import { useState } from "react";
import { I18n } from "../../../../../src/i18n/I18n";
import { EmptyView } from "../../../../../src/kit/EmptyView";
import { FlatList } from "../../../../../src/kit/FlatList";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { present } from "../../../../../src/utils/present";
import type { DailyReturnList } from "../DailyOrderData";
import { PillTabs } from "../PillTabs";
import { stepStyles } from "../stepStyles";
import { RecordCard } from "./RecordCard";

interface Props extends DailyReturnList {
  navigator: ScreenNavigator;
}

/** What is to go back, and what has arrived. */
export function Returns({ returns, receipts, navigator }: Props) {
  const [activeTab, setActiveTab] = useState<"requested" | "approved">("requested");
  const isApproved = activeTab === "approved";
  // A list may be null: with `returns: null` the requested tab shows its empty view.
  const records = present(isApproved ? receipts : returns);
  const { dailyEmptyReturnApproved, dailyEmptyReturnRequested } = ThemeManager.images;
  // The list is keyed by the tab, so a switch mounts a new one and the scroll position of the
  // other isn't carried over. A row's key is its return number, else its receipt number, else its
  // place: a receipt with only `returnReceiptNr: "R2"` gets "R2".
  return (
    <>
      <PillTabs
        tabs={[
          { value: "requested", title: I18n.t("daily_return_requested") },
          { value: "approved", title: I18n.t("daily_return_approved") },
        ]}
        active={activeTab}
        onPick={setActiveTab}
      />
      {records.length === 0 ? (
        <EmptyView
          image={isApproved ? dailyEmptyReturnApproved : dailyEmptyReturnRequested}
          title={I18n.t(isApproved ? "daily_empty_receipts_title" : "daily_empty_returns_title")}
          message={I18n.t(isApproved ? "daily_empty_receipts_text" : "daily_empty_returns_text")}
        />
      ) : (
        <FlatList
          key={activeTab}
          data={records}
          offsetHeader="none"
          keyExtractor={({ returnNr, returnReceiptNr }, index) =>
            returnNr ?? returnReceiptNr ?? String(index)
          }
          contentContainerStyle={stepStyles.content}
          renderItem={({ item }) => {
            const { requestDateDisplay, requestTimeDisplay, returnNr, returnReceiptNr } = item;
            // Both sentences take the same pair, so only the translation key depends on the tab.
            const when = { requestDateDisplay, requestTimeDisplay };
            return (
              <RecordCard
                navigator={navigator}
                title={I18n.t("daily_return_id", {
                  id: leftToRight(isApproved ? returnReceiptNr : returnNr),
                })}
                text={I18n.t(isApproved ? "daily_approved_order_date" : "daily_filed_order_date", when)}
                documents={isApproved ? item.documents : undefined}
                items={item.items}
                skuEnricher={item.skuEnricher}
              />
            );
          }}
        />
      )}
    </>
  );
}
