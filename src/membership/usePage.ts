import { useEffect, useRef, useState } from "react";
import { useOwner } from "../account/useOwner";
import { useRecord } from "../api/useRecord";
import { useAppSelector } from "../store/AppHooks";
import { ScreenState } from "../store/states";
import type { TouchpointPages } from "./TouchpointPages";
import { VIPService } from "./VIPService";

/** Asks for one page; a server that leaves it out has nothing to say there. */
export async function loadPage<Key extends keyof TouchpointPages>(
  key: Key,
  parameters?: Record<string, string>,
): Promise<TouchpointPages[Key]> {
  const { data } = await VIPService.getVIPTouchpoints(key, parameters);
  const page: TouchpointPages[Key] = data?.[key] ?? {};
  // A new load is news, whatever it brings.
  return { ...page };
}

/** What a screen of the membership shows. Its subscribe button says by `changeScreenState` that it is at work. */
export function useContents<Contents extends object>(fetch: () => Promise<Contents>) {
  const { data, screenState, message, load } = useRecord(async () => ({ data: await fetch() }), "");
  const [isBusy, setBusy] = useState(false);
  /** What is shown came without a loader. */
  const isQuiet = useRef(false);
  const reload = (isUnseen = false) => {
    setBusy(false);
    isQuiet.current = isUnseen && screenState === ScreenState.SUCCESS;
    return load(isQuiet.current ? ScreenState.SUCCESS : ScreenState.LOADING);
  };
  return {
    contents: data,
    screenState: isBusy && screenState === ScreenState.SUCCESS ? ScreenState.RELOADING : screenState,
    errorView: { message, buttonAction: () => void reload() },
    changeScreenState: (state: ScreenState) => setBusy(state === ScreenState.RELOADING),
    reload,
    isQuiet,
  };
}

/**
 * The same where the server offers something else to another customer, or with a referral code: either loads it again,
 * unseen. Until then what is shown is outdated for whoever has just signed in.
 */
export function useOffers<Contents extends object>(
  fetch: (parameters: Record<string, string>) => Promise<Contents>,
) {
  const referralCode = useAppSelector(({ customer }) => customer.loyalty?.referralCode) || "";
  const owner = String(useOwner()?.id ?? "");
  const { contents: offer, ...page } = useContents(async () => ({
    owner,
    contents: await fetch(referralCode ? { referralCode } : {}),
  }));
  const wanted = `${owner}/${referralCode}`;
  const shown = useRef(wanted);
  useEffect(() => {
    if (shown.current === wanted) return;
    shown.current = wanted;
    void page.reload(true);
  });
  return { ...page, contents: offer?.contents, isOutdated: offer !== undefined && offer.owner !== owner };
}
