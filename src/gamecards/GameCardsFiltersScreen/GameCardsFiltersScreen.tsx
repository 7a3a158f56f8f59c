/*
 * Lets the customer tick regions and type a price range, and gives both to the caller in one go.
 * Until then the regions are in local state and the prices are texts in the form, so leaving
 * without applying changes nothing outside. Submitting turns the texts into numbers, calls
 * `onApply` and dismisses the modal. While `priceErrors` finds fault with the texts, the button
 * stays disabled.
 */
import { useState } from "react";
import { Form } from "react-final-form";
import { View } from "react-native";
import { type PriceTexts, priceErrors } from "../../catalog/filters/priceErrors";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { FormTextInput } from "../../kit/FormTextInput";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { RadioRow } from "../../kit/RadioRow";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { creamOptions } from "../creamOptions";
import type { GameCardStoreFilter, SelectedPrice } from "../GameCardsStoreScreen/cardList";
import { styles } from "./styles";

export interface GameCardsFiltersScreenProps extends ScreenProps {
  /**
   * The regions with their present choice, which the screen starts from.
   */
  stores: readonly GameCardStoreFilter[];
  /**
   * The limits in force, which fill the fields at first; `priceRange` gives the placeholders and
   * stands in for an empty field.
   */
  price: SelectedPrice;
  /** From the cheapest card to the dearest. */
  priceRange: SelectedPrice;
  /**
   * Gets the full list of regions, with `isActive` telling the chosen ones, not just those that
   * are ticked.
   */
  onApply: (stores: readonly GameCardStoreFilter[], price: SelectedPrice) => void;
}

/** Which regions the cards are for, and what they may cost. */
export const GameCardsFiltersScreen: ScreenComponent<GameCardsFiltersScreenProps> = (props) => {
  const { navigator, price, priceRange, onApply } = props;
  // The prop counts for the first render alone; a later change to it doesn't reach a screen that
  // is already open.
  const [stores, setStores] = useState(props.stores);
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // Makes a new list with a new object for the one region that changes. Flipping `isActive` in
  // place would alter the caller's own objects before anything is applied.
  const toggle = (id: string) =>
    setStores(stores.map((store) => (store.id === id ? { ...store, isActive: !store.isActive } : store)));
  // With a range from 10 to 500, an empty `min` and "50" as `max` give 10 and 50. A typed "0" is a
  // text that isn't empty, so it stays 0 and doesn't fall back to 10.
  const apply = ({ min, max }: PriceTexts) => {
    // An empty field sets no limit.
    onApply(stores, { min: Number(min || priceRange.min), max: Number(max || priceRange.max) });
    // The caller has the new choice before the modal starts to close.
    void navigator.dismissModal();
  };
  // Called as a function, not used as a component: a component defined in here would be a new type
  // at each render, and its input would be mounted anew and lose the focus. `id` is at once the
  // form's member, the key of the label and the member of `priceRange`.
  const field = (id: "min" | "max") => (
    <FormTextInput
      id={id}
      accessibilityLabel={I18n.t(id)}
      placeholder={String(priceRange[id])}
      keyboardType="decimal-pad"
      containerStyle={styles.field}
      style={styles.input}
    />
  );
  // Ticking a region renders the form with a new `initialValues` object that holds the same texts.
  // The form library compares the members, so prices already typed aren't reset.
  return (
    <Form<PriceTexts>
      initialValues={{ min: String(price.min), max: String(price.max) }}
      validate={priceErrors}
      onSubmit={apply}
    >
      {({ handleSubmit, hasValidationErrors }) => (
        <ScreenView isKeyboardAware style={styles.screen}>
          <ScrollView
            offsetHeader="none"
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("gm_c_filter_stores")}
            </Text>
            {stores.map(({ id, name, imageUrl, isActive }) => (
              <RadioRow
                key={id}
                isMulti
                isSelected={isActive}
                title={name}
                icon={<Image source={imageUrl} style={styles.flag} />}
                onPress={() => toggle(id)}
              />
            ))}
            <View style={styles.line} />
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("gm_c_filter_price")}
            </Text>
            <View style={styles.prices}>
              {field("min")}
              <Text allowFontScaling style={styles.to}>
                {I18n.t("gm_c_filter_to")}
              </Text>
              {field("max")}
            </View>
            <Text allowFontScaling style={styles.note}>
              {I18n.t("gm_c_filter_price_range", {
                min: getFormattedPrice(priceRange.min, currency),
                max: getFormattedPrice(priceRange.max, currency),
              })}
            </Text>
          </ScrollView>
          <View style={styles.footer}>
            <PrimaryButton
              title={I18n.t("gm_c_filter_apply").toUpperCase()}
              disabled={hasValidationErrors}
              onPress={() => void handleSubmit()}
            />
          </View>
        </ScreenView>
      )}
    </Form>
  );
};

// Takes just the two bars from the shared options, and replaces the title to give it its own text
// and colour.
GameCardsFiltersScreen.options = () => {
  const { topBar, statusBar } = creamOptions("");
  const title = { text: I18n.t("gm_c_filter_screen_title"), color: ThemeManager.colors.zarnBlack() };
  return { topBar: { ...topBar, title }, statusBar };
};
