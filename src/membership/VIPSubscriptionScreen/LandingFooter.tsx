/*
 * Draws the foot of the landing page in one of two forms, chosen by the membership in the store
 * and not by the page. A member gets the ways to manage the membership, savings and referrals.
 * Anybody else gets the joining button, or a way to the plans where the page offers nothing to
 * join directly. Since the store decides, a reloaded loyalty swaps the form without a new page.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import type { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { ReferralRow } from "../ReferralRow";
import { StickyFooter } from "../StickyFooter";
import { TouchpointButton } from "../TouchpointButton";
import type { VIPLandingPage } from "../TouchpointPages";
import { useSubscriptionEnd } from "../useSubscriptionEnd";
import { VIPSubscriptionButton } from "../VIPSubscriptionButton";
import { VIPUtil } from "../VIPUtil";
import { wire } from "../wire";

/**
 * `page` may be an empty object, which is what the screen passes before it has contents. Then
 * there is no plan, button or note, and the way to the plans is shown. `isOutdated` and
 * `changeScreenState` are only handed on to the subscription button.
 */
interface Props {
  page: VIPLandingPage;
  isOutdated: boolean;
  navigator: ScreenNavigator;
  changeScreenState: (state: ScreenState) => void;
}

/** The way in, or what a member can do. */
export function LandingFooter({ page, isOutdated, navigator, changeScreenState }: Props) {
  // Missing loyalty data counts as not being a member.
  const isMember = useAppSelector(({ customer }) => customer.loyalty?.isLoyalCustomer === true);
  const { onSuccess, onFailure } = useSubscriptionEnd(() => undefined);
  const calm = oneAtATime(navigator);
  // Called as a plain function and not used as a component: a component defined in here would be a
  // new type at each render, and React would mount its buttons anew.
  const link = (title: string, open: () => void) => (
    <Button title={title} onPress={open} style={styles.link} textStyle={styles.linkText} />
  );
  if (isMember) {
    return (
      <StickyFooter>
        <TouchpointButton
          button={{ text: I18n.t("vip_manage_membership") }}
          onPress={() => VIPUtil.showManageMembership(navigator)}
        />
        <View style={styles.links}>
          {link(I18n.t("membership_savings"), () => VIPUtil.showSavings(calm, "/zarnone"))}
          {link(I18n.t("refer_earn"), () => VIPUtil.showReferrals(calm, "/zarnone"))}
        </View>
      </StickyFooter>
    );
  }
  // Both are needed, a plan code and a page button whose `cta` is the joining one; with just one
  // of them the plans are offered instead. In `useButton`, `ignoreUnverifiedCards` keeps the
  // button pressable while its card is unproved, and a press without a typed code opens the
  // payment screen.
  const join = page.planCode
    ? present(page.buttons).find(({ cta }) => cta === wire.joinOnLanding)
    : undefined;
  const showPlans = () => VIPUtil.showChangePlan(calm, "/zarnone");
  return (
    <StickyFooter>
      {join ? (
        <VIPSubscriptionButton
          buttonTitle={join.text}
          navigator={navigator}
          planCode={page.planCode}
          isTrialValid={page.isTrialValid}
          defaultPaymentDetails={page.defaultPaymentDetails}
          footerNote={page.footerNote}
          eventType="join_zarnone"
          source="/zarnone"
          ignoreUnverifiedCards
          showArrow
          isOutdated={isOutdated}
          changeScreenState={changeScreenState}
          onSuccess={onSuccess}
          onFailure={onFailure}
        />
      ) : (
        <TouchpointButton button={{ text: I18n.t("explore_benefits") }} onPress={showPlans} />
      )}
      {page.footerNote ? (
        <Text allowFontScaling style={styles.note}>
          {page.footerNote}
        </Text>
      ) : null}
      {join ? link(I18n.t("membership_all_plans"), showPlans) : null}
      <ReferralRow navigator={navigator} place="landing" />
    </StickyFooter>
  );
}

/**
 * The `$` colours are names that the theme's own `StyleSheet` has to know. React Native's would
 * not take them as colours.
 */
const styles = StyleSheet.create({
  links: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: 24 },
  link: { alignSelf: "center", minHeight: 28, justifyContent: "center" },
  linkText: { fontSize: 14, color: "$blueColor" },
  note: { textAlign: "center", fontSize: 12, lineHeight: 17, color: "$steelColor" },
});
