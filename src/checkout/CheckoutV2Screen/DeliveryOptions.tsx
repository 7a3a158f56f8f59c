/*
 * Draws the delivery options as a sideways row of checkboxes, and below it a line that can lead to
 * earlier dates. The options come from the session as an object by code, are made into a list for
 * drawing, and the code goes back to the server when one is toggled. Ticks follow the session
 * alone, so a press shows only after onEdit has led to a new one. Each press is tracked before it
 * takes effect.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { HorizontalScrollView } from "../../kit/HorizontalScrollView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData, DeliveryOption } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { showInfo } from "../showInfo";
import { styles as shared } from "../styles";

interface Props {
  session: CheckoutSessionData;
  navigator: ScreenNavigator;
  onEdit: EditSession;
  /**
   * Called after the tracking; unfolding the dates and scrolling to them is the parent's work.
   */
  onShowDates: () => void;
}

/** What the customer can ask of whoever brings the order, and whether it could come earlier. */
export function DeliveryOptions({ session, navigator, onEdit, onShowDates }: Props) {
  const { icons } = ThemeManager;
  // Its message decides whether the line is drawn, and its action, which is the text of the link,
  // whether it can be pressed. A message alone is therefore plain information.
  const push = session.deliveryOptionsPush;
  // Codes without an option are left out, so { a: option, b: null } gives one chip, for a. The
  // code is kept beside its option because the option alone wouldn't say which one to toggle.
  // Missing deliveryOptions give an empty list and no row.
  const options = Object.entries(session.deliveryOptions ?? {}).flatMap(([code, option]) =>
    option ? [{ code, option }] : [],
  );
  // "active" is the state wanted, not the present one: the chip passes !isActive, so a ticked
  // option sends false.
  const toggle = (code: string, active: boolean) => {
    AnalyticsZAT.track("delivery_click", { code, status: active });
    onEdit(() => CheckoutService.setDeliveryOption({ code, active }));
  };
  // Reached only from the info button, which is drawn only for an option with a description.
  const explain = (code: string, { message, description, icon }: DeliveryOption) => {
    AnalyticsZAT.track("info_click", { info_type: code, pn: "page_checkout" });
    showInfo(navigator, { title: message, description, icon });
  };
  const showDates = () => {
    AnalyticsZAT.track("faster_delivery_click");
    onShowDates();
  };
  return (
    <>
      {options.length > 0 ? (
        <HorizontalScrollView
          data={options}
          keyExtractor={({ code }) => code}
          renderItem={({ item: { code, option } }) => {
            // Any status other than "active" and "disabled" gives an unticked box that can be
            // pressed.
            const isActive = option.status === "active";
            // Blocks only the checkbox. The info button is a Touchable of its own beside it, so
            // the customer can still read about an option that can't be chosen.
            const isDisabled = option.status === "disabled";
            return (
              <View style={[styles.chip, isActive && styles.active, isDisabled && shared.dimmed]}>
                <Touchable
                  accessibilityLabel={undefined}
                  accessibilityRole="checkbox"
                  aria-checked={isActive}
                  disabled={isDisabled}
                  onPress={() => toggle(code, !isActive)}
                  style={shared.choice}
                >
                  <Image
                    source={(isActive ? icons.checkboxChecked : icons.checkboxUnchecked)()}
                    style={shared.icon}
                  />
                  <Text style={shared.text}>{option.message}</Text>
                </Touchable>
                {option.description ? (
                  <Touchable
                    accessibilityLabel={I18n.t("checkout_about", { name: option.message })}
                    onPress={() => explain(code, option)}
                    style={shared.info}
                  >
                    <Image source={icons.checkoutInfoIcon()} style={styles.mark} />
                  </Touchable>
                ) : null}
              </View>
            );
          }}
        />
      ) : null}
      {push?.message ? (
        <Touchable
          accessibilityLabel={undefined}
          activeOpacity={1}
          disabled={!push.action}
          onPress={showDates}
          style={styles.push}
        >
          <Text style={[shared.text, shared.grow]}>{push.message}</Text>
          {push.action ? <Text style={shared.link}>{push.action}</Text> : null}
        </Touchable>
      ) : null}
    </>
  );
}

/**
 * The chip is styled in layers: base, then active, then dimmed, where the later ones win. "active"
 * therefore needs to name only the two colours that differ.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: "row",
    alignItems: "center",
    marginEnd: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey3",
  },
  active: { borderColor: "$accentColor", backgroundColor: "$lightBlueColor" },
  mark: { width: 16, height: 16 },
  push: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "$lightOrangeColor",
  },
});
