import { CancelledError, type QueryKey } from "@tanstack/react-query";
import { answers, fetchAnswer, type Question } from "@/services/answers";
import { Changes } from "../changes";

/** The pages that lie over each other. Only the latest request counts: answers to earlier ones open nothing. */
export class Opened<Page> {
  all: readonly Page[] = [];
  /** Something that was asked for and will open is on its way. */
  isBusy = false;
  private awaited?: { queryKey: QueryKey };
  private readonly changes = new Changes();

  subscribe = this.changes.subscribe;

  set = (all: readonly Page[]) => {
    if (this.awaited) answers.cancelQueries({ queryKey: this.awaited.queryKey }, { silent: true });
    this.awaited = undefined;
    this.isBusy = false;
    this.all = all;
    this.changes.announce();
  };

  open = (page: Page) => this.set([...this.all, page]);

  /** Gives up what is on its way, or else closes what was opened last. Returns false if there was neither. */
  back = () => {
    const { isBusy, all } = this;
    this.set(isBusy ? all : all.slice(0, -1));
    return isBusy || all.length > 0;
  };

  /** Opens something once the city has answered. Until then, and after a failure, everything stays as it is. */
  openOnceThere = async <Reply, Answer>(
    asked: Question<Reply, Answer> & { queryKey: QueryKey; staleTime?: number },
    open: (answer: Answer, all: readonly Page[]) => readonly Page[],
  ): Promise<void> => {
    this.set(this.all);
    const request = { queryKey: asked.queryKey };
    this.awaited = request;
    this.isBusy = true;
    this.changes.announce();
    const isAwaited = () => this.awaited === request;
    try {
      const answer = await fetchAnswer(asked);
      if (isAwaited()) this.set(open(answer, this.all));
    } catch (error) {
      if (!isAwaited()) return;
      // Somebody has signed in or out meanwhile, or changed the language. The page is still wanted.
      if (error instanceof CancelledError) return this.openOnceThere(asked, open);
      this.set(this.all);
      throw error;
    }
  };
}
