import type { ServerFunction } from '@/core/backend/server-function';
import type { AccountType } from '@/core/identity/account';

import { refuse } from './refusal';
import { users, type User } from './users';

/** A signed-in caller's `users` document. */
export type Account = User & { uid: string };

export interface Caller {
  /** Absent when the call was made signed out. */
  uid: string | undefined;
  /**
   * The caller's account; refuses a signed-out caller. Given types, it also refuses an account of
   * any other type, and one that staff have suspended.
   */
  require(...types: AccountType[]): Account;
}

/** The server side of a `calls.ts` module: one handler for each function that it declares. */
export type Handlers<Calls> = {
  [
    Name in keyof Calls as Calls[Name] extends { serverName: string } ? Name : never
  ]: Calls[Name] extends ServerFunction<infer Args, infer Result>
    ? (args: Args, caller: Caller) => Result
    : never;
};

/** The handlers of one area, whatever their argument types. */
export type Area = Record<string, (args: never, caller: Caller) => unknown>;

export function callerFor(uid: string | undefined): Caller {
  return {
    uid,
    require(...types) {
      const { id, ...user } = users.get(uid) ?? refuse('unauthenticated', 'Нэвтэрч орно уу.');
      if (types.length > 0 && !types.some((type) => type === user.type)) {
        refuse('permission-denied', 'Танд энэ үйлдлийг хийх эрх байхгүй.');
      }
      if (types.length > 0 && user.status === 'suspended' && user.suspendedAt) {
        refuse('permission-denied', 'Таны бүртгэл түдгэлзсэн байна.');
      }
      return { ...user, uid: id };
    },
  };
}
