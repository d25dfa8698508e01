import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { Common } from "@/common";
import { Awaited } from "@/ui/answer/awaited";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pager } from "@/ui/pager";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { sharedStyles } from "@/ui/styles";
import { type Notice, withNeighbours } from "./notice";
import { NoticeView } from "./notice-view";
import { useNotice } from "./queries";

interface Props {
  first: Notice;
  /** The category of the notices. */
  categoryId: string;
}

/** A notice with its neighbours at either side. Each loads when the user swipes to it. */
export function NoticePager({ first, categoryId }: Props) {
  const opened = Number(first.id);
  const [ids, setIds] = useState(() => withNeighbours([opened], first));
  const [shown, setShown] = useState(opened);
  return (
    <Pager
      pageWidth={Common.scaleWidth}
      firstPage={ids.indexOf(opened)}
      onlyNear
      onPage={(page) => setShown((id) => ids[page] ?? id)}
    >
      {ids.map((id) => (
        <Page
          key={id}
          id={id}
          known={id === opened ? first : undefined}
          isOnShow={id === shown}
          onCome={(notice) => setIds((known) => withNeighbours(known, notice))}
        >
          {(notice) => <NoticeView notice={notice} categoryId={categoryId} />}
        </Page>
      ))}
    </Pager>
  );
}

interface PageProps {
  id: number;
  known?: Notice;
  isOnShow: boolean;
  onCome: (notice: Notice) => void;
  children: (notice: Notice) => ReactNode;
}

function Page({ id, known, isOnShow, onCome, children }: PageProps) {
  const answer = useNotice({ id, known, isPaused: !isOnShow });
  const { data: notice } = answer;
  const come = useEffectEvent(onCome);
  useEffect(() => {
    if (notice) come(notice);
  }, [notice]);
  return (
    <View style={sharedStyles.container} {...outOfReach(!isOnShow)}>
      <Awaited answer={answer} waiting={<NoticeSkeleton />}>
        {children}
      </Awaited>
    </View>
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
