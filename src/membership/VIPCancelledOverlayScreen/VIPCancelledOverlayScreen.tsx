/*
 * Loads one page and fills a `JoinSheet` with it: headings and picture as its children, an OK
 * button and the footnote beneath the ways to join. The same contents serve as the offer, from
 * which the sheet picks its subscribe buttons. Loading and failure are passed on too, so the sheet
 * shows them in its own frame.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { JoinSheet } from "../JoinSheet";
import { CenteredHtml, PagePicture } from "../PagePicture";
import { styles } from "../styles";
import { secondary, TouchpointButton } from "../TouchpointButton";
import { loadPage, useContents } from "../usePage";
import { wire } from "../wire";

export interface VIPCancelledOverlayScreenProps extends ScreenProps {
  /**
   * Reaches the subscribe buttons through `JoinSheet`, which calls it when they report that
   * required information was dealt with.
   */
  reopenCallback?: () => void;
  onClosed?: () => void;
}

/** Says goodbye to a member, and that they may come back. */
export function VIPCancelledOverlayScreen(props: VIPCancelledOverlayScreenProps) {
  const { navigator, reopenCallback, onClosed } = props;
  // Contents default to an empty object, so the sheet can open before the page arrives: the
  // optional parts stay out and the offer has no buttons yet.
  const {
    contents = {},
    screenState,
    errorView,
    changeScreenState,
  } = useContents(() => loadPage(wire.cancelledPage));
  const { pageTitle, imgUrl, imgTitle, footerNote } = contents;
  // `renderMore` makes `JoinSheet` draw its lower part even when the offer has no way to join, so
  // the OK button doesn't depend on the server.
  return (
    <JoinSheet
      navigator={navigator}
      screenState={screenState}
      changeScreenState={changeScreenState}
      errorView={errorView}
      offer={contents}
      eventType="resubscribe_membership_zarnone"
      ignoreUnverifiedCards
      reopenCallback={reopenCallback}
      onClosed={onClosed}
      renderMore={(_, close) => (
        <>
          <TouchpointButton button={secondary(I18n.t("alert_ok"))} onPress={close} />
          {footerNote ? (
            <Text allowFontScaling style={styles.note}>
              {footerNote}
            </Text>
          ) : null}
        </>
      )}
    >
      <Text allowFontScaling accessibilityRole="header" style={styles.sheetTitle}>
        {I18n.t("membership_cancelled_title")}
      </Text>
      <CenteredHtml value={pageTitle} />
      {imgTitle ? (
        <Text allowFontScaling style={styles.caption}>
          {imgTitle}
        </Text>
      ) : null}
      <PagePicture uri={imgUrl} margin={64} />
    </JoinSheet>
  );
}
