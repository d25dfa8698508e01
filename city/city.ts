import { existsSync } from "node:fs";
import type { AddressInfo } from "node:net";
import { type ServerType, serve } from "@hono/node-server";
import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono, type Next } from "hono";
import { compress } from "hono/compress";
import { HTTPException } from "hono/http-exception";
import { Settings } from "luxon";
import { timeZone } from "@/common/districts";
import { applications } from "./applications";
import { bathing } from "./bathing";
import { Buses } from "./buses";
import { Contents } from "./contents";
import { controlPage } from "./control";
import { pastReports } from "./data/past-reports";
import { education } from "./education";
import { family } from "./family";
import { Fleet } from "./fleet";
import { household } from "./household";
import { Kindergarten } from "./kindergarten";
import { loosely } from "./loosely";
import { map } from "./map";
import { messages } from "./messages";
import { DEEPEST_ZOOM, tile } from "./morvik/tiles";
import { notices } from "./notices";
import { Notifications } from "./notifications";
import { Parking } from "./parking";
import { Partners } from "./partners";
import { People } from "./people";
import { Pickups } from "./pickups";
import { pictures } from "./pictures";
import { planner } from "./planner";
import { poll } from "./poll";
import { profile } from "./profile";
import { Quizzes } from "./quizzes";
import { Register } from "./register";
import { registration } from "./registration";
import { Reports } from "./reports";
import type { Entry, Fault } from "./requests";
import { Shelter } from "./shelter";
import { signIn } from "./sign-in";
import { sundayParking } from "./sunday-parking";
import { support } from "./support";
import { taxes } from "./taxes";
import { translator } from "./translator";
import { plantingTiles, Trees } from "./trees";
import { tutorial } from "./tutorial";
import { visits } from "./visits";
import { Waste } from "./waste";
import { weather } from "./weather";

Settings.defaultZone = timeZone;

/**
 * What requests meet for which no fault is set up: with `LOOSE=1`, all servers type loosely. Only the answer to an
 * application for a card doesn't change: there, the text "0" means something else than the number.
 */
const usualFault = (path: string): Omit<Fault, "path"> | undefined =>
  process.env.LOOSE && path !== "/api/cards/submit" ? { loose: "whole" } : undefined;

/** The header of an answer that tells its request's place in the journal. */
export const ENTRY = "x-entry";

/** The path prefixes of the servers. */
const SERVERS = ["/api", "/environment", "/nominatim", "/register"];

/**
 * Stands in for all servers that the app uses, and serves the app's page if it has been built. Each feature has its own
 * file with routes and data: a function that takes the city and returns its routes.
 */
export class City {
  readonly app = new Hono();
  readonly people = new People();
  readonly contents = new Contents();
  /** Photos from residents, by their path on the city's web site. */
  readonly uploads = new Map<string, Buffer>();
  readonly reports = new Reports(this.people, this.uploads);
  readonly partners = new Partners(this.people);
  readonly quizzes = new Quizzes();
  readonly buses = new Buses();
  readonly parking = new Parking();
  readonly fleet = new Fleet();
  readonly kindergarten = new Kindergarten(this.people);
  readonly notifications = new Notifications();
  readonly register = new Register();
  readonly waste = new Waste(this.people);
  readonly pickups = new Pickups();
  readonly shelter = new Shelter();
  readonly trees = new Trees(this.people, this.uploads);
  readonly journal: Entry[] = [];
  /** Requests that the real servers wouldn't accept. */
  readonly mistakes: string[] = [];
  faults: Fault[] = [];
  url = "";
  private server?: ServerType;

  constructor(pages: string) {
    for (const server of SERVERS) this.app.use(`${server}/*`, this.record, this.goWrong);
    this.app.route("/api", this.people.routes());
    this.app.route("/api", signIn(this.people));
    this.app.route("/api", registration(this.people));
    this.app.route("/api", profile(this.people));
    this.app.route("/api", household(this.people));
    this.app.route("/api", family(this.people));
    this.app.route("/api", sundayParking(this.people));
    this.app.route("/api", taxes(this.people));
    this.app.route("/api", applications(this.people));
    this.app.route("/", notices());
    this.app.route("/api", this.contents.routes());
    this.app.route("/", this.contents.webSite());
    this.app.route("/api", this.quizzes.routes());
    this.app.route("/api", poll());
    this.app.route("/api", visits(this.people));
    this.app.route("/api", this.kindergarten.routes());
    this.app.route("/api", support());
    this.app.route("/api", messages(this.people));
    this.app.route("/api", weather());
    this.app.route("/", bathing());
    this.app.route("/api", education());
    this.app.route("/api", this.register.cityRoutes());
    this.app.route("/register", this.register.routes());
    this.app.route("/api", this.reports.routes());
    this.app.route("/api", this.partners.routes());
    this.app.route("/api", this.notifications.routes());
    this.app.route("/api", translator());
    this.app.route("/api", this.buses.routes());
    this.app.route("/api", this.parking.routes());
    this.app.route("/", this.parking.webSite());
    this.app.route("/api", this.fleet.routes());
    this.app.route("/", this.fleet.webSite());
    this.app.route("/api", planner(this.fleet));
    this.app.route("/api", this.waste.routes());
    this.app.route("/api", this.shelter.routes());
    this.app.route("/api", this.trees.routes());
    this.app.route("/", plantingTiles());
    this.app.route("/", this.waste.webSite());
    this.app.route("/environment/api", this.pickups.routes());
    this.app.route("/", map());
    this.app.route("/", pictures(this.uploads));
    this.app.route("/", tutorial());
    this.app.route("/_city", controlPage(this));
    for (const server of SERVERS) this.app.all(`${server}/*`, this.unknown);
    if (existsSync(pages)) {
      this.app.use(compress());
      this.app.use(serveStatic({ root: pages }));
      this.app.get("*", serveStatic({ root: pages, path: "index.html" }));
    }
    this.app.onError((error, c) => {
      if (error instanceof HTTPException) return error.getResponse();
      this.mistakes.push(`${c.req.method} ${c.req.path}: ${error.message}`);
      return c.text("The stand-in city has failed.", 500);
    });
  }

  /**
   * Creates streets, houses and past reports, which all cities of this process share. It takes two seconds and blocks
   * the process, so call it before the first request. What is missing is created when it is first needed.
   */
  static prepare() {
    pastReports();
    tile(DEEPEST_ZOOM, 0, 0);
  }

  /** Starts a separate city on a free port, or on the given one. */
  static open({ port = 0, pages = "dist" } = {}): Promise<City> {
    const city = new City(pages);
    return new Promise((opened, failed) => {
      const server = serve({ fetch: city.app.fetch, port }, (address: AddressInfo) => {
        city.url = `http://localhost:${address.port}`;
        opened(city);
      });
      server.on("error", failed);
      city.server = server;
    });
  }

  close() {
    this.server?.close();
    if (this.server && "closeAllConnections" in this.server) this.server.closeAllConnections();
  }

  /** The requests to a path, the first one first. */
  received = (path: string) => this.journal.filter((entry) => entry.path === path);

  /** Holds back the answers to a path until the returned function is called. */
  hold(path: string): () => void {
    let release = () => {};
    const fault: Fault = { path, until: new Promise<void>((done) => (release = done)) };
    this.faults.push(fault);
    return () => {
      this.faults = this.faults.filter((other) => other !== fault);
      release();
    };
  }

  private record = async (c: Context, next: Next) => {
    const url = new URL(c.req.url);
    const entry: Entry = {
      method: c.req.method,
      path: url.pathname,
      query: url.search.slice(1),
      body: await bodyOf(c),
      authorization: c.req.header("Authorization"),
    };
    const place = this.journal.push(entry) - 1;
    if (/force_key/.test(entry.query) || "force_key" in (entry.body ?? {}))
      this.mistakes.push(`${entry.method} ${entry.path}: force_key has left the phone`);
    await next();
    entry.status = c.res.status;
    c.header(ENTRY, String(place));
  };

  private goWrong = async (c: Context, next: Next) => {
    const fault =
      this.faults.find(({ path, times }) => c.req.path.startsWith(path) && times !== 0) ??
      usualFault(c.req.path);
    if (!fault) return next();
    if (fault.times) fault.times -= 1;
    if (fault.silent) return new Promise<Response>(() => {});
    if (fault.answerLost) {
      await next();
      return new Promise<Response>(() => {});
    }
    await fault.until;
    if (fault.delay) await new Promise((done) => setTimeout(done, fault.delay));
    if (!fault.status) {
      // A compressed reply couldn't be rewritten.
      if (fault.loose) c.req.raw.headers.delete("Accept-Encoding");
      await next();
      if (fault.loose && c.res.headers.get("Content-Type")?.startsWith("application/json"))
        c.res = new Response(JSON.stringify(loosely(await c.res.json(), fault.loose === "with gaps")), c.res);
      return;
    }
    const { body = {}, status } = fault;
    return typeof body === "string" ? c.html(body, status as 500) : c.json(body, status as 500);
  };

  private unknown = (c: Context) => {
    this.mistakes.push(`${c.req.method} ${c.req.path} is no address of the city`);
    return c.json({}, 404);
  };
}

async function bodyOf(c: Context): Promise<Record<string, unknown> | undefined> {
  if (c.req.method === "GET") return;
  if (c.req.header("Content-Type")?.startsWith("application/json")) return c.req.json();
  const fields = await c.req.parseBody({ all: true });
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      value instanceof File ? { name: value.name, size: value.size } : value,
    ]),
  );
}
