/*
 * Searches for places as the customer types and returns the position of the one pressed. Typing
 * goes through a debounced setter into `input`, which useAPI passes to `find` together with the
 * country's region. A press asks for the place's details, hands the position to `onSelectLocation`
 * and closes the modal.
 */
import { useEffect, useMemo, useState } from "react";
import { Keyboard, View } from "react-native";
import { type MapPoint, platform } from "../../../platform";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { SearchInput } from "../../kit/SearchInput";
import { Text } from "../../kit/Text";
import { NavigationEvents } from "../../navigation/NavigationEvents";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { debounce } from "../../utils/debounce";
import { present } from "../../utils/present";
import { useNewest } from "../../utils/useNewest";
import { type PlacePrediction, PlacesService } from "../PlacesService";
import { PlaceRow } from "./PlaceRow";
import { styles } from "./styles";

export interface GooglePlacesScreenProps extends ScreenProps {
  /** Gets the place's position in degrees. */
  onSelectLocation: (position: MapPoint) => void;
}

const SHORTEST_SEARCH = 2;
const UNTIL_SEARCH = 200;

async function find({ input, region }: { input: string; region: string }) {
  // The text is already trimmed, so " a" has length 1 and gives an empty list without a request,
  // while "ab" is sent.
  if (input.length < SHORTEST_SEARCH) return { data: [] };
  const { data } = await PlacesService.getPredictions(input, region);
  return { data: present(data.predictions) };
}

/** Finds a place by its name and hands its position back. */
export const GooglePlacesScreen: ScreenComponent = (props: GooglePlacesScreenProps) => {
  const { navigator, onSelectLocation } = props;
  const region = useAppSelector(({ settings }) => settings.country.code);
  const [input, setInput] = useState("");
  // Made once, because a new debounced function at each render would have its own timer and no
  // longer hold back the earlier ones.
  const search = useMemo(() => debounce((text: string) => setInput(text.trim()), UNTIL_SEARCH), []);
  // Stops a search that is still waiting when the screen goes away.
  useEffect(() => search.cancel, [search]);
  const [places, state, error] = useAPI(find, { input, region });
  const [chosen, setChosen] = useState<string>();
  const begin = useNewest();

  useEffect(() => {
    const subscription = platform.navigation.onButtonPressed(({ componentId, buttonId }) => {
      // The subscription belongs to the whole platform, not to this screen, hence the test of
      // `componentId`.
      if (componentId === navigator.componentId && buttonId === NavigationEvents.close) Keyboard.dismiss();
    });
    return () => subscription.remove();
  }, [navigator]);

  const locationHandler = ({ lat, lng }: { lat: number; lng: number }) => {
    onSelectLocation({ latitude: lat, longitude: lng });
    void navigator.dismissModal();
  };

  const choose = async ({ place_id }: PlacePrediction) => {
    // A second press while the first is loading makes the first one's `isNewest` false, so neither
    // its position nor its error is used.
    const isNewest = begin();
    setChosen(place_id);
    try {
      const { data } = await PlacesService.getDetails(place_id, region);
      if (!isNewest()) return;
      const { lat, lng } = data.result?.geometry?.location ?? {};
      // Compared with undefined, since 0 is a real coordinate: a place on the equator has a `lat`
      // of 0. The throw lands in the catch below, so it is shown like a failed request.
      if (lat === undefined || lng === undefined) throw new Error("A place without a position");
      locationHandler({ lat, lng });
    } catch (failure) {
      if (!isNewest()) return;
      // Frees the row for another try; after a success it stays busy until the modal is gone.
      setChosen(undefined);
      showGenericError(getDefaultApiError(failure));
    }
  };

  const isSearching = input.length >= SHORTEST_SEARCH;
  // `find` also succeeds with an empty list for short text, so `isSearching` keeps the message
  // away until a real search has found nothing.
  const hasNone = state === ScreenState.SUCCESS && isSearching && places?.length === 0;
  return (
    <ScreenView>
      <SearchInput
        shouldAutoFocus
        placeholder={I18n.t("map_enter_location")}
        onChangeText={search}
        returnKeyType="default"
        style={styles.input}
      />
      <ScrollView offsetHeader="none" keyboardShouldPersistTaps="handled">
        {isSearching
          ? places?.map((place) => (
              <PlaceRow
                key={place.place_id}
                place={place}
                isBusy={place.place_id === chosen}
                onPress={() => void choose(place)}
              />
            ))
          : null}
        {isSearching && state === ScreenState.LOADING && !places?.length ? (
          <Loader style={styles.loader} />
        ) : null}
        {hasNone || error ? (
          <View accessibilityRole="alert" style={styles.message}>
            <Text allowFontScaling>{error || I18n.t("map_no_places")}</Text>
          </View>
        ) : null}
      </ScrollView>
    </ScreenView>
  );
};
GooglePlacesScreen.options = () => ({ topBar: { title: { text: I18n.t("search_location") } } });
