/** The address to which another service's login page returns. */
export type RedirectAddress = string;

/**
 * Shows the login page until it returns, and gives the full redirect address with the service's answer; undefined if
 * the page was closed.
 */
export type ShowLoginPage = (url: string) => Promise<string | undefined>;
