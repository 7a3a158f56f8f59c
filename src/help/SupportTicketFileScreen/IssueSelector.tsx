/*
 * Shows the chosen issue in a field and opens an overlay with the list to choose from. It keeps no
 * state: the choice goes out through `onSelect` and comes back as `selected`.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { TicketIssue } from "../TicketService";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  title: string;
  issues: readonly TicketIssue[];
  /**
   * Undefined until something is chosen, which also keeps the field in its inactive style.
   */
  selected?: TicketIssue;
  onSelect: (issue: TicketIssue) => void;
}

export function IssueSelector({ navigator, title, issues, selected, onSelect }: Props) {
  // The overlay is told which fields identify and name an entry. The selected item is passed as a
  // code only, which is undefined before the first choice.
  const open = () =>
    void navigator.showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: issues,
        itemIdKey: "code",
        itemTextKey: "name",
        selectedItem: { code: selected?.code },
        isOverlay: true,
        onSelect,
      },
    });
  // Serves as the visible text and as part of the accessibility label, so the two agree.
  const text = selected?.name ?? I18n.t("support_ticket_choose");
  return (
    <>
      <Text allowFontScaling style={styles.label}>
        {title}
      </Text>
      <Touchable
        accessibilityLabel={`${title}: ${text}`}
        onPress={open}
        style={[styles.selector, selected && styles.activeSelector]}
      >
        <Text allowFontScaling style={[styles.selectorText, selected && styles.activeSelectorText]}>
          {text}
        </Text>
        <Image source={ThemeManager.icons.arrowDown()} style={styles.arrow} />
      </Touchable>
    </>
  );
}
