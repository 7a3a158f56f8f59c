/*
 * Loads the complaints and the returns together and shows them in two tabs. Both lists come from
 * one loader, so there is a single loading state and a single error for the screen, and trying
 * again fetches both. The tabs get their lists from the merged data.
 */
import { useRecord } from "../../../../../src/api/useRecord";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { Tabs } from "../../../../../src/kit/Tabs";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { ReturnsService } from "../../../../../src/returns/ReturnsService";
import { isRecord } from "../../../../../src/utils/isRecord";
import { stepStyles } from "../stepStyles";
import { Complaints } from "./Complaints";
import { Returns } from "./Returns";

/**
 * Sends both requests at once and merges their answers into one record. If either fails, the whole
 * load fails, so the customer never sees one tab filled and the other wrongly empty.
 */
async function loadReturnComplainItems() {
  const answers = await Promise.all([
    ReturnsService.getDailyComplainList(),
    ReturnsService.getDailyReturnList(),
  ]);
  // Spreading a missing answer would add no fields and raise no error, and its tab would look as
  // if nothing had been filed. Throwing brings up the error view instead.
  if (!answers.every(({ data }) => isRecord(data))) throw new Error("The answer is no record");
  const [{ data: complaints }, { data: returns }] = answers;
  // The returns are spread last, so a field that both answers have would keep the value from the
  // returns.
  return { data: { ...complaints, ...returns } };
}

/** Everything that the customer has complained about or sent back. */
export const DailyReturnComplainScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  // The loader is defined outside the component and so stays the same function on every render.
  const { data, screenState, message, load } = useRecord(loadReturnComplainItems, "");
  return (
    <ScreenView style={stepStyles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() => (
          <Tabs
            slideStyle={stepStyles.slide}
            tabs={[I18n.t("daily_complain"), I18n.t("daily_return")]}
            views={[
              <Complaints key="complaints" navigator={navigator} complains={data?.complains} />,
              <Returns
                key="returns"
                navigator={navigator}
                returns={data?.returns}
                receipts={data?.receipts}
              />,
            ]}
          />
        )}
      </FeedbackView>
    </ScreenView>
  );
};
// Read as a function, so the title follows the language in use at that time.
DailyReturnComplainScreen.options = () => ({
  topBar: { title: { text: I18n.t("daily_complains_refunds") } },
});
