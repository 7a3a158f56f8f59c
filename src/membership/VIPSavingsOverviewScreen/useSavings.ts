/*
 * Loads the page's words together with the savings, then lets the customer replace the savings
 * year by year. The first load lives in useContents; a year chosen later is laid over it in
 * separate state, and what is returned prefers that layer. Requests for years may overlap, so each
 * one takes a turn from useNewest and is dropped if a later one has begun.
 */
import { useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { readList } from "../../api/readList";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import { useNewest } from "../../utils/useNewest";
import { withoutNulls } from "../../utils/withoutNulls";
import type { VIPSavingsPage } from "../TouchpointPages";
import { loadPage, useContents } from "../usePage";
import { type VIPSavingsData, VIPService } from "../VIPService";

async function loadSavings(year?: string): Promise<VIPSavingsData> {
  const { data } = await VIPService.getCustomerSavings(year);
  const monthlyBreakdown = readList(data?.monthlyBreakdown).map((month) => ({
    ...month,
    monthNr: toAmount(month.monthNr),
    total: toAmount(month.total),
    mpBreakdown: present(month.mpBreakdown).map((part) => ({ ...part, total: toAmount(part.total) })),
  }));
  // The converted months come last so that they replace the raw ones from the spread.
  return { ...withoutNulls(data), monthlyBreakdown };
}

/**
 * These stand outside the hook so that they are the same objects in each render; the screen
 * compares savings by identity.
 */
const noWords: VIPSavingsPage = {};
const noSavings: VIPSavingsData = {};

/** The page's words with the savings of a year; the server chooses the first one. */
export function useSavings() {
  const { contents, screenState, errorView, reload } = useContents(async () => {
    // Both are awaited together, so if either fails the whole first load fails.
    const [savings, page] = await Promise.all([loadSavings(), loadPage("savings")]);
    return { savings, page };
  });
  const begin = useNewest();
  /** A year that the customer wants to see instead. */
  const [other, setOther] = useState<{
    year: string;
    savings?: VIPSavingsData;
    isAwaited?: boolean;
    failure?: string;
  }>();

  const changeYear = async (year: string) => {
    // Taken before the request goes out. If 2022 and then 2023 are picked and the answer for 2022
    // comes last, its check fails and 2023 stays.
    const isNewest = begin();
    // What is there stays for as long as the answer takes.
    setOther((last) => ({ year, savings: last?.savings, isAwaited: true }));
    try {
      const savings = await loadSavings(year);
      if (isNewest()) setOther({ year, savings });
    } catch (failure) {
      // The savings are left out here, so those of the first load lie beneath the error.
      if (isNewest()) setOther({ year, failure: getDefaultApiError(failure) });
    }
  };
  const startAgain = () => {
    // Called only to outdate a year still on its way, which could otherwise lay itself over the
    // fresh start. Clearing the layer then returns to the year that the server chooses.
    begin();
    setOther(undefined);
    void reload();
  };
  const { savings = noSavings, page = noWords } = contents ?? {};
  // The chosen year is returned at once, while the savings beside it may still be the previous
  // ones. A failure goes before waiting, and both go before the state of the first load.
  return {
    page,
    savings: other?.savings ?? savings,
    year: other?.year ?? String(savings.selectedYear ?? ""),
    changeYear: (year: string) => void changeYear(year),
    screenState: other?.failure ? ScreenState.ERROR : other?.isAwaited ? ScreenState.RELOADING : screenState,
    errorView: other?.failure ? { message: other.failure, buttonAction: startAgain } : errorView,
  };
}
