import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Loaded, Loader } from '@/design-system';
import { SP } from '@/design-system/theme';
import { placeLine } from '@/domain/school/labels';
import { useSchools } from '@/domain/school/queries';
import type { School } from '@/domain/school/records';
import { EmptyCard } from '@/widgets/frames/empty-card';
import { FrameList } from '@/widgets/frames/frame-list';
import { schoolStyles } from '@/widgets/school/styles';

import { InnerScreen } from '../inner-screen';
import { PanelSlice, type RowPosition } from '../panel-slice';

/** Every school that the programme has reached. */
export function CollectorSchoolsScreen() {
  const t = useT();
  const { schools, loading, error, retry } = useSchools();

  return (
    <InnerScreen role="collector" title={t('Сургуулиуд')} fillBody>
      <FrameList
        accentRole="collector"
        contentStyle={[schoolStyles.body, schoolStyles.gapless]}
        data={schools}
        keyExtractor={(school) => school.schoolId}
        renderItem={({ item, index }) => (
          <SchoolRow school={item} first={index === 0} last={index === schools.length - 1} />
        )}
        ListHeaderComponent={
          <Text style={[schoolStyles.text, styles.hint]}>
            {t('Хөтөлбөр аль сургуулиудад хүрсэн, тэндээс хэдэн төгрөг гарсан бэ.')}
          </Text>
        }
        ListEmptyComponent={
          <Loaded
            loading={loading}
            error={error}
            onRetry={retry}
            placeholder={<Loader role="collector" style={schoolStyles.pageLoader} />}
          >
            <EmptyCard text={t('Сургууль хараахан бүртгэгдээгүй байна.')} />
          </Loaded>
        }
      />
    </InnerScreen>
  );
}

const SchoolRow = memo(function SchoolRow({
  school,
  first,
  last,
}: RowPosition & { school: School }) {
  const t = useT();
  const { sessionCount, handinCount } = school;

  return (
    <PanelSlice first={first} last={last}>
      <View style={[schoolStyles.row, !first && schoolStyles.divided]}>
        <View style={schoolStyles.column}>
          <Text numberOfLines={2} style={schoolStyles.name}>
            {school.name}
          </Text>
          <Text numberOfLines={1} style={schoolStyles.detail}>
            {placeLine(school)}
          </Text>
          <Text style={schoolStyles.faint}>
            {dotted(
              `${sessionCount} ${t('удаа', sessionCount)}`,
              `${handinCount} ${t('тушаалт', handinCount)}`,
            )}
          </Text>
        </View>
        <Text style={schoolStyles.amount}>{fmtMntTight(school.totalAmountMnt)}</Text>
      </View>
    </PanelSlice>
  );
});

const styles = StyleSheet.create({
  hint: { marginBottom: SP.md },
});
