/*
 * Serves one HTML page that shows the state of the city, with small forms that change it. The
 * handlers share the city object they are given: the page reads it afresh at each request, and
 * each POST changes it and then redirects to the page, which shows the result. The routes here
 * have no prefix, while the forms and redirects name /_city, so the router has to be mounted
 * there.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import type { Parking } from "./parking";
import type { People } from "./people";
import type { Entry, Fault } from "./requests";

interface City {
  people: People;
  parking: Parking;
  /**
   * Expected with the oldest entry first: the page takes the end of the list and turns it round.
   */
  journal: Entry[];
  mistakes: string[];
  /**
   * Clearing puts a new array here instead of emptying the old one, so code that applies faults
   * must read this property each time and not keep the array.
   */
  faults: Fault[];
}

/**
 * The html tag escapes plain strings such as the title but inserts the results of other html
 * templates as markup, so the body must be built with the same tag.
 */
const page = (title: string, body: unknown) => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body { font: 16px/1.5 system-ui; max-width: 60rem; margin: 2rem auto; padding: 0 1rem; color: #141e2e; }
        table { border-collapse: collapse; width: 100%; font-size: 0.85rem; }
        td, th { border-bottom: 1px solid #ccc; padding: 0.25rem 0.5rem; text-align: left; overflow-wrap: anywhere; }
        .whole { white-space: nowrap; }
        form { display: inline-flex; flex-wrap: wrap; gap: 0.5rem; margin: 0.25rem 0; }
        button, input { font: inherit; padding: 0.25rem 0.75rem; }
      </style>
    </head>
    <body>
      ${body}
    </body>
  </html>`;

/**
 * Each key is both the label of a button and the kind that its form sends back, so a new entry
 * gets its button without further code. The path is left out because the form supplies it.
 */
const faults: Record<string, Omit<Fault, "path">> = {
  slow: { delay: 4000 },
  failing: { status: 500 },
  refusing: { status: 400, body: { message: { type: "error", content: "Przerwa techniczna" } } },
  silent: { silent: true },
  "losing answers": { answerLost: true },
  "loosely typed": { loose: "with gaps" },
};

/** A page for trying the app by hand: it shows the requests and sets up faults. */
export function controlPage(city: City) {
  const control = new Hono();

  // Parts guarded by && disappear when their list is empty, as the html tag prints nothing for
  // false. Of 250 journal entries, the page shows the 250th down to the 51st.
  control.get("/", (c) =>
    c.html(
      page(
        "The stand-in city",
        html`<h1>The stand-in city</h1>
          <p><a href="/">Open the app</a></p>
          <h2>People</h2>
          <table>
            <tr><th>Name</th><th>E-mail</th><th>Password</th><th>PIN</th></tr>
            ${city.people.residents.map(
              ({ email, password, person }) =>
                html`<tr>
                  <td>${person.firstname} ${person.lastname}</td>
                  <td>${email || "no login"}</td>
                  <td>${password}</td>
                  <td>${person.pin || "none"}</td>
                </tr>`,
            )}
          </table>
          ${
            city.people.letters.length > 0 &&
            html`<h2>Letters</h2>
              <table>${city.people.letters.map(({ to, text }) => html`<tr><td>${to}</td><td>${text}</td></tr>`)}</table>`
          }
          <form method="post" action="/_city/sessions/end"><button>End all sessions</button></form>
          <form method="post" action="/_city/parking/fill">
            <button>Take the parking place that the app shows the way to</button>
          </form>
          <h2>Make it go wrong</h2>
          ${Object.keys(faults).map(
            (kind) =>
              html`<form method="post" action="/_city/faults">
                <input type="hidden" name="kind" value="${kind}" />
                <input name="path" value="/api" aria-label="path" />
                <button>${kind}</button>
              </form> `,
          )}
          <form method="post" action="/_city/faults/clear"><button>All well again</button></form>
          <p>${city.faults.map(({ path, ...fault }) => html`<code>${path} ${JSON.stringify(fault)}</code><br />`)}</p>
          ${city.mistakes.length > 0 && html`<h2>Mistakes</h2><p>${city.mistakes.join("; ")}</p>`}
          <h2>Journal</h2>
          <table>
            ${city.journal
              .slice(-200)
              .reverse()
              .map(
                (entry) =>
                  html`<tr>
                    <td class="whole">${entry.status ?? "…"}</td>
                    <td class="whole">${entry.method}</td>
                    <td>${entry.path}${entry.query && `?${entry.query}`}</td>
                    <td>${entry.body && JSON.stringify(entry.body).slice(0, 300)}</td>
                  </tr>`,
              )}
          </table>`,
      ),
    ),
  );

  // Faults add up until they are cleared. The kind "slow" with the path /api appends { path:
  // "/api", delay: 4000 }; an empty path becomes "/", and an unknown kind adds an entry with a
  // path alone, since spreading undefined gives nothing.
  control.post("/faults", async (c) => {
    const { kind, path } = (await c.req.parseBody()) as Record<string, string>;
    city.faults.push({ path: path || "/", ...faults[kind ?? ""] });
    return c.redirect("/_city");
  });
  control.post("/faults/clear", (c) => {
    city.faults = [];
    return c.redirect("/_city");
  });
  control.post("/parking/fill", (c) => {
    city.parking.fillTarget();
    return c.redirect("/_city");
  });
  control.post("/sessions/end", (c) => {
    city.people.endSessions();
    return c.redirect("/_city");
  });

  return control;
}
