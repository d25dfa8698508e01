/** Where another service's login page sends the person when it has done its work. */
export type RedirectAddress = string;

/** Shows the page until it leads to the redirect address, which comes with what the service says; nothing if it was closed. */
export type ShowLoginPage = (url: string) => Promise<string | undefined>;
