import { useCallback, useEffect, useRef, useState } from "react";
import { CustomerService } from "../../account/CustomerService";
import { CatalogService } from "../../catalog/CatalogService";
import { ScreenState } from "../../store/states";
import { isWebAddress } from "../addresses";

export type WebPageSource = { uri: string; headers?: Record<string, string> } | { html: string };

/** Where a page comes from; the first of these that is given counts. */
export interface WebPageRequest {
  uri?: string;
  html?: string;
  /** A catalog path whose answer holds the page's text. */
  unstructured?: string;
  /** The wallet's web app, which signs the customer in by a token. */
  zarnPay?: { pwaUrl?: string };
}

async function findPage({
  uri,
  html,
  unstructured,
  zarnPay,
}: WebPageRequest): Promise<WebPageSource | undefined> {
  if (uri) return isWebAddress(uri) ? { uri } : undefined;
  if (html) return { html };
  if (unstructured) {
    const { data } = await CatalogService.getDynamicLoaderData(unstructured);
    return data?.html && typeof data.html === "string" ? { html: data.html } : undefined;
  }
  if (!zarnPay?.pwaUrl) return undefined;
  const { data } = await CustomerService.getZarnPayToken({ redirect_url: zarnPay.pwaUrl });
  if (!isWebAddress(data.pwa_auth_url)) return undefined;
  return {
    uri: data.pwa_auth_url,
    headers: { Authorization: `Bearer ${data.token}`, _wvnonce: data._wvnonce },
  };
}

export function useWebPage(request: WebPageRequest) {
  const [page, setPage] = useState<{ status: ScreenState; source?: WebPageSource }>({
    status: ScreenState.LOADING,
  });
  const opened = useRef(request);
  const isMounted = useRef(true);

  const load = useCallback(async () => {
    setPage({ status: ScreenState.LOADING });
    const source = await findPage(opened.current).catch(() => undefined);
    if (isMounted.current) setPage({ status: source ? ScreenState.SUCCESS : ScreenState.ERROR, source });
  }, []);

  useEffect(() => {
    isMounted.current = true;
    void load();
    return () => {
      isMounted.current = false;
    };
  }, [load]);

  return { ...page, load };
}
