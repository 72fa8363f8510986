import { onlineManager } from '@tanstack/react-query';

import { useReadState } from '#/hooks/query/useReadState';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useGetQuizSubject } from './useGetQuizSubject';

afterEach(() => onlineManager.setOnline(true));

it('shows what is known of a subject that cannot be loaded', () => {
  onlineManager.setOnline(false);
  const params = { quizSubjectId: 1, name: 'Mira', picture: 'https://pictures.test/1', colour: '#112233' };
  const { result } = renderAppHook(() => useReadState(useGetQuizSubject(params)));
  expect(result.current).toBe('there');
});
