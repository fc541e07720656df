import { StyleSheet, Text } from 'react-native';

import { AdminField, AdminInput, CoverField, EditorCard, FlagField, TEXT } from '@/admin/kit';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, NoteBlock } from '@/design-system';
import { SP } from '@/design-system/theme';
import { settings } from '@/settings';

import { facebookLinkNote } from './article-rules';
import type { NewsEditor } from './use-news-editor';

export function ArticleForm({ editor }: { editor: NewsEditor }) {
  const t = useT();
  const { values, bind, set, stored } = editor;
  const linkNote = facebookLinkNote(values.facebookUrl);

  return (
    <EditorCard editor={editor} newTitle={t('Шинэ мэдээ')} editTitle={t('Мэдээ засах')}>
      <AdminField label={t('Гарчиг')}>
        <AdminInput placeholder={t('Жишээ: Шинэ дүүрэгт үйлчилгээ нэмэгдлээ')} {...bind('title')} />
      </AdminField>
      <AdminField label={t('Хураангуй (заавал биш)')}>
        <AdminInput
          multiline
          placeholder={t('Жагсаалтын картан дээр харагдах товч тайлбар')}
          {...bind('excerpt')}
        />
      </AdminField>
      <AdminField label={t('Агуулга')}>
        <AdminInput
          multiline
          placeholder={t('Мэдээний бүрэн текст…')}
          style={styles.body}
          {...bind('body')}
        />
      </AdminField>

      <GroupHeading>{t('Англи хувилбар (заавал биш)')}</GroupHeading>
      <AdminField label={t('Гарчиг — англи')}>
        <AdminInput placeholder="Example: Service expands to a new district" {...bind('titleEn')} />
      </AdminField>
      <AdminField label={t('Хураангуй — англи')}>
        <AdminInput
          multiline
          placeholder="Short summary shown on the feed card"
          {...bind('excerptEn')}
        />
      </AdminField>
      <AdminField label={t('Агуулга — англи')}>
        <AdminInput
          multiline
          placeholder="Full article text…"
          style={styles.body}
          {...bind('bodyEn')}
        />
      </AdminField>
      <AdminField label={t('Ангилал — англи')}>
        <AdminInput placeholder="Example: Environment" {...bind('categoryEn')} />
      </AdminField>

      <GroupHeading>{t('Нийтийн хуудасны талбарууд')}</GroupHeading>
      <AdminField label={t('Ангилал (заавал биш)')}>
        <AdminInput placeholder={t('Жишээ: Байгаль орчин')} {...bind('category')} />
      </AdminField>
      <AdminField label={t('Нийтлэгч (заавал биш)')}>
        <AdminInput placeholder="Velmora" {...bind('authorName')} />
      </AdminField>
      <AdminField label={t('Түлхүүр үг (таслалаар)')}>
        <AdminInput placeholder={t('дахивар, сургалт, төсөл')} {...bind('tags')} />
      </AdminField>
      <AdminField
        label={t('Facebook нийтлэлийн холбоос (заавал биш)')}
        hint={t(
          'Тавибал тухайн Facebook нийтлэл мэдээний доор харагдана. Хоосон үлдээвэл өмнө тавьсан холбоос устана.',
        )}
      >
        <AdminInput
          autoCapitalize="none"
          placeholder={`${settings.social.facebook}/velmora/posts/123`}
          {...bind('facebookUrl')}
        />
      </AdminField>
      {linkNote ? (
        <NoteBlock tone="amber" icon={IconAlertTriangle}>
          {linkNote}
        </NoteBlock>
      ) : null}
      <AdminField label={t('Нийтлэх огноо (заавал биш)')}>
        <AdminInput placeholder="2026-01-31" {...bind('day')} />
      </AdminField>
      <AdminField label={t('Эрэмбэ')}>
        <AdminInput inputMode="numeric" placeholder="0" {...bind('order', digitsOf)} />
      </AdminField>
      <CoverField
        file={values.cover}
        storedUrl={stored?.coverUrl}
        onPick={(cover) => set({ cover })}
      />
      <FlagField
        flag="published"
        on={values.published}
        onPress={() => set({ published: !values.published })}
      />
    </EditorCard>
  );
}

function GroupHeading({ children }: { children: string }) {
  return (
    <Text accessibilityRole="header" style={[TEXT.rowTitle, styles.group]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  body: { minHeight: 160 },
  group: { marginTop: SP.sm },
});
