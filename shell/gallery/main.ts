// The gallery is a phone of its own: what it stores, its language above all, must not reach the app that this
// browser has at the same address.
sessionStorage.clear();
Object.defineProperty(window, "localStorage", { value: sessionStorage });

// A phone knows its direction before its first module loads.
const isRTL = String(new URLSearchParams(window.location.search).get("dir") === "rtl");
localStorage.setItem("phone:allowRTL", isRTL);
localStorage.setItem("phone:forceRTL", isRTL);

await import("./start");

export {};
