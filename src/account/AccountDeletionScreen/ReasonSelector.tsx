/*
 * Shows the chosen reason, or a placeholder, in a row that opens an overlay with the list of
 * reasons. The choice is not kept here: the overlay gets the parent's onSelect, and the new reason
 * comes back as selectedReason.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { DeactivationReason } from "../CustomerService";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  reasons: readonly DeactivationReason[];
  selectedReason?: DeactivationReason;
  onSelect: (reason: DeactivationReason) => void;
}

export function ReasonSelector({ navigator, reasons, selectedReason, onSelect }: Props) {
  // The overlay is told by name which fields hold the id and the text, so renaming reasonCode or
  // name in DeactivationReason means changing these strings too.
  const open = () =>
    void navigator.showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: reasons,
        itemIdKey: "reasonCode",
        itemTextKey: "name",
        selectedItem: selectedReason,
        isOverlay: true,
        onSelect,
      },
    });
  // The highlight depends on the code and the text on the name, so a reason without a code would
  // show its name unhighlighted.
  const isChosen = Boolean(selectedReason?.reasonCode);
  const text = selectedReason?.name ?? I18n.t("deletion_reason_placeholder");
  return (
    <>
      <Text allowFontScaling style={styles.label}>
        {I18n.t("deletion_reason")}
      </Text>
      <Touchable
        accessibilityLabel={`${I18n.t("deletion_reason")}: ${text}`}
        onPress={open}
        style={[styles.reason, isChosen && styles.activeReason]}
      >
        <Text allowFontScaling style={[styles.reasonText, isChosen && styles.activeReasonText]}>
          {text}
        </Text>
        <Image source={ThemeManager.icons.arrowRight()} style={styles.icon} />
      </Touchable>
    </>
  );
}
