/*
 * Puts the address map screen together: the search field above the map, notes, errors, hints and
 * controls over its lower part, and the panel with the confirm button beneath. `useMap` holds the
 * position, the location state and the points, and the canvas and the panel both read from it and
 * call back into it. A search result goes to `selectPlace`, the locate button to
 * `selectCurrentLocation`. Confirming ends in `confirmHandler`, which turns the current choice
 * into a callback of the props. A static map has neither panel nor tooltip.
 */
import { useImperativeHandle } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Touchable } from "../../kit/Touchable";
import { UIManager } from "../../kit/UIManager";
import { AddressTypes } from "../../marketplace/AddressTypes";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { CollectionPointsToggle } from "./CollectionPointsToggle";
import { ErrorMessage, failures } from "./ErrorMessage";
import { MapCanvas } from "./MapCanvas";
import { MapPanel } from "./MapPanel";
import type { MapProps } from "./MapProps";
import { MapTooltip } from "./MapTooltip";
import type { NearbyPoint } from "./nearbyPoints";
import { SearchLocation } from "./SearchLocation";
import { ShortAddressButton } from "./ShortAddressButton";
import { styles } from "./styles";
import { toServer } from "./useArea";
import { useMap } from "./useMap";

/** The customer's own address for a collection point, or a new one. */
function addressOf({ savedAddress, lat, lng, city, area, thumbnail, collectionPointCode }: NearbyPoint) {
  // A saved address is returned as it is and keeps its own details. Otherwise a new one is built
  // from the fields that describe the place, leaving out those meant for the list, such as the
  // distance.
  const type = AddressTypes.COLLECTION;
  return savedAddress ?? { lat, lng, city, area, thumbnail, collectionPointCode, type };
}

/** Where the customer places a pin or chooses a collection point. */
export function AddressMap(props: MapProps) {
  const { navigator, offsetHeader = "header", isStaticMap, isCollectionPointSelection } = props;
  // Called once here and handed down. A second call in a child would have state of its own, and
  // the map and the panel would drift apart.
  const map = useMap(props);
  const { area, points, location, selectPlace, selectCurrentLocation } = map;
  const addresses = useAppSelector(({ address }) => address.addresses);
  const isInSaudiArabia = useAppSelector(({ settings }) => settings.country.code === "SA");

  /** One card at a time: together they would have little room. */
  const hasTooltip = !isStaticMap && !isCollectionPointSelection && !failures.includes(map.locationState);

  // The order matters: a listed point comes first, then a chosen code that isn't listed, then the
  // bare position. A chosen code never falls through to the position, so a customer who picked a
  // locker doesn't confirm the pin instead. With "old" chosen before and just A and B around the
  // pin, the earlier point is kept; with no code and the pin at 25.27, 55.3, the server's scale
  // gives 252700000, 553000000.
  const confirmHandler = () => {
    if (points.selected) props.onConfirmCollectionPoint?.(addressOf(points.selected), addresses);
    else if (points.selectedCode) {
      // One that was chosen before and isn't among those around the pin.
      if (points.selectedCode === props.selectedCollectionPoint) props.onKeepCollectionPoint?.();
    } else if (location) props.onConfirmLatLng?.(toServer(location));
    AnalyticsZAT.track("address_pin_confirm", props.trackingParams);
  };
  // Without a dependency list the handle is renewed on each render. A fixed one would keep the
  // first `confirmHandler`, with the points and the position of that time.
  useImperativeHandle(props.ref, () => ({ selectCurrentLocation, confirmHandler }));

  return (
    <View style={[styles.container, { paddingTop: UIManager.contentTopOffset(offsetHeader) }]}>
      <View style={styles.map}>
        {map.showMap ? <MapCanvas map={map} isStaticMap={isStaticMap} /> : <Loader style={styles.loader} />}
        <View style={styles.above}>
          <SearchLocation
            navigator={navigator}
            onSelectLocation={selectPlace}
            {...area.area}
            footerView={
              isInSaudiArabia
                ? () => <ShortAddressButton navigator={navigator} onSelectLocation={selectPlace} />
                : undefined
            }
          />
        </View>
        <View style={styles.below}>
          {props.noteComponent?.()}
          <ErrorMessage locationState={map.locationState} onGoToSettings={map.goToSettings} />
          {hasTooltip && <MapTooltip />}
          <View style={styles.controls}>
            <Touchable
              accessibilityLabel={I18n.t("locate_me")}
              isBusy={map.locationState === "LOADING"}
              onPress={() => void selectCurrentLocation({ forceLocationRequest: true })}
              style={styles.locate}
            >
              <Image source={ThemeManager.images.location()} style={styles.locateIcon} />
            </Touchable>
            {Marketplace.has("collectionPoints") && (
              <CollectionPointsToggle
                hide={!points.hasPointsInView}
                showCollectionPoints={map.showCollectionPoints}
                onChange={map.toggleCollectionPoints}
              />
            )}
          </View>
        </View>
      </View>
      {!isStaticMap && <MapPanel map={map} {...props} onConfirm={confirmHandler} />}
    </View>
  );
}
