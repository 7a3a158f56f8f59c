/*
 * Lets a customer follow a store, by way of the sign-in for a guest, and then turns into a link to
 * the followed stores. Whether the store is followed lives in rowMemory, while the component's own
 * state holds just the loading.
 */
import { useState } from "react";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { rowMemory } from "../../cms/rowMemory";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { StoreInfo } from "../../navigation/storeInfo";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { useIsHere } from "../../utils/useIsHere";
import { FollowedStoresService } from "../FollowedStoresService";
import { styles } from "./styles";

interface Props {
  store: StoreInfo;
  storeCode: string;
  navigator: ScreenNavigator;
}

/** Follows the store; from then on it leads to all that the customer follows. */
export function FollowButton({ store, storeCode, navigator }: Props) {
  // Seeded from the store's settings, where a missing flag counts as not followed. Writing to it
  // doesn't render the button; the change of isLoading does.
  const memory = rowMemory(store, "follow", () => ({ isFollowed: Boolean(store.settings?.isFollowed) }));
  const [isLoading, setLoading] = useState(false);
  // follow keeps the value of the render it was made in, so after a guest's press it is still true
  // once the sign-in is done.
  const isGuest = useAppSelector(({ customer }) => customer.status !== CustomerState.SIGNED_IN);
  const isHere = useIsHere();

  const follow = async () => {
    setLoading(true);
    try {
      await FollowedStoresService.followStore({ storeCode });
      memory.isFollowed = true;
      // The sign-in has had the page loaded anew, perhaps before the server knew.
      if (isGuest && !isHere()) EventEmitter.catalogReload();
    } catch (error) {
      // isFollowed is untouched here, so the button still offers to follow.
      showGenericError(getDefaultApiError(error));
    } finally {
      // The render that this causes also shows the new title, which is why isFollowed has to be
      // set before it.
      setLoading(false);
    }
  };
  const press = () => customerStatusHandler(navigator, press, () => void follow());
  return (
    <Button
      title={I18n.t(memory.isFollowed ? "store_followed" : "store_follow")}
      isLoading={isLoading}
      onPress={memory.isFollowed ? () => void navigator.push({ screen: "zarn.FollowedStoresScreen" }) : press}
      style={styles.follow}
      textStyle={styles.followText}
    />
  );
}
