import { serverFunction } from '@/core/backend/server-function';

import type { AddressArgument } from './picked-address';

/** Saves the work address, on which orders and a buying point's public record are based. */
export const setMainAddress = serverFunction<AddressArgument>('setMainAddress');

/** Saves the account's personal address. */
export const setPersonalAddress = serverFunction<AddressArgument>('setPersonalAddress', 'save');
