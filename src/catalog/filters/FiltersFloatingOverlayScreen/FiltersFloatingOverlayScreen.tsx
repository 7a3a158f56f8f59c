/*
 * Lays a dimmed layer over the listing with a copy of the delivery button and a card of delivery
 * options below it. Each way out goes through leave, which dismisses the overlay and hands a
 * changed search to onClose if there is one. The dimmed area, the button and the hardware back
 * button leave without a change; clearing and choosing an option leave with one.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { BackHandler, Pressable, View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenProps } from "../../../navigation/screens";
import type { CatalogFacet, CatalogSearchQuery } from "../../CatalogPageData";
import { type DeliveryOption, deliveryOptions, FULFILLMENT } from "../deliveryOptions";
import { FastDeliveryButton } from "../FastDeliveryButton";
import { choicesIn, withFilter, withoutFilter } from "../searchChanges";
import { styles } from "./styles";

export interface FiltersFloatingOverlayProps {
  search: CatalogSearchQuery;
  facets: readonly CatalogFacet[];
  canonicalUrl?: string;
  /** How far down the screen the listing's own button stands, which this one covers. */
  filterBtnOffset: number;
  /** Given the search to load. Closing without a choice loads nothing. */
  onClose: (search: CatalogSearchQuery) => void;
}

/** The ways of delivery, right under the button that asked for them. */
export function FiltersFloatingOverlayScreen(props: FiltersFloatingOverlayProps & ScreenProps) {
  const { navigator, search, facets, filterBtnOffset, onClose } = props;
  // Only the first choice is read, as the card works as a radio group and marks one option at
  // most.
  const [chosen] = choicesIn(search, FULFILLMENT);

  // A ref rather than state, so that a second press sees it at once, without waiting for a render.
  const hasLeft = useRef(false);
  // Runs once at most. Without the guard, two quick presses would dismiss twice and could load two
  // searches. The dismissal is started but not awaited, and its failure is ignored, so the changed
  // search is handed over either way.
  const leave = (changed?: CatalogSearchQuery) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    void navigator.dismissOverlay().catch(() => undefined);
    if (changed) onClose(changed);
  };
  // Lets the listener below, added once, call the leave function of the latest render without
  // being added again.
  const goBack = useEffectEvent(() => leave());
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      goBack();
      // Marks the press as handled, so that the system does not also go back from the screen
      // behind.
      return true;
    });
    return () => subscription.remove();
  }, []);

  // Pressing the option that is already chosen still hands over a search; only the ways out
  // without an argument skip onClose.
  return (
    <View aria-modal role="dialog" aria-label={I18n.t("filter_fast_delivery")} style={styles.layer}>
      <Pressable aria-hidden tabIndex={-1} onPress={() => leave()} style={styles.dim} />
      <View style={[styles.place, { top: filterBtnOffset }]}>
        <FastDeliveryButton isOpen search={search} facets={facets} onPress={() => leave()} />
        <View accessibilityRole="radiogroup" style={styles.card}>
          <Button
            title={I18n.t("clear")}
            disabled={!chosen}
            onPress={() => leave(withoutFilter(search, FULFILLMENT))}
            style={styles.clear}
            textStyle={[styles.clearText, chosen ? styles.clearTextOn : null]}
          />
          {deliveryOptions(facets).map((option) => (
            <OptionCard
              key={option.code}
              option={option}
              isSelected={option.code === chosen}
              onPress={() => leave(withFilter(search, FULFILLMENT, option.code))}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

interface OptionCardProps {
  option: DeliveryOption;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Shows the code where an option has no name, and leaves out the second line where it has no
 * description.
 */
const OptionCard = ({ option, isSelected, onPress }: OptionCardProps) => (
  <Touchable
    accessibilityLabel={undefined}
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected }}
    onPress={onPress}
    style={[styles.option, isSelected && styles.selectedOption]}
  >
    <Text style={styles.name}>{option.name ?? option.code}</Text>
    {option.description ? <Text style={styles.description}>{option.description}</Text> : null}
  </Touchable>
);
