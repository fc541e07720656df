export { ContractView as default } from '@/features/membership/contract/contract-view';
