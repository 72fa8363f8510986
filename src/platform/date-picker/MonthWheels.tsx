import { format } from 'date-fns/format';
import { StyleSheet } from 'react-native';

import { moveTo, range, type DateLimits } from './calendarDays';
import { Wheel } from './Wheel';

const MONTHS = range(0, 11).map((month) => format(new Date(2000, month), 'MMMM'));

interface MonthWheelsProps extends DateLimits {
  value: Date;
  onChange(date: Date): void;
}

export function MonthWheels({ value, minimum, maximum, onChange }: MonthWheelsProps) {
  const years = range(minimum.getFullYear(), maximum.getFullYear());
  const limits = { minimum, maximum };
  return (
    <>
      <Wheel
        label="Month"
        options={MONTHS}
        index={value.getMonth()}
        style={styles.month}
        onChange={(month) => onChange(moveTo(value, { month }, limits))}
      />
      <Wheel
        label="Year"
        options={years.map(String)}
        index={value.getFullYear() - minimum.getFullYear()}
        onChange={(index) => onChange(moveTo(value, { year: years[index] }, limits))}
      />
    </>
  );
}

const styles = StyleSheet.create({ month: { flex: 2 } });
