/*
 * Shows what instalments cost at each bank, with tabs to switch between banks. Banks come from the
 * props or, when none are given, from the server through useAPI. The selected index picks one
 * bank, and from it follow the plan table, the smallest order in the steps and the address of the
 * terms. FeedbackView stands around it all for errors and for an empty list.
 */
import { useState } from "react";
import { Linking } from "react-native";
import { useAPI } from "../../api/useAPI";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { EmptyView } from "../../kit/EmptyView";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { isExternalUrl } from "../../utils/isExternalUrl";
import { present } from "../../utils/present";
import { withoutNulls } from "../../utils/withoutNulls";
import type { BankEmiPlanGroup } from "../BankEmiPlan";
import { PaymentCardService } from "../PaymentCardService";
import { BankTabs } from "./BankTabs";
import { HowItWorks } from "./HowItWorks";
import { PlanTable } from "./PlanTable";

export interface EMILearnMoreScreenProps extends ScreenProps {
  /** In which the smallest order is named. */
  currencyName: string;
  /** Where they are known already. */
  emiPlans?: readonly BankEmiPlanGroup[];
  /**
   * Sent with the request for plans, so without effect when the banks are given.
   */
  filterKeys?: readonly string[];
}

/**
 * Reduces the response to the { data } shape that useAPI reads, with nulls taken out. A response
 * without data gives an empty list and so the empty view.
 */
const loadBanks = async (filterKeys: readonly string[] | undefined) => {
  const { data } = await PaymentCardService.getEmiPlans(filterKeys);
  return { data: withoutNulls(present(data?.data)) };
};

/** What each bank's instalments cost, and how to pay with them. */
export const EMILearnMoreScreen: ScreenComponent<EMILearnMoreScreenProps> = (props) => {
  const { currencyName, emiPlans = [], filterKeys } = props;
  // The given banks are the starting value; with at least one of them no request is made. The
  // skipped fourth item of the result is not needed here.
  const [banks, state, message, , reload] = useAPI(loadBanks, filterKeys, withoutNulls([...emiPlans]));
  // An index into banks, starting at the first.
  const [selected, setSelected] = useState(0);
  // Undefined while there are no banks, hence the optional access and the defaults below.
  const bank = banks?.[selected];
  // The button speaks for the whole bank but takes the address of its first plan that is not null;
  // addresses of later plans are not looked at.
  const terms = present(bank?.bankEmiPlans)[0]?.termsAndConditionsURL ?? "";
  // The button is drawn even without a usable address, and a press then does nothing. A failure to
  // open is swallowed, so it causes no unhandled rejection.
  const openTerms = () => {
    if (isExternalUrl(terms)) Linking.openURL(terms).catch(() => undefined);
  };
  // Formats with no decimals. A missing amount counts as 0, so a bank without a smallest order
  // shows "AED 0" where the currency is AED.
  const price = (amount = 0) => getFormattedPrice(amount, currencyName, 0);

  return (
    <FeedbackView
      state={state}
      errorView={{ message, buttonAction: () => void reload() }}
      emptyView={{
        isVisible: !banks?.length,
        renderCustomView: () => (
          <EmptyView
            image={ThemeManager.images.emiLearnMoreThree}
            title={I18n.t("emi_empty_title")}
            message={I18n.t("emi_empty_message")}
          />
        ),
      }}
    >
      {() => (
        <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
          <BankTabs banks={present(banks)} selected={selected} onSelect={setSelected} />
          <PlanTable plans={present(bank?.bankEmiPlans)} price={price} />
          <HowItWorks minPrice={price(bank?.minimumOrder)} />
          <Button
            accessibilityRole="link"
            title={I18n.t("emi_terms_and_conditions")}
            onPress={openTerms}
            style={styles.terms}
            textStyle={styles.link}
          />
        </ScrollView>
      )}
    </FeedbackView>
  );
};
// A function, so the title is looked up when the options are asked for and not when the module
// loads.
EMILearnMoreScreen.options = () => ({ topBar: { title: { text: I18n.t("emi_installments") } } });

const styles = StyleSheet.create({
  screen: { backgroundColor: "$whiteColor" },
  content: { paddingBottom: "$safeAreaBottomSpacing + 15" },
  terms: { alignSelf: "flex-start", marginTop: 16, marginHorizontal: "$edgeSpacing" },
  link: { fontSize: 14, color: "$blueColor" },
});
