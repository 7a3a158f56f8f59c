const { pathname, search } = window.location;

let held = pathname === "/" && !search ? "" : `https://www.zarn.example${pathname}${search}`;

/** The page's address at load, as the link that the phone opened the app with. */
export const launchLink = {
  get: () => held,
  clear(): void {
    held = "";
  },
};
