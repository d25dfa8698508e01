import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { GalleryThumbButton } from "@/news";
import { askBeforeOpening, HtmlRenderer } from "@/ui/html";
import { LongPage } from "@/ui/screen/long-page";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { PageTitle } from "@/ui/screen/page-title";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { picturesOf } from "./animal";
import { ShelterHeader } from "./header";
import type { ShelterPost } from "./post";

export function PostView({ post, isOnShow }: { post: ShelterPost; isOnShow: boolean }) {
  const { name } = useScreen();
  return (
    <View style={sharedStyles.container} {...outOfReach(!isOnShow)}>
      <LongPage>
        <ShelterHeader images={picturesOf(post)} phone={settings.shelter.phone} />
        <View style={styles.page}>
          <PageTitle isOnShow={isOnShow}>{post.name}</PageTitle>
          <Separator />
          <Text kind="small">{post.published_at}</Text>
          <Separator />
          <HtmlRenderer html={post.content} setQuestion={askBeforeOpening(name)} />
          <GalleryThumbButton gallery={post.gallery.map((image) => ({ title: post.title, name: image }))} />
        </View>
      </LongPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 20, paddingBottom: 80 } });
