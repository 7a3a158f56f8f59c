/*
 * Lets the customer set a pin on the map and makes it the place to shop from. `confirm` turns the
 * position into a pin, stores it, loads the whoami data where needed and then calls `leave`. With
 * `renderApp` the screen has its own title and skip button, and leaving draws the app; without it,
 * leaving reloads cart and catalog and closes the modal.
 */
import { useState } from "react";
import { View } from "react-native";
import { InitUtil } from "../../account/InitUtil";
import { I18n } from "../../i18n/I18n";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { WhoamiData } from "../../marketplace/WhoamiData";
import { WhoamiActions } from "../../marketplace/whoami";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch } from "../../store/AppHooks";
import { useNewest } from "../../utils/useNewest";
import type { SelectedPin } from "../AddressData";
import type { ServerPosition } from "../AddressService";
import { Map as LocationMap } from "../Map";
import { placePin } from "../placePin";
import { styles } from "./styles";

export interface InitMapScreenProps extends ScreenProps {
  /** The pin to start from. */
  location?: SelectedPin | null;
  /** Before the first tabs are there: what the server offers at the pin is loaded first. */
  loadWhoami?: boolean;
  isInitialFlow?: boolean;
  /** Draws the tabs, from this answer or from the one that led here. */
  renderApp?: (whoami?: WhoamiData) => void;
}

/** Asks where the customer shops: for the first time, or again where there is no address. */
export const InitMapScreen: ScreenComponent = (props: InitMapScreenProps) => {
  const { navigator, location, loadWhoami, isInitialFlow, renderApp } = props;
  const dispatch = useAppDispatch();
  const [isConfirming, setConfirming] = useState(false);
  const begin = useNewest();

  const leave = (whoami?: WhoamiData) => {
    if (renderApp) {
      renderApp(whoami);
    } else {
      InitUtil.triggerCartAndCatalogReload();
      void navigator.dismissModal();
    }
  };

  const confirm = async (position: ServerPosition) => {
    const isNewest = begin();
    setConfirming(true);
    try {
      const pin = await placePin(position);
      // A newer confirmation has taken over by now, so this pin must not be stored.
      if (!isNewest()) return;
      dispatch(WhoamiActions.setWhoamiPin(pin));
      // The pin is dispatched before this. Only with `renderApp` and without `loadWhoami` does the
      // customer leave at once; otherwise both callbacks lead to `leave`, the second without an
      // answer, so the customer isn't held on the map.
      if (renderApp && !loadWhoami) leave();
      else dispatch(WhoamiActions.getWhoami(leave, () => leave(), undefined, isInitialFlow));
    } catch (failure) {
      if (!isNewest()) return;
      // Reset on failure alone: after a success the map stays busy until the screen is left.
      setConfirming(false);
      InitUtil.defaultMapErrorAlert(failure);
    }
  };

  const map = (
    <LocationMap
      navigator={navigator}
      offsetHeader={renderApp ? "none" : "header"}
      location={location ? { latitude: location.lat, longitude: location.lng } : undefined}
      disableCollectionPoints
      isConfirming={isConfirming}
      onConfirmLatLng={(position) => void confirm(position)}
    />
  );
  // Without `renderApp` there is no skip button, and the title comes from the top bar in
  // `options`.
  if (!renderApp) return map;
  return (
    <ScreenView offsetHeader="statusbar">
      <View style={styles.top}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("map_pin_title")}
        </Text>
        <Touchable accessibilityLabel={I18n.t("map_skip")} onPress={() => renderApp()} style={styles.skip}>
          <Text allowFontScaling style={styles.skipText}>
            {I18n.t("map_skip")}
          </Text>
        </Touchable>
      </View>
      {map}
    </ScreenView>
  );
};
InitMapScreen.options = () => ({ topBar: { title: { text: I18n.t("map_pin_title") } } });
