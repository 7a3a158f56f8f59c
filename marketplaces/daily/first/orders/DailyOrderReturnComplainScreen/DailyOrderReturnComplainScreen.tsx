/*
 * Lets the customer choose which pieces of an order to complain about or return. The loaded record
 * holds one list for each kind; kinds with entries become tabs, and the active tab decides which
 * list is shown, whether the limit applies and which screen comes next. The selection is a set of
 * item numbers, emptied on a change of tab and turned back into full items when moving on. With
 * nothing in either list, an empty view leads to the help centre.
 */
import { useState } from "react";
import { Linking, View } from "react-native";
import { platform } from "../../../../../platform";
import config from "../../../../../src/api/altConfig";
import { useRecord } from "../../../../../src/api/useRecord";
import { I18n } from "../../../../../src/i18n/I18n";
import { EmptyView } from "../../../../../src/kit/EmptyView";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { RadioRow } from "../../../../../src/kit/RadioRow";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { Text } from "../../../../../src/kit/Text";
import { mayOpen, oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { OrderService } from "../../../../../src/orders/OrderService";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { present } from "../../../../../src/utils/present";
import { GroceryButton, ScreenFooter } from "../../../ScreenFooter";
import { PillTabs } from "../PillTabs";
import { ProductLine } from "../ProductLine";
import { stepStyles } from "../stepStyles";

export interface DailyOrderReturnComplainScreenProps extends ScreenProps {
  orderNumber: string;
  paymentMethodCode?: string;
}

/** So many items a complaint can be about. */
const mostComplained = 5;

/**
 * The keys double as field names of the loaded record and as tab values, so they must match the
 * names of its lists.
 */
const titles = { complains: "daily_complain", returns: "daily_return" } as const;
type Kind = keyof typeof titles;

/**
 * Passes itself to mayOpen as the key. Being declared at module level it is the same function on
 * every call, whereas one made inside the component would differ with each render.
 */
const showLimit = () =>
  mayOpen(showLimit) &&
  void platform.navigation.showOverlay({
    component: {
      name: "zarn.DailyComplainItemsLimitationScreen",
      passProps: { limit: mostComplained },
      options: {
        overlay: { handleKeyboardEvents: true },
        layout: { componentBackgroundColor: "transparent" },
      },
    },
  });

/**
 * Linking.openURL rejects when the address can't be opened; the empty catch keeps that from
 * becoming an unhandled rejection, and the press then has no effect.
 */
const renderNothing = () => (
  <EmptyView
    image={ThemeManager.images.dailyEmptyReturnComplain}
    title={I18n.t("daily_no_items_eligible_for_help")}
    message={I18n.t("daily_you_have_filled_all_items")}
    buttonText={I18n.t("daily_help_center")}
    buttonAction={() => void Linking.openURL(config.dailyHelpCenterUrl).catch(() => undefined)}
  />
);

/** The first step of a complaint or a return: what it is about. */
export const DailyOrderReturnComplainScreen: ScreenComponent = (
  props: DailyOrderReturnComplainScreenProps,
) => {
  const { navigator, orderNumber, paymentMethodCode } = props;
  const { data, screenState, message, load } = useRecord(
    OrderService.getDailyOrderReturnComplain,
    orderNumber,
  );
  // Holds itemNr, not SKU, so that two pieces of the same product can be chosen separately.
  // Changes must put a new Set in place, as React ignores a state update with the same reference.
  const [selectedItemIds, setSelectedItemIds] = useState<ReadonlySet<string>>(new Set());
  // Stays undefined until the customer picks a tab, so the default can follow the data once it
  // arrives.
  const [pickedTab, setPickedTab] = useState<Kind>();
  const tabs = (["complains", "returns"] as const).filter((kind) => present(data?.[kind]).length > 0);
  // If just returns has entries, tabs is ["returns"] and that becomes active without a press. The
  // final "complains" applies while loading or when both lists are empty, and then gives an empty
  // item list.
  const activeTab = pickedTab ?? tabs[0] ?? "complains";
  const items = present(data?.[activeTab]);

  // The selection must go with the tab. Numbers kept from the other list would leave the continue
  // button enabled while goOn, which filters the current list, might find none of them; and more
  // than five chosen returns would exceed the limit for complaints.
  const pickTab = (kind: Kind) => {
    setPickedTab(kind);
    setSelectedItemIds(new Set());
  };
  // Removes the number first and sees whether the set shrank. From {a, b}, toggling b leaves [a],
  // and 1 < 2 means it was selected, so {a} is stored. Toggling c leaves both, 2 < 2 fails, and
  // {a, b, c} is stored.
  const toggle = (itemNr: string) => {
    const others = [...selectedItemIds].filter((one) => one !== itemNr);
    const isSelected = others.length < selectedItemIds.size;
    // With five complaints chosen, a sixth opens the notice and leaves the selection as it was.
    // Deselecting still works at the limit, and returns have none.
    if (!isSelected && activeTab === "complains" && others.length >= mostComplained) showLimit();
    else setSelectedItemIds(new Set(isSelected ? others : [...others, itemNr]));
  };
  // Filtering items keeps the order of the list, not that of the presses, and gives the next step
  // whole items instead of numbers. Both kinds of reasons are sent along whichever screen follows.
  const goOn = () => {
    const passProps = {
      orderNumber,
      itemDetails: items.filter(({ itemNr }) => selectedItemIds.has(itemNr)),
      skuEnricher: data?.skuEnricher,
      complainReasons: data?.complainReasons,
      returnReasons: data?.returnReasons,
      addresses: data?.addresses,
      paymentMethodCode,
    };
    void oneAtATime(navigator).push(
      activeTab === "returns"
        ? { screen: "zarn.DailyOrderReturnDetailsScreen", passProps }
        : { screen: "zarn.DailyOrderComplainDetailsScreen", passProps },
    );
  };
  // Chosen by what is on offer before what is active: with both kinds present the text covers both
  // and does not change with the tab.
  const description = tabs.length > 1 ? "return_complain" : activeTab === "returns" ? "return" : "complain";
  // One kind alone needs no tab bar. The bar and the footer sit outside the ScrollView, so they
  // stay in view while the items scroll.
  return (
    <ScreenView style={stepStyles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ isVisible: tabs.length === 0, renderCustomView: renderNothing }}
      >
        {() => (
          <>
            {tabs.length > 1 ? (
              <PillTabs
                tabs={tabs.map((kind) => ({ value: kind, title: I18n.t(titles[kind]) }))}
                active={activeTab}
                onPick={pickTab}
              />
            ) : null}
            <ScrollView
              offsetHeader="none"
              style={stepStyles.screen}
              contentContainerStyle={stepStyles.content}
            >
              <Text allowFontScaling accessibilityRole="header" style={stepStyles.title}>
                {I18n.t("daily_need_help")}
              </Text>
              <Text allowFontScaling style={stepStyles.text}>
                {I18n.t(`daily_${description}_description`)}
              </Text>
              <View style={stepStyles.card}>
                <Text allowFontScaling style={stepStyles.bold}>
                  {`${I18n.t("order")} ${leftToRight(orderNumber)}`}
                </Text>
                {items.map(({ itemNr, sku, unitPrice }) => {
                  const isSelected = selectedItemIds.has(itemNr);
                  return (
                    <RadioRow
                      key={itemNr}
                      isMulti
                      isSelected={isSelected}
                      mark={ThemeManager.icons[isSelected ? "radioChecked" : "radioUnchecked"]()}
                      onPress={() => toggle(itemNr)}
                    >
                      <ProductLine product={data?.skuEnricher?.[sku]} price={unitPrice} />
                    </RadioRow>
                  );
                })}
              </View>
            </ScrollView>
            <ScreenFooter>
              <GroceryButton
                title={I18n.t("continue")}
                disabled={selectedItemIds.size === 0}
                onPress={goOn}
              />
            </ScreenFooter>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
DailyOrderReturnComplainScreen.options = () => ({ topBar: { title: { text: I18n.t("daily_help") } } });
