import { addMonths } from 'date-fns/addMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { moveTo, weeksOf, type DateLimits } from './calendarDays';
import { MonthWheels } from './MonthWheels';
import { Wheels } from './Wheel';

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

interface CalendarProps extends DateLimits {
  value: Date;
  accentColor?: string;
  onChange(date: Date): void;
}

/** A month to choose a day from. A tap on its title switches to wheels, which are faster for other years. */
export function Calendar({ value, minimum, maximum, accentColor = Color.BLUE, onChange }: CalendarProps) {
  const limits = { minimum, maximum };
  const [month, setMonth] = useState(() => startOfMonth(value));
  const [isChoosingMonth, setIsChoosingMonth] = useState(false);
  const title = format(month, 'MMMM yyyy');
  return (
    <View>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-label={`${title}, choose month and year`}
          aria-expanded={isChoosingMonth}
          style={styles.title}
          onPress={() => setIsChoosingMonth(!isChoosingMonth)}
        >
          <Text style={styles.titleText}>{title}</Text>
          <Chevron turn={isChoosingMonth ? 90 : 0} size={14} />
        </Pressable>
        <Step
          label="Previous month"
          turn={180}
          isDisabled={month <= minimum}
          onPress={() => setMonth(addMonths(month, -1))}
        />
        <Step
          label="Next month"
          turn={0}
          isDisabled={endOfMonth(month) >= maximum}
          onPress={() => setMonth(addMonths(month, 1))}
        />
      </View>
      {isChoosingMonth ? (
        <Wheels>
          <MonthWheels
            value={month}
            {...limits}
            onChange={(date) => {
              setMonth(startOfMonth(date));
              onChange(moveTo(value, { year: date.getFullYear(), month: date.getMonth() }, limits));
            }}
          />
        </Wheels>
      ) : (
        <>
          <View style={styles.week}>
            {WEEKDAYS.map((weekday) => (
              <Text key={weekday} style={styles.weekday}>
                {weekday}
              </Text>
            ))}
          </View>
          {weeksOf(month).map((week, index) => (
            <View key={index} style={styles.week}>
              {week.map((day, weekday) =>
                day ? (
                  <Day
                    key={weekday}
                    day={day}
                    isChosen={isSameDay(day, value)}
                    isDisabled={day < startOfDay(minimum) || day > maximum}
                    accentColor={accentColor}
                    onPress={() => onChange(day)}
                  />
                ) : (
                  <View key={weekday} style={styles.cell} />
                ),
              )}
            </View>
          ))}
        </>
      )}
    </View>
  );
}

interface DayProps {
  day: Date;
  isChosen: boolean;
  isDisabled: boolean;
  accentColor: string;
  onPress(): void;
}

const Day = ({ day, isChosen, isDisabled, accentColor, onPress }: DayProps) => (
  <Pressable
    role="button"
    aria-label={format(day, 'd MMMM yyyy')}
    aria-selected={isChosen}
    disabled={isDisabled}
    style={styles.cell}
    onPress={onPress}
  >
    <View style={[styles.disc, isChosen && { backgroundColor: accentColor }]}>
      <Text style={[styles.day, isDisabled && styles.disabled, isChosen && styles.chosen]}>
        {day.getDate()}
      </Text>
    </View>
  </Pressable>
);

interface StepProps {
  label: string;
  turn: number;
  isDisabled: boolean;
  onPress(): void;
}

const Step = ({ label, turn, isDisabled, onPress }: StepProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={isDisabled}
    style={[styles.step, isDisabled && styles.disabledStep]}
    onPress={onPress}
  >
    <Chevron turn={turn} size={20} />
  </Pressable>
);

const Chevron = ({ turn, size }: { turn: number; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" style={{ transform: [{ rotate: `${turn}deg` }] }}>
    <Path
      d="M7 3.5 13.5 10 7 16.5"
      fill="none"
      stroke={Color.WHITE_95_SOLID}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 48 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: 8 },
  titleText: { ...FontStyles['18BoldTitle'], color: Color.WHITE_95_SOLID },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabledStep: { opacity: 0.3 },
  week: { flexDirection: 'row' },
  weekday: {
    ...FontStyles['12BoldParagraph'],
    flex: 1,
    paddingVertical: 8,
    color: Color.WHITE_50,
    textAlign: 'center',
  },
  cell: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  day: { ...FontStyles['16RegularParagraph'], color: Color.WHITE_95_SOLID, fontVariant: ['tabular-nums'] },
  disabled: { color: Color.WHITE_20 },
  chosen: { ...FontStyles['16BoldParagraph'], color: Color.BLACK_90_SOLID },
});
