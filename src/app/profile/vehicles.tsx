export { VehiclesScreen as default } from '@/features/buying-point/vehicles/vehicles-screen';
