/** What a page posts when it is done. Whoever opened the page closes it. */
export const closeMessage = "zarn_app_webview_close";
