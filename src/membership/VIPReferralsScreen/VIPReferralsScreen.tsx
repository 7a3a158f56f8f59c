/*
 * Shows a member the rewards for inviting friends, with their figures, and offers the code for
 * copying or sharing. The page is loaded once membership is dealt with by the wrapper, and
 * everything below is read from that one result: texts, figures, content rows, code and buttons.
 * Copying and sharing are tracked as they are tapped. Without a code the whole footer is left out,
 * buttons included.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import config from "../../api/altConfig";
import { ModuleRows } from "../../cms/ModuleRows";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";

import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CodeBox } from "../CodeBox";
import { ctas } from "../ctas";
import { OfMember } from "../OfMember";
import { RatioImage } from "../RatioImage";
import { ScreenHeader } from "../ScreenHeader";
import { StickyFooter } from "../StickyFooter";
import { styles } from "../styles";
import { TouchpointButton } from "../TouchpointButton";
import { loadPage, useContents } from "../usePage";
import { VIPToast } from "../VIPToast";
import { wire } from "../wire";
import { withoutTabs } from "../withoutTabs";
import { Stats } from "./Stats";

export interface VIPReferralsScreenProps extends ScreenProps {
  source?: string;
}

/**
 * A function, so the theme's icons are read when a button is drawn and not when the module loads.
 */
const icons = () =>
  ({
    [ctas.whatsapp]: ThemeManager.icons.whatsappWhite,
    [ctas.share]: ThemeManager.icons.shareBlack,
  }) as const;
/**
 * A button with any other action gets no icon. The comparison also narrows the type, so that the
 * lookup by key compiles.
 */
const iconOf = (cta = "") => (cta === ctas.whatsapp || cta === ctas.share ? icons()[cta] : undefined);

/** What a member gets for inviting friends, and the code to invite them with. */
export const VIPReferralsScreen: ScreenComponent = ({ navigator }: VIPReferralsScreenProps) => (
  <OfMember navigator={navigator} title={I18n.t("refer_earn")} onBack={() => void navigator.pop()}>
    <Referrals navigator={navigator} />
  </OfMember>
);
// Set on the component itself, apart from its props, as the ScreenComponent type provides for.
VIPReferralsScreen.options = withoutTabs;

function Referrals({ navigator }: Pick<VIPReferralsScreenProps, "navigator">) {
  const { contents, screenState, errorView } = useContents(() => loadPage("referrals"));
  const [isCodeCopied, setCodeCopied] = useState(false);
  // The defaults let the component render before the contents arrive, when all of these are
  // missing.
  const { title, headerImageUrl, headerImageRatio, stats, dynamicData = {} } = contents ?? {};
  const { referralCode = "", referralMessage = "", cms } = contents ?? {};

  const buttons = present(contents?.buttons);
  // Reads the latest figures without making them a dependency. The defaulted object is new at each
  // render until contents arrive, so depending on it would rerun the effect needlessly.
  const track = useEffectEvent(() =>
    AnalyticsZAT.track("zarnone_referearn_screen", {
      people_referred: dynamicData.referredCount,
      free_subscription_days: dynamicData.totalDaysEarned,
    }),
  );
  // Runs again when other contents come in, so a reload is tracked as another view with its own
  // figures.
  useEffect(() => {
    if (contents) track();
  }, [contents]);

  // The flag isn't set back, so the box goes on saying that the code was copied for as long as the
  // screen is mounted.
  const copy = () => {
    platform.clipboard.setString(referralCode);
    setCodeCopied(true);
    AnalyticsZAT.track("zarnone_copy_referralcode");
  };
  // Takes the action of the tapped button. An action that is neither of the two known ones does
  // nothing and isn't tracked.
  const share = (cta?: string) => {
    // Encoding keeps special characters in the code from changing the address: "A/B" becomes
    // "A%2FB" and remains one piece.
    const url = `${config.productionBaseUrl}${wire.paths.invitation}${encodeURIComponent(referralCode)}`;
    const content = { url, message: referralMessage };
    // Tracked before the other app opens, so the event counts taps and not invitations sent. A
    // rejected promise is swallowed, and the customer simply stays on this screen.
    if (cta === ctas.whatsapp) {
      AnalyticsZAT.track("zarnone_referearn_invitenow");
      platform.sharing.openIn("whatsapp", content).catch(() => undefined);
    } else if (cta === ctas.share) {
      AnalyticsZAT.track("zarnone_referearn_shareoptions");
      platform.sharing.open(content).catch(() => undefined);
    }
  };
  return (
    <ScreenView offsetHeader="none">
      <ScreenHeader title={I18n.t("refer_earn")} onBack={() => void navigator.pop()} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            <ScrollView offsetHeader="none">
              <View style={styles.page}>
                {title ? (
                  <Text allowFontScaling accessibilityRole="header" style={styles.sheetTitle}>
                    {title}
                  </Text>
                ) : null}
                <RatioImage
                  uri={headerImageUrl}
                  width={ThemeManager.metrics.screenWidth() - 32}
                  ratio={headerImageRatio}
                />
                <Stats rows={stats?.rows} values={dynamicData} />
              </View>
              <ModuleRows
                page={cms}
                navigator={navigator}
                canonicalUrl={cms?.canonical_url ?? wire.paths.referrals}
              />
            </ScrollView>
            {referralCode ? (
              <StickyFooter>
                <CodeBox
                  code={referralCode}
                  copyText={contents?.referralCodeCopyText}
                  copiedText={contents?.referralCodeCopiedText}
                  isCopied={isCodeCopied}
                  isOutlined
                  onCopy={copy}
                />
                {buttons.length > 0 ? (
                  <View style={styles.buttonRow}>
                    {buttons.map((button, index) => (
                      <TouchpointButton
                        key={index}
                        button={button}
                        isNarrow
                        icon={iconOf(button.cta)}
                        onPress={() => share(button.cta)}
                      />
                    ))}
                  </View>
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
