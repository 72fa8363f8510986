import {
  useGetAccountProductBlastQuery,
  useGetAccountProductVuvivQuery,
} from '#/api/oblune/graphql/generated';
import {
  transformAccountProductBlast,
  transformAccountProductVuviv,
} from '#/transformers/credits/accountProducts';

export const useGetAccountProductBlast = () =>
  useGetAccountProductBlastQuery(undefined, {
    select: ({ accountProductBlast }) => transformAccountProductBlast(accountProductBlast),
  });

export const useGetAccountProductVuviv = () =>
  useGetAccountProductVuvivQuery(undefined, {
    select: ({ accountProductVuviv }) => transformAccountProductVuviv(accountProductVuviv),
  });
