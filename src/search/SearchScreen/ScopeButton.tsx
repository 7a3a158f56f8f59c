/*
 * Shows where a search will look and lets the customer change it. A press opens an overlay with
 * the scopes; the choice goes to `changeScope`, and the new label appears once the owner passes
 * the new `scope` back down. Nothing is kept here.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import type { SelectableItem } from "../../kit/SelectableItem";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { StoreSearchOption } from "../../navigation/StoresUtil";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** None outside a store: nothing is to be chosen then. */
  scopes: readonly StoreSearchOption[];
  scope: StoreSearchOption;
  changeScope: (scope: StoreSearchOption) => void;
}

/** Chooses between the store that the customer came from and the whole marketplace. */
export function ScopeButton({ navigator, scopes, scope, changeScope }: Props) {
  if (scopes.length === 0) return null;
  // The overlay takes items of any kind, so it is told which fields identify and name them. The
  // cast of `changeScope` holds as long as the overlay hands back an entry of `list`.
  const showStoreSearchOptions = () =>
    void navigator.showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: scopes,
        itemIdKey: "code",
        itemTextKey: "name",
        selectedItem: scope,
        isOverlay: true,
        overlayHeight: 200,
        onSelect: changeScope as (item: SelectableItem) => void,
      },
    });
  const text = `${I18n.t("search_in")} ${scope.name}`;
  return (
    <Touchable accessibilityLabel={text} onPress={showStoreSearchOptions} style={styles.scope}>
      <Text numberOfLines={1} style={styles.scopeText}>
        {text}
      </Text>
      <Image source={ThemeManager.icons.arrowDown()} style={styles.scopeArrow} />
    </Touchable>
  );
}
