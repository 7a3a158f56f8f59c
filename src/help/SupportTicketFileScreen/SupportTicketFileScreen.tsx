/*
 * Lets the customer describe a problem with an order and sends it as a ticket. The issues and
 * items are loaded first; each input then turns the draft into a new one through the functions of
 * `ticketDraft`. From the draft `requestOf` derives the request on every render, and as long as
 * there is none the button is disabled. After a successful submit the success screen is pushed,
 * and it takes over the duty to call `onCreateTicket`.
 */
import { useEffect, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import { useNewest } from "../../utils/useNewest";
import { withoutNulls } from "../../utils/withoutNulls";
import { type TicketItem, type TicketMetaData, type TicketRequest, TicketService } from "../TicketService";
import { IssueSelector } from "./IssueSelector";
import { NoteField } from "./NoteField";
import { styles } from "./styles";
import { TicketItems } from "./TicketItems";
import { chooseIssue, chooseSubIssue, emptyDraft, fitNote, requestOf, toggleItem } from "./ticketDraft";

export interface SupportTicketFileScreenProps extends ScreenProps {
  refType: string;
  refCode: string;
  /** The customer has a new ticket. */
  onCreateTicket?: () => void;
}

/**
 * Takes both values in one object because `useAPI` is given a single argument for its loader.
 */
const loadMeta = async ({ refType, refCode }: { refType: string; refCode: string }) => {
  const { data } = await TicketService.getTicketMeta(refType, refCode);
  // Without this, an answer with no body would show a form with nothing to choose.
  if (!isRecord(data)) throw new Error("The answer holds no issues");
  return { data: withoutNulls<TicketMetaData>(data) };
};

function trackTicket({ refCode, issueCode, itemNrs }: TicketRequest, ticketNr: string, items: TicketItem[]) {
  // Follows the order of choice, not that of the list. A number without a matching item yields an
  // empty array, which `flatMap` drops.
  const chosen = itemNrs.flatMap((itemNr) => items.find((item) => item.itemNr === itemNr) ?? []);
  // `sku` lists marked items only, whereas `ofc` falls back to all of the order's items when none
  // is marked. With items 1 and 2 and no mark, `sku` is empty and `ofc` has two codes.
  AnalyticsZAT.track("st_submit", {
    oid: refCode,
    strc: issueCode,
    stid: ticketNr,
    sku: chosen.map(({ skuConfig }) => skuConfig),
    ofc: (chosen.length > 0 ? chosen : items).map(({ offerCode }) => offerCode),
  });
}

/** Tells the support what is wrong with an order. */
export const SupportTicketFileScreen: ScreenComponent<SupportTicketFileScreenProps> = (props) => {
  const { navigator, refType, refCode, onCreateTicket } = props;
  const [meta, state, message, , reload] = useAPI(loadMeta, { refType, refCode });
  // Changes go through `setDraft((now) => ...)`, because an overlay may hold a callback from an
  // earlier render. Starting from `now` keeps what was entered since.
  const [draft, setDraft] = useState(emptyDraft);
  const [isLoading, setLoading] = useState(false);
  const begin = useNewest();
  // The empty dependency list ties the event to mounting, so typing doesn't send it again.
  useEffect(() => AnalyticsZAT.track("st_modal_viewed"), []);

  const issues = present(meta?.issues);
  const items = present(meta?.items);
  const { selectedIssue, selectedSubIssue, itemsRequired, selectedItems, addNote } = draft;
  // Empty until an issue with sub-issues is chosen, and the second selector is rendered only when
  // it isn't.
  const subIssues = present(selectedIssue?.subIssues);
  const request = requestOf(draft, refType, refCode);

  const submit = async () => {
    // The button is disabled without a request too; this check also narrows the type for the calls
    // below.
    if (!request) return;
    // Taken before the first await, so that each later step can ask whether this submit still
    // matters to the screen.
    const isStillHere = begin();
    setLoading(true);
    try {
      const { data } = await TicketService.createTicket(request);
      // The fallback lets an empty answer reach the check below, which reports it like any other
      // error.
      const { ticketNr, slaMsg } = data ?? {};
      if (!ticketNr) throw new Error("The answer holds no ticket");
      // Comes before the check for the screen, so a created ticket is tracked even if the customer
      // has gone.
      trackTicket(request, ticketNr, items);
      // The ticket exists although nobody waits for it. The success screen, which would otherwise
      // make the call, isn't opened, so the order is told here.
      if (!isStillHere()) {
        onCreateTicket?.();
        return;
      }
      const passProps = { ticketNr, slaMsg, onCreateTicket };
      await navigator.push({ screen: "zarn.SupportTicketSuccessScreen", passProps });
    } catch (error) {
      // A failure after the customer has left stays silent. The draft is untouched in either case,
      // so the same request can be sent again.
      if (isStillHere()) showGenericError(getDefaultApiError(error));
    }
    // Reached after success and failure alike, so the button doesn't stay busy if the customer
    // returns to this screen.
    if (isStillHere()) setLoading(false);
  };
  return (
    <FeedbackView state={state} errorView={{ message, buttonAction: () => void reload() }}>
      {() => (
        <KeyboardAwareView style={styles.screen}>
          <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("support_ticket_title")}
            </Text>
            <Text allowFontScaling style={styles.subtitle}>
              {I18n.t("support_ticket_subtitle")}
            </Text>
            <IssueSelector
              navigator={navigator}
              title={I18n.t("support_ticket_issue")}
              issues={issues}
              selected={selectedIssue}
              onSelect={(issue) => setDraft((now) => chooseIssue(now, issue))}
            />
            {subIssues.length > 0 ? (
              <IssueSelector
                navigator={navigator}
                title={I18n.t("support_ticket_sub_issue")}
                issues={subIssues}
                selected={selectedSubIssue}
                onSelect={(issue) => setDraft((now) => chooseSubIssue(now, issue))}
              />
            ) : null}
            {itemsRequired ? (
              <TicketItems
                items={items}
                selectedItems={selectedItems}
                onPress={(itemNr) => setDraft((now) => toggleItem(now, itemNr))}
              />
            ) : null}
            <NoteField
              note={addNote}
              onChange={(text) => setDraft((now) => ({ ...now, addNote: fitNote(text) }))}
            />
          </ScrollView>
          <PrimaryButton
            title={I18n.t("support_ticket_submit")}
            onPress={() => void submit()}
            isLoading={isLoading}
            disabled={!request}
            style={styles.submit}
          />
        </KeyboardAwareView>
      )}
    </FeedbackView>
  );
};

SupportTicketFileScreen.options = () => ({ topBar: { title: { text: I18n.t("help_title") } } });
