export { AddressScreen as default } from '@/features/profile/address-screen';
