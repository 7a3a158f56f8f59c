/*
 * Lists the help options for one order and acts on the one chosen. useHelpCenter brings the
 * options and the state of the load, and useComplaintStep runs the step that reports an issue;
 * both feed one FeedbackView. An option with a page of its own opens the detail screen, and any
 * other runs its action straight away.
 */
import { ScrollView, View } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { LinkRow } from "../../../../src/orders/LinkRow";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { present } from "../../../../src/utils/present";
import { GroceryModal } from "../../GroceryModalHeader";
import { GroceryUtils } from "../../GroceryUtils";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import type { GroceryHelpCenterOption } from "../GroceryHelpCenterContent";
import { useComplaintStep } from "../useComplaintStep";
import { useHelpCenter } from "./useHelpCenter";

export interface GroceryHelpCenterScreenProps extends ScreenProps {
  orderNr: string;
}

/** What can be done about an order that somebody isn't happy with. */
export const GroceryHelpCenterScreen = (props: GroceryHelpCenterScreenProps) => (
  <OfGroceryCustomer navigator={props.navigator}>
    <HelpCenter {...props} />
  </OfGroceryCustomer>
);

/**
 * The hooks live here and not in the exported component, so nothing is loaded until
 * OfGroceryCustomer renders its children.
 */
function HelpCenter({ navigator, orderNr }: GroceryHelpCenterScreenProps) {
  const customerCareNumber = useAppSelector(({ settings }) => settings.customerCareNumber);
  const { screenState, setScreenState, helpContent, load } = useHelpCenter(orderNr);
  // A failed step puts the whole screen into its error state. The button there calls load, which
  // fetches the options again and doesn't repeat the step.
  const { isLoading, reportIssue } = useComplaintStep(navigator, orderNr, () =>
    setScreenState(ScreenState.ERROR),
  );
  const choose = ({ content, action }: GroceryHelpCenterOption) => {
    // The page comes first: where an option has both content and an action, the action isn't run.
    if (!hasMembers(content)) {
      GroceryUtils.handleHelpCenterActions(action, reportIssue, customerCareNumber, navigator);
      return;
    }
    // The page travels in the props, so the detail screen has nothing to load. It gets this
    // screen's title for its header.
    void oneAtATime(navigator).push({
      screen: "zarn.GroceryHelpDetailScreen",
      passProps: { content, orderNr, headerTitle: helpContent?.title },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  };
  // A running step shows as RELOADING whatever the load's own state is. The row keys include the
  // index because two options may have the same text, or none.
  return (
    <GroceryModal navigator={navigator} headerTitle={helpContent?.title}>
      <FeedbackView
        state={isLoading ? ScreenState.RELOADING : screenState}
        offsetHeader="none"
        errorView={{ message: I18n.t("common_request_failed"), buttonAction: () => void load() }}
      >
        {() => (
          <ScrollView>
            {present(helpContent?.options).map((option, index) => (
              <View key={`${option.text}-${index}`} style={styles.option}>
                <LinkRow title={option.text} onPress={() => choose(option)} />
              </View>
            ))}
          </ScrollView>
        )}
      </FeedbackView>
    </GroceryModal>
  );
}

const styles = StyleSheet.create({
  option: { marginHorizontal: "$edgeSpacing", borderBottomWidth: 1, borderBottomColor: "$borderColor" },
});
