import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useBackKey } from '@/core/navigation/use-back-key';
import { useNav } from '@/core/navigation/use-nav';
import { Loaded, Loader } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import { useDeviceTree } from '@/domain/devices/queries';
import { Breadcrumb } from '@/widgets/devices/breadcrumb';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { ChatCard } from './chat-card';
import { LevelChoices } from './level-choices';
import { PriceCard } from './price-card';

/** The price guide. Its levels are state, not routes: the way back climbs them before leaving. */
export function DevicePricesScreen({ initialId = null }: { initialId?: string | null }) {
  const t = useT();
  const { back } = useNav();
  const tree = useDeviceTree();
  const [currentId, setCurrentId] = useState(initialId);
  // An id that the tree lacks shows the top level, until a later result brings its node.
  const node = tree.get(currentId);
  const atTop = tree.loading ? currentId === null : !node;
  const choices = tree.kids(node?.nodeId);

  // None where the guide was entered: from there, the way back leaves it.
  const upperId = node && node.nodeId !== initialId ? (node.parentId ?? null) : undefined;
  const climb = upperId === undefined ? undefined : () => setCurrentId(upperId);
  useBackKey(climb);

  return (
    <Page title={node?.name ?? t('Электрон хог хаягдал')} onBack={climb ?? back}>
      {/* Keyed, so that every level opens at its top. */}
      <FrameScroll
        key={node?.nodeId}
        showsVerticalScrollIndicator={false}
        contentStyle={styles.body}
      >
        {node ? (
          <>
            <Breadcrumb path={tree.path(node.nodeId)} onOpen={setCurrentId} />
            <PriceCard node={node} hasChildren={choices.length > 0} />
          </>
        ) : null}
        {atTop ? (
          <Text style={styles.lead}>
            {t(
              'Эвдэрсэн утас, таблет, компьютероо бид худалдаж авдаг. Өөрийнхөө хэрэгслийг доороос олоорой.',
            )}
          </Text>
        ) : null}
        <Loaded
          loading={tree.loading}
          error={tree.nodes.length === 0 && tree.error}
          onRetry={tree.retry}
          placeholder={<Loader style={styles.loader} />}
        >
          <LevelChoices node={node} choices={choices} onOpen={setCurrentId} />
        </Loaded>
        <ChatCard />
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.lg, padding: SP.xl },
  lead: { ...TYPE.plain, color: TOKENS.inkMuted, lineHeight: 20 },
  loader: { paddingVertical: 40 },
});
