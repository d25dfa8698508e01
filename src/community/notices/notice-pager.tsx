import { useLayoutEffect, useRef, useState } from "react";
import { View } from "react-native";
import { Common } from "@/common";
import { NothingCame } from "@/ui/nothing-came";
import { Pager, type PagerHandle } from "@/ui/pager";
import { SkeletonBone } from "@/ui/skeleton";
import { type Notice, neighbour } from "./notice";
import type { Step } from "./notice-board";
import { NoticeView } from "./notice-view";
import { useNotice } from "./queries";

interface Props {
  first: Notice;
  category?: string;
  onOpen: (step: Step) => void;
}

/** A notice between its neighbours: the next one lies to the left. */
export function NoticePager({ first, category, onOpen }: Props) {
  const [id, setId] = useState(first.id);
  const { data: notice, alert, refetch } = useNotice(id, id === first.id ? first : undefined);
  const pager = useRef<PagerHandle>(null);
  const [next, previous] = [neighbour(notice?.next_id), neighbour(notice?.prev_id)];
  const pages = [next, id, previous].filter((page) => page !== undefined);
  const place = pages.indexOf(id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same place holds another notice now
  useLayoutEffect(() => pager.current?.jumpTo(place), [id, place]);
  return (
    <Pager
      ref={pager}
      pageWidth={Common.scaleWidth}
      firstPage={place}
      onPage={(page) => setId((shown) => pages[page] ?? shown)}
    >
      {pages.map((page) => (
        <View key={page} style={{ flex: 1 }}>
          {page === id && notice ? (
            <NoticeView notice={notice} category={category} onOpen={onOpen} />
          ) : page === id && alert ? (
            <NothingCame text={alert} onRetry={refetch} />
          ) : (
            <NoticeSkeleton />
          )}
        </View>
      ))}
    </Pager>
  );
}

const bars = ["70%", "80%", "85%", "75%", "60%"] as const;

function NoticeSkeleton() {
  return (
    <View style={{ gap: 10, padding: 20 }} aria-busy>
      {bars.map((width) => (
        <SkeletonBone key={width} containerStyle={{ width, height: 18 }} />
      ))}
      <SkeletonBone containerStyle={{ height: 250, borderRadius: 10 }} />
    </View>
  );
}
