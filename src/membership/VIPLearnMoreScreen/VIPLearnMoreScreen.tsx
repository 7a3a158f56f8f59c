/*
 * Presents the membership in a JoinSheet during checkout, with the loaded page's picture, title
 * and footnote. The sheet shares the page's screen state and can change it through
 * changeScreenState. Customers who aren't members get the page as an offer and a button to all
 * plans; members get an empty offer and a button to close.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { JoinSheet } from "../JoinSheet";
import { Logo } from "../Logo";
import { CenteredHtml, PagePicture } from "../PagePicture";
import { styles as shared } from "../styles";
import { secondary, TouchpointButton } from "../TouchpointButton";
import { loadPage, useContents } from "../usePage";
import { VIPUtil } from "../VIPUtil";
import { wire } from "../wire";

export interface VIPLearnMoreScreenProps extends ScreenProps {
  /** That of the delivery which members get. */
  title?: string;
  /**
   * Not called here, only handed on to JoinSheet.
   */
  reopenCallback?: () => void;
}

/** What the membership does for an order that is about to be placed. */
export function VIPLearnMoreScreen({ navigator, title, reopenCallback }: VIPLearnMoreScreenProps) {
  const loyalty = useAppSelector(({ customer }) => customer.loyalty);
  // Anything but true counts as no member, so a customer whose loyalty data is missing sees the
  // offer.
  const isMember = loyalty?.isLoyalCustomer === true;
  const {
    contents = {},
    screenState,
    errorView,
    changeScreenState,
  } = useContents(() => loadPage(wire.learnMorePage));
  const { pageTitle, imgUrl, footerNote } = contents;
  // The contents are loaded for members too, since picture, title and footnote come from them. The
  // plans button doesn't call showChangePlan directly but hands it to the sheet's leaveFor, which
  // leaves it to the sheet when the plans open.
  return (
    <JoinSheet
      navigator={navigator}
      screenState={screenState}
      changeScreenState={changeScreenState}
      errorView={errorView}
      offer={isMember ? {} : contents}
      eventType="join_zarnone"
      ignoreUnverifiedCards
      reopenCallback={reopenCallback}
      renderMore={(leaveFor, close) => (
        <>
          {isMember ? (
            <TouchpointButton button={{ text: I18n.t("close") }} onPress={close} />
          ) : (
            <TouchpointButton
              button={secondary(I18n.t("membership_see_plans"))}
              onPress={() => leaveFor(() => VIPUtil.showChangePlan(navigator, "/checkout"))}
            />
          )}
          {footerNote ? (
            <Text allowFontScaling style={shared.note}>
              {footerNote}
            </Text>
          ) : null}
        </>
      )}
    >
      <View style={styles.head}>
        <Logo style={styles.logo} />
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
      <PagePicture uri={imgUrl} margin={32} />
      <CenteredHtml value={pageTitle} />
    </JoinSheet>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: "center", gap: 8 },
  logo: { width: 125, height: 35 },
  title: { textAlign: "center", fontSize: 25, lineHeight: 31, fontWeight: "bold" },
});
