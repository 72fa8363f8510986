import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DialogFrame, useClosing } from '#/platform/dialogs/DialogFrame';
import { DialogRow } from '#/platform/dialogs/DialogParts';
import type { DateRequest } from '#/platform/dialogs/dialogQueue';
import { moveTo, range } from './calendarDays';
import { MonthWheels } from './MonthWheels';
import { Wheel, Wheels } from './Wheel';

export function DateDialog({ request }: { request: DateRequest }) {
  const { minimum, maximum } = request.options;
  const limits = { minimum, maximum };
  const [date, setDate] = useState(() => moveTo(request.options.value, {}, limits));
  const { isOpen, close } = useClosing(request.close);
  return (
    <DialogFrame isOpen={isOpen} label="Choose a date" placement="middle" onBack={() => close(null)}>
      <View style={styles.wheels}>
        <Wheels>
          <Wheel
            label="Day"
            options={range(1, getDaysInMonth(date)).map(String)}
            index={date.getDate() - 1}
            onChange={(index) => setDate(moveTo(date, { day: index + 1 }, limits))}
          />
          <MonthWheels value={date} {...limits} onChange={setDate} />
        </Wheels>
      </View>
      <DialogRow text="OK" hasLine onPress={() => close(date)} />
      <DialogRow text="Cancel" look="cancel" hasLine onPress={() => close(null)} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ wheels: { paddingVertical: 16 } });
