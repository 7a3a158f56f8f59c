/*
 * Lets the customer choose whom to send credits to or ask for some. Recent people from the server
 * and entries from the phone book are joined into one list of rows, and a pressed row goes to pick
 * with a note of which group it came from. The phone book is there only once it has been shared;
 * until then the search field and the list's footer both lead to sharing. People who are in
 * neither group are entered on a screen of their own.
 */
import { useMemo, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { FlatList } from "../../../src/kit/FlatList";
import { Image } from "../../../src/kit/Image";
import { KeyboardAwareView } from "../../../src/kit/KeyboardAwareView";
import { SearchInput } from "../../../src/kit/SearchInput";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { ContactPlaceholders } from "../ContactPlaceholders";
import { MoneyApiError } from "../MoneyApiError";
import type { MoneyIntent } from "../MoneyConstants";
import { MoneyContact } from "../MoneyContact";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyUtil } from "../MoneyUtil";
import { OfMoneyCustomer } from "../OfMoneyCustomer";
import MoneyThemeManager from "../theme/MoneyTheme";
import { titleOf } from "../titleOf";
import { useMoneyInfo } from "../useMoneyInfo";
import { useRecents } from "../useRecents";
import { ContactsInvite } from "./ContactsInvite";
import { type ContactEntry, findEntries, phoneBookEntries, recentEntry } from "./phoneBook";
import { styles } from "./styles";
import { usePhoneBook } from "./usePhoneBook";
import { usePick } from "./usePick";

export interface MoneyContactsScreenProps extends ScreenProps {
  intent: MoneyIntent;
}

/**
 * Headings and people share one flat list; isTitle tells them apart and lets TypeScript narrow the
 * rest.
 */
type Row =
  | { isTitle: true; title: string }
  | { isTitle: false; data: ContactEntry; belongsTo: "Recents" | "Contacts" };

/** To whom the credits go, or who is asked for some. */
export const MoneyContactsScreen: ScreenComponent = (props: MoneyContactsScreenProps) => (
  <OfMoneyCustomer navigator={props.navigator} title={titleOf(props.intent)}>
    <Contacts {...props} />
  </OfMoneyCustomer>
);

MoneyContactsScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

/**
 * Must sit inside OfMoneyCustomer, as the exported screen has it. The intent sets the title and is
 * handed on to pick, to the analytics and to the screen for typing somebody in.
 */
function Contacts({ navigator, intent }: MoneyContactsScreenProps) {
  useMoneyInfo();
  const country = useAppSelector(({ settings }) => settings.country);
  const { list, isLoading, failure, load } = useRecents();
  const { contacts, share } = usePhoneBook();
  const [search, setSearch] = useState("");
  const { pick, message } = usePick(navigator, intent);
  // Stays undefined until contacts are shared. A shared but empty phone book is an empty array,
  // which is truthy, so the invitation to share doesn't come back.
  const phoneBook = useMemo(() => contacts && phoneBookEntries(contacts, country), [contacts, country]);

  // With 2 recents, 3 contacts and no search this gives 7 rows, two of them headings. The Recents
  // heading needs at least one person, while the Contacts heading stays even when the search finds
  // nobody.
  const rows = useMemo(() => {
    const rowsOf = (
      title: string,
      belongsTo: "Recents" | "Contacts",
      entries: readonly ContactEntry[],
    ): Row[] => [
      { isTitle: true, title },
      ...entries.map((data) => ({ isTitle: false as const, data, belongsTo })),
    ];
    // The search covers the phone book alone, so any typed text takes the recents away.
    const recents = search === "" && list ? list.map(recentEntry) : [];
    return [
      ...(recents.length > 0 ? rowsOf(I18n.t("money_recents"), "Recents", recents) : []),
      ...(phoneBook ? rowsOf(I18n.t("money_contacts"), "Contacts", findEntries(phoneBook, search)) : []),
    ];
  }, [list, phoneBook, search]);

  // Both ways of sharing do the same thing and differ only in the event they track.
  const shareBySearch = () => {
    AnalyticsZAT.track("search_contact", { type: intent });
    void share();
  };
  const shareByButton = () => {
    AnalyticsZAT.track("share_contact_button");
    void share();
  };
  const typeSomebody = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.MoneyPhoneNumberOrEmailScreen",
      passProps: { intent },
    });

  // The row's onDone goes to pick, because the row can't know by itself when a lookup has ended.
  // The group tells pick whether the person is a recent one.
  const drawRow = (row: Row) => {
    if (row.isTitle) {
      return (
        <Text allowFontScaling accessibilityRole="header" style={styles.section}>
          {row.title}
        </Text>
      );
    }
    // An entry with neither number nor email gets an empty subtitle, not null.
    const { data, belongsTo } = row;
    return (
      <MoneyContact
        initials={data.initials}
        title={data.name}
        subTitle={data.phoneNumber || data.email || ""}
        withLoading
        onPress={(onDone) => void pick(data, belongsTo === "Recents", onDone)}
        containerStyle={styles.contact}
      />
    );
  };
  // The failure is looked at first, so while it stands a retry shows on its button and doesn't
  // swap the error for placeholders. The comparison with undefined lets an empty message count as
  // a failure too.
  const drawPeople = () => {
    if (failure !== undefined) {
      return (
        <MoneyApiError title={failure} hideImage onRetry={() => void load()} isButtonLoading={isLoading} />
      );
    }
    // Phone book entries wait here as well: the list isn't drawn before the recents have arrived.
    if (isLoading || !list) return <ContactPlaceholders count={6} size={40} />;
    // The group is part of each key because one person may be in both groups. Phone book entries
    // have a customerCode of null, so their whole data serves as the key, which keeps apart two
    // names that share a number.
    return (
      <FlatList
        data={rows}
        renderItem={({ item }) => drawRow(item)}
        keyExtractor={(row) =>
          row.isTitle ? row.title : `${row.belongsTo} ${row.data.customerCode || JSON.stringify(row.data)}`
        }
        offsetHeader="none"
        initialNumToRender={20}
        estimatedItemSize={64}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        ListFooterComponent={phoneBook ? undefined : <ContactsInvite onShare={shareByButton} />}
        contentContainerStyle={styles.list}
      />
    );
  };

  // The search field can't be edited before the phone book is there, so a touchable lies over it
  // and turns a tap into a request to share. Search field and message stay outside drawPeople, and
  // so remain in place when the list gives way to an error or placeholders.
  return (
    <MoneyScreenWrapper navigator={navigator} title={titleOf(intent)}>
      <KeyboardAwareView style={styles.content}>
        <View>
          <SearchInput
            placeholder={I18n.t("money_search_contacts")}
            onChangeText={setSearch}
            editable={phoneBook !== undefined}
            style={styles.search}
          />
          {phoneBook ? null : (
            <Touchable
              accessibilityLabel={I18n.t("money_search_contacts")}
              onPress={shareBySearch}
              style={styles.overSearch}
            />
          )}
        </View>
        <Touchable accessibilityLabel={undefined} onPress={typeSomebody} style={styles.other}>
          <Image source={MoneyThemeManager.icons.moneyPlus()} style={styles.otherIcon} />
          <Text allowFontScaling style={styles.otherText}>
            {I18n.t("money_phone_or_email")}
          </Text>
          <Image source={MoneyThemeManager.icons.moneyChevronForward()} style={styles.otherIcon} />
        </Touchable>
        {message ? (
          <Text allowFontScaling role="alert" style={styles.message}>
            {message}
          </Text>
        ) : null}
        {drawPeople()}
      </KeyboardAwareView>
    </MoneyScreenWrapper>
  );
}
