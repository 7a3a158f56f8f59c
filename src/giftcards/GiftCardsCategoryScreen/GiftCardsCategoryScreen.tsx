/*
 * Shows the order form for one category of gift cards and takes the filled-in order to the
 * checkout. The category comes from a page that already holds it or, for a link, from a catalog
 * loaded by its code. A submit adds the currency code of the settings and runs through
 * customerStatusHandler, to which checkOut hands itself, so that a guest's order goes on after
 * signing in.
 */
import { useState } from "react";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenParams } from "../../navigation/ScreenParams";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { GiftCardCatalog, GiftCardCategory } from "../GiftCardData";
import { GiftCardsOrderPlacementForm } from "../GiftCardsOrderPlacementForm";
import { loadCatalog } from "../loadCatalog";

export interface GiftCardsCategoryScreenProps extends ScreenProps {
  giftCardsCatalog?: GiftCardCatalog;
  selectedCategory?: GiftCardCategory;
  /** From a link, which brings neither of them. */
  categoryCode?: string;
  parentContext?: object;
}

/** The gift cards for one occasion, and the order of some. */
export const GiftCardsCategoryScreen: ScreenComponent<GiftCardsCategoryScreenProps> = (props) => {
  const { navigator, giftCardsCatalog, selectedCategory, categoryCode } = props;
  const customer = useAppSelector((state) => state.customer);
  const { currencyName, currencyCode } = useAppSelector(({ settings }) => settings.country);
  // The initializer runs on the first render only, so all renders share one wrapper. A new one
  // each time would forget which navigation is already under way.
  const [taps] = useState(() => oneAtATime(navigator));
  // Without them the whole catalog leaves them to that of the category.
  const hasDesigns = present(selectedCategory?.theme_list).length > 0;
  // A code from a link wins over that of a category passed along.
  const code = categoryCode ?? selectedCategory?.category_code;
  // The catalog passed in is used only together with a category that has designs. Otherwise null
  // goes in, and the catalog is loaded by code.
  const [catalog, state, message, , reload] = useAPI(
    loadCatalog,
    code,
    hasDesigns ? (giftCardsCatalog ?? null) : null,
  );
  // With designs the category is taken as it came, even if the catalog doesn't list it. Otherwise
  // it is looked up by its code, and finding none leads to the view for a missing category below.
  const category = hasDesigns
    ? selectedCategory
    : present(catalog?.category_list).find((one) => one.category_code === code);
  /** Only customers have cards to pay with. */
  const checkOut = (passProps: ScreenParams["GiftCardsCheckoutScreen"]) =>
    customerStatusHandler(
      taps,
      () => checkOut(passProps),
      () => void taps.push({ screen: "zarn.GiftCardsCheckoutScreen", passProps }),
    );
  // Goes through taps like the checkout, so repeated presses don't stack up screens.
  const openStore = () => void taps.push({ screen: "zarn.GiftCardsLandingScreen", passProps: {} });
  // The outer view follows the loading, and its button loads again. The inner one is for a catalog
  // that did arrive but lacks the category: asking again wouldn't help, so its button leads to the
  // store instead.
  return (
    <ScreenView>
      <FeedbackView
        state={state}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void reload() }}
      >
        {() =>
          catalog && category ? (
            <GiftCardsOrderPlacementForm
              navigator={navigator}
              customer={customer}
              currencyName={currencyName}
              catalog={catalog}
              selectedCategory={category}
              onSubmitForm={(values) =>
                checkOut({
                  orderDetails: { ...values, currency_code: currencyCode },
                  selectedCategory: category,
                })
              }
            />
          ) : (
            <FeedbackView
              state="ERROR"
              offsetHeader="none"
              errorView={{
                title: I18n.t("gc_category_missing_title"),
                message: I18n.t("gc_category_missing_text"),
                image: ThemeManager.images.giftCardsOrderSuccess,
                buttonText: I18n.t("gc_go_to_gift_cards"),
                buttonAction: openStore,
              }}
            />
          )
        }
      </FeedbackView>
    </ScreenView>
  );
};

// Works on the bare props, outside the component, so it can't know a category that is loaded
// later. Opened with a code alone, the screen gets the general title.
GiftCardsCategoryScreen.options = (passProps) => {
  const { selectedCategory } = passProps as unknown as GiftCardsCategoryScreenProps;
  const text = selectedCategory?.category_name ?? I18n.t("gc_gift_cards");
  return {
    topBar: { title: { text } },
    bottomTabs: { visible: false, drawBehind: true },
  };
};
