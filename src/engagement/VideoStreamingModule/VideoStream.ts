import { getDefaultApiError } from "../../api/getDefaultApiError";
import { getFailureText } from "../../api/getFailureText";
import { readErrorDetail } from "../../api/readErrorDetail";
import { CatalogService } from "../../catalog/CatalogService";
import type { Frame } from "../../cms/CmsPage";
import { ScreenState } from "../../store/states";
import { refreshInterval } from "../../utils/refreshInterval";
import { StreamingService } from "../StreamingService";

export interface VideoStreamRow extends Frame {
  /** Of the video; with `isExternal`, of a document that names it. */
  url?: string;
  posterUrl?: string;
  title?: string;
  videoId?: string | number;
  /** Plays with an access token alone. */
  isProtected?: boolean;
  /** The token may travel in the video's address. */
  allowQueryParam?: boolean;
  isExternal?: boolean;
  /** Where the document holds the addresses, such as "items[0].url". */
  jsonPath?: string;
  posterJsonPath?: string;
  share?: { title?: string; message?: string };
  androidHiddenFeatures?: readonly string[];
  iosHiddenFeatures?: readonly string[];
  appAdvertising?: object;
}

export interface StreamError {
  title?: string;
  message?: string;
  ctaType?: string;
}

export interface StreamState {
  status: ScreenState;
  video: { url?: string; poster?: string };
  error?: StreamError;
}

const FIRST_INTERVAL = 50_000;

function valueAt(document: unknown, path: string): string {
  const value = path
    .split(/[.[\]]+/)
    .filter(Boolean)
    .reduce<unknown>((found, key) => (found as Record<string, unknown> | undefined)?.[key], document);
  return typeof value === "string" ? value : "";
}

/** The reason that a refusal brings along, as text. */
function refusalOf(failure: unknown): StreamError {
  const { response } = failure as { response?: { data?: { detail?: unknown } } };
  try {
    const { title, subtitle, ctaType } = readErrorDetail(response?.data?.detail);
    return { title, message: subtitle, ctaType };
  } catch {
    return {};
  }
}

/** Finds a video and keeps its access token fresh, until it is stopped. */
export class VideoStream {
  token: string | undefined;
  state: StreamState;
  private interval = FIRST_INTERVAL;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private isOver = false;

  constructor(
    private readonly row: VideoStreamRow,
    private readonly onChange: (state: StreamState) => void,
  ) {
    this.state = { status: ScreenState.DEFAULT, video: { url: row.url, poster: row.posterUrl } };
  }

  /** The loader stays until the document has been read as well: before that there is nothing to play. */
  async getData(): Promise<void> {
    this.change({ status: ScreenState.LOADING, error: undefined });
    if (this.row.isProtected && !(await this.getToken())) return;
    await this.fetchCmsData();
  }

  fail(error: StreamError): void {
    this.change({ status: ScreenState.ERROR, error });
  }

  stopRenewal(): void {
    clearTimeout(this.timer);
  }

  end(): void {
    this.isOver = true;
    this.stopRenewal();
  }

  private async getToken(): Promise<boolean> {
    try {
      const { data } = await StreamingService.getToken();
      if (this.isOver) return false;
      this.token = data.token;
      this.interval = refreshInterval(data.tokenRefreshInterval, this.interval);
      this.stopRenewal();
      this.timer = setTimeout(() => void this.renew(), this.interval);
      return true;
    } catch (failure) {
      this.fail(refusalOf(failure));
      return false;
    }
  }

  /** Unseen while the video plays. After a failure the video gets another chance. */
  private async renew(): Promise<void> {
    const hasFailed = this.state.status === ScreenState.ERROR;
    if ((await this.getToken()) && hasFailed) await this.fetchCmsData();
  }

  private async fetchCmsData(): Promise<void> {
    const { url = "", posterUrl, isExternal, jsonPath, posterJsonPath } = this.row;
    if (!isExternal) return this.change({ status: ScreenState.SUCCESS, error: undefined });
    try {
      const { data } = await CatalogService.getCMSPage(url);
      if (!data) return this.fail({ title: getDefaultApiError() });
      const video = {
        url: jsonPath ? valueAt(data, jsonPath) : url,
        poster: posterJsonPath ? valueAt(data, posterJsonPath) : posterUrl,
      };
      this.change({ status: ScreenState.SUCCESS, video, error: undefined });
    } catch (failure) {
      this.fail({ title: getFailureText(failure) });
    }
  }

  private change(to: Partial<StreamState>): void {
    if (this.isOver) return;
    this.state = { ...this.state, ...to };
    this.onChange(this.state);
  }
}
