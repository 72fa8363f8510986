import { StyleSheet, View } from 'react-native';

import { AnimatedCodeNumber, type CodeStatus } from './AnimatedCodeNumber';

interface Props {
  code: readonly number[];
  maxLength?: number;
  status: CodeStatus;
}

export const VerificationCode = ({ code, maxLength = 4, status }: Props) => (
  <View style={styles.row}>
    {Array.from({ length: maxLength }, (_, place) => (
      <AnimatedCodeNumber
        key={place}
        value={code[place]}
        highlighted={place === code.length}
        status={status}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
});
