/*
 * Shows one partner's offer to a member: the campaign's contents, a voucher code, and a button to
 * the partner. The exported component wraps the inner one in OfMember, and the inner one loads the
 * page for the campaign. The code either comes with the page or is claimed by a press; copying it
 * enables the partner button. Claiming, copying, going to the partner and the arrival of the
 * contents are each tracked.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Linking } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { ModuleRows } from "../../cms/ModuleRows";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useIsHere } from "../../utils/useIsHere";
import { isWebAddress } from "../../webview/addresses";
import { CodeBox } from "../CodeBox";
import { OfMember } from "../OfMember";
import { PagePicture } from "../PagePicture";
import { ScreenHeader } from "../ScreenHeader";
import { StickyFooter } from "../StickyFooter";
import { styles } from "../styles";
import { TouchpointButton } from "../TouchpointButton";
import { loadPage, useContents } from "../usePage";
import { VIPService } from "../VIPService";
import { VIPToast } from "../VIPToast";
import { withoutTabs } from "../withoutTabs";

export interface VIPOffersScreenProps extends ScreenProps {
  /**
   * Selects the page to load and the code to claim, and names the partner in the analytics events.
   */
  campaignCode: string;
}

/** A partner's present for members: a code, and the way to where it counts. */
export const VIPOffersScreen: ScreenComponent = (props: VIPOffersScreenProps) => (
  <OfMember
    navigator={props.navigator}
    title={I18n.t("exclusive_offer")}
    onBack={() => void props.navigator.pop()}
  >
    <Offer {...props} />
  </OfMember>
);
VIPOffersScreen.options = withoutTabs;

/**
 * Mounted as a child of OfMember, so the offer's page is asked for only when that renders its
 * children.
 */
function Offer({ navigator, campaignCode }: VIPOffersScreenProps) {
  const { contents, screenState, errorView } = useContents(() => loadPage("offers", { campaignCode }));
  const { bodyImageUrl, cms, claimCodeButton, partnerButton, codeCopyText, codeCopiedText } = contents ?? {};
  const [isCodeCopied, setCodeCopied] = useState(false);
  const [isClaiming, setClaiming] = useState(false);
  const [claimed, setClaimed] = useState<string>();
  const isSending = useRef(false);
  const isHere = useIsHere();
  // The code that comes with the page goes before one claimed here. Keeping the claimed one in
  // state lets CodeBox take the claim button's place at once, without loading the page again.
  const code = contents?.exclusiveVoucherCode || claimed;

  const track = useEffectEvent(() => AnalyticsZAT.track("zarnone_partner_page", { partner: campaignCode }));
  // Waits for the contents, so a page that fails to load sends nothing. A new contents object, as
  // after another load, sends the event again; a new campaignCode alone doesn't.
  useEffect(() => {
    if (contents) track();
  }, [contents]);

  const claim = async () => {
    // The ref locks out a second claim. State wouldn't do, because two quick presses can both come
    // before the next render and would both find isClaiming false, while the ref changes at once.
    if (isSending.current) return;
    isSending.current = true;
    setClaiming(true);
    AnalyticsZAT.track("zarnone_partner_claimvoucher", { partner: campaignCode });
    try {
      const { data } = await VIPService.getPartnerOfferCode(campaignCode);
      // An answer without a code sets undefined, so the claim button stays and can be pressed
      // again.
      setClaimed(data?.exclusiveVoucherCode || undefined);
    } catch (failure) {
      // The error is shown only while isHere() still holds.
      if (isHere()) showGenericError(getDefaultApiError(failure));
    }
    // Reached after success and failure alike, since the catch above doesn't rethrow. Were the ref
    // left true, each later claim would return at its first line.
    isSending.current = false;
    setClaiming(false);
  };
  // Besides filling the clipboard, this enables the partner button, which stays disabled until the
  // code has been copied.
  const copy = () => {
    AnalyticsZAT.track("zarnone_partner_copyvoucher", { partner: campaignCode });
    platform.clipboard.setString(code ?? "");
    setCodeCopied(true);
  };
  // An address that isWebAddress refuses is thrown as an error on purpose. It never reaches
  // openURL, and the customer gets the same kind of message as when opening fails.
  const goToPartner = async (link = "") => {
    AnalyticsZAT.track("zarnone_goto_partner", { toURL: link });
    try {
      if (!isWebAddress(link)) throw new Error("The partner's address is none of the web");
      await Linking.openURL(link);
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
  };
  // The footer appears if there is a code or a text for either button. With a code, CodeBox is
  // drawn and the claim button isn't, even if the page still sends one.
  return (
    <ScreenView offsetHeader="none">
      <ScreenHeader title={I18n.t("exclusive_offer")} onBack={() => void navigator.pop()} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            <ScrollView offsetHeader="none" contentContainerStyle={styles.offer}>
              <PagePicture uri={bodyImageUrl} margin={32} />
              <ModuleRows page={cms} navigator={navigator} canonicalUrl={cms?.canonical_url ?? ""} />
            </ScrollView>
            {code || claimCodeButton?.text || partnerButton?.text ? (
              <StickyFooter>
                {code ? (
                  <CodeBox
                    code={code}
                    copyText={codeCopyText}
                    copiedText={codeCopiedText}
                    isCopied={isCodeCopied}
                    onCopy={copy}
                  />
                ) : claimCodeButton?.text ? (
                  <TouchpointButton
                    button={claimCodeButton}
                    isLoading={isClaiming}
                    onPress={() => void claim()}
                  />
                ) : null}
                {partnerButton?.text ? (
                  <TouchpointButton
                    button={partnerButton}
                    isGrey
                    disabled={!isCodeCopied}
                    onPress={() => void goToPartner(partnerButton.link)}
                  />
                ) : null}
              </StickyFooter>
            ) : null}
          </>
        )}
      </FeedbackView>
      <VIPToast />
    </ScreenView>
  );
}
