/*
 * Draws one page of the help from the state that useHelpPage holds. Modules scroll in a list,
 * apart from one sticky module that stands in a footer below it. Answers, uploads and the
 * complaint go back to the hook through callbacks, and new state comes down as props. A link
 * pushes this same screen again with another code, so several pages can be mounted at a time.
 */
import { useEffect, useEffectEvent } from "react";
import { BackHandler, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { SafeArea } from "../../../../src/device/SafeArea";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { FlatList } from "../../../../src/kit/FlatList";
import { ScreenView } from "../../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodHelpModule } from "../FoodHelpModule";
import type { FoodHelpModuleData } from "../FoodHelpPageData";
import { useHelpPage } from "./useHelpPage";

export interface FoodOrderHelpProps extends ScreenProps {
  orderNumber: string;
  /** Nothing for the first page. */
  screenCode?: string;
  /** These two are for the agents of the chat. */
  isVip?: boolean;
  isAlpha?: boolean;
}

/** A page of the help with an order. Every further one is a screen of its own. */
export const FoodOrderHelp: ScreenComponent = (props: FoodOrderHelpProps) => {
  const { navigator, orderNumber, screenCode, isVip, isAlpha } = props;
  const page = useHelpPage(props);
  const { screenState, message, modules, stickyModule, screenTitle, isFormValid } = page;

  // Pages further down the stack listen as well, so one that isn't visible returns false and lets
  // the next listener have the press. The visible one leaves the help altogether, not just one
  // page, and returns true to stop the phone's own handling.
  const handleHardwareBackButton = useEffectEvent(() => {
    if (!navigator.screenIsCurrentlyVisible()) return false;
    void navigator.popToRoot();
    return true;
  });
  // Subscribes once; the effect event still sees the navigator of the latest render.
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => handleHardwareBackButton());
    return () => subscription.remove();
  }, []);

  // The order and the two chat flags travel along, since the next page knows only its props.
  const navigateToScreen = (target: string) => {
    void navigator.push({
      screen: "zarn.FoodOrderHelp",
      passProps: { screenCode: target, orderNumber, isVip, isAlpha },
    });
    AnalyticsZAT.track("help_navigation_link_clicked", { screenCode: screenCode ?? "", target });
  };
  // The list and the footer share this, so a sticky module changes its answer the same way as the
  // others.
  const renderHelpModule = (module: FoodHelpModuleData) => (
    <FoodHelpModule
      item={module}
      {...{ navigateToScreen, orderNumber, navigator, isFormValid, screenTitle, isVip, isAlpha, screenCode }}
      onChange={(value) => page.onModuleChange(module, value)}
      onUpload={page.holdFor}
      onSubmit={page.submitComplaint}
    />
  );
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void page.getHelp() }}
      >
        {() => (
          <>
            <FlatList
              data={modules}
              keyExtractor={({ type }, index) => `${type}-${index}`}
              renderItem={({ item }) => renderHelpModule(item)}
              offsetHeader="none"
              isKeyboardAware
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
            />
            {stickyModule ? <View style={styles.footer}>{renderHelpModule(stickyModule)}</View> : null}
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
// The title stays blank until the page has loaded and the hook merges the real one in.
FoodOrderHelp.options = () => ({
  topBar: { title: { text: "" } },
  bottomTabs: { visible: false, drawBehind: true },
});

/**
 * Works together with the sticky button's own padding: with a safe area that button adds 0 and the
 * footer the inset less 14, so 34 leaves 20. Without one the footer adds 0 and the button 15.
 */
const styles = StyleSheet.create({
  footer: { paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing - 14" : 0) },
});
