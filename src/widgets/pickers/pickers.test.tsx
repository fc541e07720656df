import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { TRANSLATORS } from '@/core/language/translate';
import { ORG_ACCENT } from '@/design-system/theme';
import { ratesByMaterial, type Material } from '@/domain/materials/records';
import { nextDateOptions } from '@/domain/orders/windows';

import { DayPicker } from './day-picker';
import { groupMaterials } from './material-options';
import { MaterialPicker } from './material-picker';
import { TimeWindowPicker } from './time-window-picker';

function material(matId: string, name: string, category?: string, sizes: string[] = []): Material {
  const sizeVariants = sizes.map((label, index) => ({ label, priceMnt: 1000 * (index + 1) }));
  return { matId, name, category, unit: 'kg', active: true, sizeVariants };
}

const CATALOG = [
  material('plastic', 'PET лонх', 'Хуванцар'),
  material('tyre', 'Дугуй', undefined, ['S', 'M', 'L', 'XL']),
  material('film', 'Гялгар уут', ' Хуванцар '),
  material('wood', 'Мод', ' '),
];
const RATES = ratesByMaterial([{ rateId: 'r1', materialId: 'plastic', pricePerUnitMnt: 1200 }]);

function wrapper({ children }: { children: ReactNode }) {
  return (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      {children}
    </SafeAreaInsetsContext>
  );
}

const press = (role: 'button' | 'radio', name: RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));

describe('DayPicker', () => {
  function DayField({ days }: { days: number }) {
    const [day, setDay] = useState('');
    return (
      <DayPicker
        options={nextDateOptions(days)}
        value={day}
        onChange={setDay}
        accent={ORG_ACCENT}
      />
    );
  }

  test('keeps four days listed, also after a choice', () => {
    render(<DayField days={4} />);
    press('radio', /Маргааш/);

    expect(screen.getAllByRole('radio')).toHaveLength(4);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Маргааш/);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('folds five days behind a trigger that shows the choice', () => {
    render(<DayField days={5} />);
    expect(screen.queryByRole('radio')).toBeNull();
    press('button', /Өдөр сонгох…/);
    press('radio', /Маргааш/);

    expect(screen.queryByRole('radio')).toBeNull();
    expect(screen.getByRole('button', { expanded: false })).toHaveTextContent(/Маргааш/);
  });
});

describe('MaterialPicker', () => {
  function MaterialField() {
    const [id, setId] = useState('withdrawn');
    return (
      <MaterialPicker
        catalog={CATALOG}
        rates={RATES}
        value={id}
        onChange={setId}
        accent={ORG_ACCENT}
      />
    );
  }

  test.each([
    ['  ', ['Хуванцар: plastic 0, film 2', 'Бусад: tyre 1, wood 3']],
    [' ХУВАН', ['Хуванцар: plastic 0, film 1']],
    ['мод', ['Бусад: wood 0']],
    ['Бусад', []],
  ])('groups the matches of "%s"', (query, expected) => {
    const groups = groupMaterials(CATALOG, query, TRANSLATORS.mn).map(
      ({ title, options }) =>
        `${title}: ${options.map((row) => `${row.material.matId} ${row.index}`).join(', ')}`,
    );
    expect(groups).toEqual(expected);
  });

  test('shows the choice with its rate, and keeps the query for the next opening', () => {
    render(<MaterialField />, { wrapper });
    press('button', /Материал сонгох…/);
    fireEvent.changeText(screen.getByPlaceholderText('Материал хайх…'), 'pet');
    press('radio', /PET лонх/);
    expect(screen.queryByRole('radio')).toBeNull();

    press('button', /1,200₮\/кг/);
    expect(screen.getAllByRole('radio')).toHaveLength(1);
  });

  test('previews three sizes of a material without a rate, and opens all of them', () => {
    render(<MaterialField />, { wrapper });
    press('button', /Материал сонгох…/);
    press('radio', /—₮\/кг · 4 хэмжээ/);
    expect(screen.getByText('Ханш хараахан заагаагүй')).toBeOnTheScreen();

    fireEvent.press(screen.getByText('S ₮1,000 · M ₮2,000 · L ₮3,000'));
    expect(screen.getByText('₮ 4,000/кг')).toBeOnTheScreen();
  });
});

test('TimeWindowPicker offers no time that is over', () => {
  jest.useFakeTimers({ now: new Date('2025-01-08T12:30+08:00') });
  render(
    <TimeWindowPicker
      date="2025-01-08"
      value={new Set()}
      onToggle={jest.fn()}
      accent={ORG_ACCENT}
    />,
  );
  expect(screen.getByRole('checkbox', { disabled: true })).toHaveTextContent(/Өглөө/);
});
