/*
 * Offers three actions on one wishlist: switching its public access, copying its link and sending
 * the link through the system's sharing. The list is read from the store by its index, so the
 * switch, the icon and the count follow each update. Copying and sending both go through
 * `oncePublic`, which first makes a private list public and leaves the sheet before it acts. If
 * that update fails, the sheet stays open and no link is given out.
 */
import { useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { showSnackBar } from "../../snackbar/showSnackBar";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { accessOf, isPublic } from "../access";
import { OptionsSheet } from "../OptionsSheet";
import { WishlistActions } from "../WishlistActions";
import { wishlistLink } from "../wishlistLink";

export interface WishlistShareScreenProps extends ScreenProps {
  wishlistIndex: number;
}

/** Gives the link of a list to others. A link opens a public list only, so sharing makes the list public. */
export function WishlistShareScreen({ navigator, wishlistIndex }: WishlistShareScreenProps) {
  // The index points into the current array, which may have become shorter, so `list` can be
  // undefined. The defaults below keep the sheet drawable in that case.
  const list = useAppSelector(({ wishlist }) => wishlist.wishlistsData[wishlistIndex]);
  const sender = useAppSelector(({ customer }) => customer.firstName);
  const abTests = useAppSelector(({ settings }) => settings.abTests);
  const dispatch = useAppDispatch();
  const { sheet, leaveFor } = useSheet();
  const [isLoading, setLoading] = useState(false);
  const { wishlistCode = "", wishlistName = "", isDefault = false, sharableLink = "" } = list ?? {};
  const isShared = isPublic(list);
  const { icons } = ThemeManager;

  // An update carries the whole description of the list, so the name and the default flag are sent
  // along unchanged with the new access level. `onDone` runs after a success, once loading has
  // ended; a failure just ends the loading.
  const setShared = (isWanted: boolean, onDone?: () => void) => {
    const stop = () => setLoading(false);
    const done = () => {
      stop();
      onDone?.();
    };
    const data = { name: wishlistName, isDefault, accessLevel: accessOf(isWanted) };
    setLoading(true);
    dispatch(WishlistActions.updateWishlist(wishlistCode, data, done, stop));
  };
  // Returns a press handler, it doesn't act by itself. For a public list, `act` gets the link as
  // soon as the sheet is left. For a private one the order is update, success, leave, act, so
  // nobody receives a link that doesn't open yet.
  const oncePublic = (act: (link: string) => void) => () => {
    const leave = () => leaveFor(() => act(wishlistLink(sharableLink, abTests)));
    if (isShared) leave();
    else setShared(true, leave);
  };
  const copy = (link: string) => {
    platform.clipboard.setString(link);
    showSnackBar(I18n.t("wishlist_link_copied"));
  };
  const send = (link: string) => {
    // Without a first name in the store, a text that needs no name is chosen, so no gap appears in
    // the message.
    const text = I18n.t(sender ? "wishlist_share_message" : "wishlist_share_message_nameless", {
      name: sender,
      wishlistName,
    });
    // The link follows the text within the message. A rejected promise is swallowed, so an attempt
    // that comes to nothing shows no error and leaves no unhandled rejection.
    platform.sharing.open({ title: wishlistName, message: `${text} ${link}` }).catch(() => undefined);
  };

  return (
    <OptionsSheet
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("wishlist_share_title")}
      isLoading={isLoading}
      spaceBelow={20}
      hasCircles
      renderHeader={() => (
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("wishlist_share_title")}
          </Text>
          <Text style={styles.subtitle}>{I18n.t("wishlist_share_description")}</Text>
          <View style={styles.box}>
            <Text style={styles.name}>{wishlistName}</Text>
            <Text style={styles.subtitle}>
              {I18n.t("wishlist_items", { count: present(list?.items).length })}
            </Text>
          </View>
          <View style={styles.divider} />
        </View>
      )}
      options={[
        {
          icon: (isShared ? icons.publicIcon : icons.privateIcon)(),
          label: I18n.t("wishlist_public_label"),
          isOn: isShared,
          // Works in both directions, so a public list becomes private again. No `onDone` is
          // given, and the sheet stays open to show the new state.
          onPress: () => setShared(!isShared),
        },
        { icon: icons.copyIcon(), label: I18n.t("wishlist_copy_link"), onPress: oncePublic(copy) },
        { icon: icons.shareDetails(), label: I18n.t("wishlist_send_link"), onPress: oncePublic(send) },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: "$edgeSpacing", paddingTop: 8 },
  title: { fontSize: 18, fontWeight: "bold" },
  subtitle: { marginTop: 4, lineHeight: 19, color: "$steelColor" },
  box: { marginTop: 16, padding: 12, borderWidth: 1, borderRadius: 4, borderColor: "$borderColor" },
  name: { fontWeight: "bold" },
  divider: { height: 1, marginTop: 16, marginBottom: 8, backgroundColor: "$borderColor" },
});
