/*
 * Shows the customer's claims for one year, with a picker for the year and a button that files a
 * new claim. The chosen year lives in a ref that getClaims reads for each page, and the list of
 * years comes with the answers. Choosing another year writes the ref and then loads anew; a
 * submitted claim loads anew with the year unchanged.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { usePages } from "../../api/usePages";
import { SmartAssistEntryPoints } from "../../help/SmartAssistCodes";
import { useHelpButton } from "../../help/useHelpButton";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { NextPage } from "../../kit/NextPage";
import { OptimizedFlatList } from "../../kit/OptimizedFlatList";
import { Picker } from "../../kit/Picker";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenComponent } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ClaimsService } from "../ClaimsService";
import { ClaimCard } from "./ClaimCard";
import { styles } from "./styles";

/** The customer's warranty claims, by year. */
export const ClaimsScreen: ScreenComponent = ({ navigator }) => {
  // A ref, so getClaims finds the latest year at the moment of the request, without waiting for a
  // render. Writing it draws nothing by itself: the load that follows has to do that.
  const year = useRef<string>(undefined);
  const getClaims = async (page: number) => {
    // The first request names no year. If its answer lists the years A and B, in this order, A is
    // kept and the next page is asked for with A. A failed request throws before that and leaves
    // the year as it was.
    const answer = await ClaimsService.getClaimsList(year.current, page);
    // Once the years are known, every request names one.
    year.current ??= present(answer.data?.filters?.year)[0]?.key;
    return answer;
  };
  const claims = usePages(getClaims, (answer) => answer.claims);
  const { answer, entries, screenState, message, load, loadNextPage } = claims;
  // Once for each mount, however often the list is loaded again.
  useEffect(() => AnalyticsZAT.trackPage("claims"), []);
  useHelpButton(navigator, SmartAssistEntryPoints.WARRANTY_CLAIMS);

  const years = present(answer?.filters?.year);
  // Falls back to the first year if the one in the ref isn't in the list; without any years it is
  // undefined and the picker isn't drawn.
  const selected = years.find(({ key }) => key === year.current) ?? years[0];
  // Goes by the index, which fits because the picker's names are mapped from `years` in the same
  // order.
  const chooseYear = (_name: string, index: number) => {
    const key = years[index]?.key;
    // Choosing the year that is already shown costs no request.
    if (key === selected?.key) return;
    // Has to come before the load, which would otherwise ask for the former year.
    year.current = key;
    void load();
  };
  // Serves both the button below the list and the one of the empty view.
  const fileClaim = () =>
    void navigator.showModal({
      screen: "zarn.ClaimsFileScreen",
      passProps: { onClaimSubmit: () => void load() },
    });
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ type: "CLAIM_REQUESTS", isVisible: entries.length === 0, buttonAction: fileClaim }}
      >
        {() => (
          <>
            {years.length > 0 ? (
              <View style={styles.filter}>
                <Text>{I18n.t("see_claims_from")}</Text>
                <Picker
                  accessibilityLabel={I18n.t("see_claims_from")}
                  navigator={navigator}
                  data={years.map(({ name }) => name)}
                  selectedValue={selected?.name}
                  onChange={chooseYear}
                />
              </View>
            ) : null}
            <OptimizedFlatList
              data={entries}
              keyExtractor={({ claimNr }, index) => `${claimNr}-${index}`}
              renderItem={({ item }) => <ClaimCard claim={item} navigator={navigator} />}
              offsetHeader="none"
              onEndReached={() => void loadNextPage()}
              ListFooterComponent={<NextPage pages={claims} />}
              initialVisibleItems={6}
              initialItemHeight={ThemeManager.metrics.screenHeight() / 3}
            />
            <View style={styles.footer}>
              <PrimaryButton addBorder title={I18n.t("file_new_claim")} onPress={fileClaim} />
            </View>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};

ClaimsScreen.options = () => ({ topBar: { title: { text: I18n.t("claims") } } });
