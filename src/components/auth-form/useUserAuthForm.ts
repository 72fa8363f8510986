import { useState } from 'react';

import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { failureText } from '#/utils/failureText';
import {
  findBrokenRule,
  UserAuthFormsAttributes,
  type FieldOf,
  type UserAuthAttribute,
  type UserAuthForm,
} from './userAuthForms';

interface Options<Form extends UserAuthForm> {
  form: Form;
  initialValues: Record<FieldOf<Form>, string>;
  /** Gets the values once they pass every rule. What it rejects with becomes `submitError`. */
  onFormValid(values: Record<FieldOf<Form>, string>): Promise<unknown>;
}

export function useUserAuthForm<Form extends UserAuthForm>({
  form,
  initialValues,
  onFormValid,
}: Options<Form>) {
  const { t } = useLocalization();
  const [values, setValues] = useState(initialValues);
  const [submitError, setSubmitError] = useState('');
  const { isBusy: isLoading, run } = useBusy();

  const fields: readonly FieldOf<Form>[] = UserAuthFormsAttributes[form];
  const byField = <Value>(read: (field: FieldOf<Form>) => Value) =>
    Object.fromEntries(fields.map((field) => [field, read(field)])) as Record<FieldOf<Form>, Value>;

  const broken = byField((field) => findBrokenRule(field, values[field]));
  const isValid = fields.every((field) => broken[field] === null);

  const submit = async () => {
    if (!isValid) return;
    const cleaned = byField((field) => (field === 'email' ? values[field].trim() : values[field]));
    try {
      await run(() => onFormValid(cleaned));
    } catch (error) {
      if (typeof error === 'object') setSubmitError(failureText(error) ?? t('common.errors.tryAgain'));
    }
  };

  const labels = byField((field) => t(`auth.form.label.${field as UserAuthAttribute}`));
  const placeholders = byField((field) => t(`auth.form.placeholder.${field as UserAuthAttribute}`));
  /** An empty field isn't a mistake yet, so it has no message. */
  const errors = byField((field) => {
    const rule = broken[field];
    return rule && rule !== 'auth.validation.required' ? t(rule) : undefined;
  });
  const onChange = (field: FieldOf<Form>) => (text: string) =>
    setValues((last) => ({ ...last, [field]: text }));

  return {
    ...values,
    labels,
    placeholders,
    isValid,
    errors,
    submitError,
    submit,
    isLoading,
    onChange,
    inputProps: (field: FieldOf<Form>) => ({
      label: labels[field],
      placeholder: placeholders[field],
      value: values[field],
      error: errors[field],
      onChangeText: onChange(field),
    }),
  };
}
