import { StyleSheet, View } from 'react-native';

import type { Account } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';
import { SelectField, type SelectOption } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { areaOptions, type Area } from './areas';

interface AreaSelectsProps {
  accounts: readonly Account[];
  area: Area;
  onChange: (area: Area) => void;
}

/** Narrows the list to where its accounts are. Choosing at one level clears those below it. */
export function AreaSelects({ accounts, area, onChange }: AreaSelectsProps) {
  const t = useT();
  const { aimags, subs, khoroos } = areaOptions(accounts, area);

  return (
    <View style={styles.stack}>
      <Level
        title={t('Аймаг, хот')}
        all={t('Бүх аймаг, хот')}
        options={aimags}
        value={area.aimag}
        onChange={(aimag) => onChange({ aimag })}
      />
      {subs.length > 0 ? (
        <Level
          title={t('Дүүрэг, сум')}
          all={t('Бүх дүүрэг, сум')}
          options={subs}
          value={area.sub}
          onChange={(sub) => onChange({ aimag: area.aimag, sub })}
        />
      ) : null}
      {khoroos.length > 0 ? (
        <Level
          title={t('Хороо')}
          all={t('Бүх хороо')}
          options={khoroos}
          value={area.khoroo}
          onChange={(khoroo) => onChange({ ...area, khoroo })}
        />
      ) : null}
    </View>
  );
}

interface LevelProps {
  title: string;
  /** The label of the option that applies no filter. */
  all: string;
  options: SelectOption[];
  value: string | undefined;
  onChange: (id: string | undefined) => void;
}

function Level({ all, onChange, ...select }: LevelProps) {
  return (
    <SelectField
      {...select}
      emptyLabel={all}
      clearLabel={all}
      accent={TOKENS.coral}
      onChange={(id) => onChange(id ?? undefined)}
      style={styles.select}
    />
  );
}

const styles = StyleSheet.create({
  stack: { gap: SP.sm },
  select: { height: 44 },
});
