import AirVent from 'lucide-react-native/icons/air-vent';
import Anchor from 'lucide-react-native/icons/anchor';
import Apple from 'lucide-react-native/icons/apple';
import Archive from 'lucide-react-native/icons/archive';
import Armchair from 'lucide-react-native/icons/armchair';
import Backpack from 'lucide-react-native/icons/backpack';
import BaggageClaim from 'lucide-react-native/icons/baggage-claim';
import Banknote from 'lucide-react-native/icons/banknote';
import Bath from 'lucide-react-native/icons/bath';
import Battery from 'lucide-react-native/icons/battery';
import BatteryCharging from 'lucide-react-native/icons/battery-charging';
import BatteryWarning from 'lucide-react-native/icons/battery-exclamation-point';
import BatteryFull from 'lucide-react-native/icons/battery-full';
import BatteryLow from 'lucide-react-native/icons/battery-low';
import BatteryMedium from 'lucide-react-native/icons/battery-medium';
import Beaker from 'lucide-react-native/icons/beaker';
import Bed from 'lucide-react-native/icons/bed';
import Beef from 'lucide-react-native/icons/beef';
import Beer from 'lucide-react-native/icons/beer';
import Blinds from 'lucide-react-native/icons/blinds';
import Bolt from 'lucide-react-native/icons/bolt';
import Book from 'lucide-react-native/icons/book';
import BookMarked from 'lucide-react-native/icons/book-bookmark';
import BookCopy from 'lucide-react-native/icons/book-copy';
import BookOpen from 'lucide-react-native/icons/book-open';
import Box from 'lucide-react-native/icons/box';
import Boxes from 'lucide-react-native/icons/boxes';
import BrickWall from 'lucide-react-native/icons/brick-wall';
import Briefcase from 'lucide-react-native/icons/briefcase';
import Building2 from 'lucide-react-native/icons/building-complex';
import Bus from 'lucide-react-native/icons/bus';
import Cable from 'lucide-react-native/icons/cable';
import Camera from 'lucide-react-native/icons/camera';
import Car from 'lucide-react-native/icons/car';
import Caravan from 'lucide-react-native/icons/caravan';
import Carrot from 'lucide-react-native/icons/carrot';
import ChefHat from 'lucide-react-native/icons/chef-hat';
import Cherry from 'lucide-react-native/icons/cherry';
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import Citrus from 'lucide-react-native/icons/citrus';
import Coffee from 'lucide-react-native/icons/coffee';
import Cog from 'lucide-react-native/icons/cog';
import Coins from 'lucide-react-native/icons/coins';
import Construction from 'lucide-react-native/icons/construction';
import Container from 'lucide-react-native/icons/container';
import CookingPot from 'lucide-react-native/icons/cooking-pot';
import Copy from 'lucide-react-native/icons/copy';
import Cpu from 'lucide-react-native/icons/cpu';
import Croissant from 'lucide-react-native/icons/croissant';
import Crown from 'lucide-react-native/icons/crown';
import CupSoda from 'lucide-react-native/icons/cup-soda';
import Cylinder from 'lucide-react-native/icons/cylinder';
import Database from 'lucide-react-native/icons/database';
import Disc from 'lucide-react-native/icons/disc';
import Disc2 from 'lucide-react-native/icons/disc-2';
import DollarSign from 'lucide-react-native/icons/dollar-sign';
import DoorOpen from 'lucide-react-native/icons/door-open';
import Drill from 'lucide-react-native/icons/drill';
import Droplets from 'lucide-react-native/icons/droplets';
import Egg from 'lucide-react-native/icons/egg';
import Factory from 'lucide-react-native/icons/factory';
import Fan from 'lucide-react-native/icons/fan';
import Fence from 'lucide-react-native/icons/fence';
import FileStack from 'lucide-react-native/icons/file-stack';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import Fish from 'lucide-react-native/icons/fish';
import Flame from 'lucide-react-native/icons/flame';
import FlaskConical from 'lucide-react-native/icons/flask-conical';
import FlaskRound from 'lucide-react-native/icons/flask-round';
import Flower2 from 'lucide-react-native/icons/flower-2';
import Folder from 'lucide-react-native/icons/folder';
import Footprints from 'lucide-react-native/icons/footprints';
import Forklift from 'lucide-react-native/icons/forklift';
import Fuel from 'lucide-react-native/icons/fuel';
import Gamepad2 from 'lucide-react-native/icons/gamepad-2';
import Gift from 'lucide-react-native/icons/gift';
import GlassWater from 'lucide-react-native/icons/glass-water';
import Glasses from 'lucide-react-native/icons/glasses';
import Grape from 'lucide-react-native/icons/grape';
import Hammer from 'lucide-react-native/icons/hammer';
import HardDrive from 'lucide-react-native/icons/hard-drive';
import HardHat from 'lucide-react-native/icons/hard-hat';
import Headphones from 'lucide-react-native/icons/headphones';
import Heart from 'lucide-react-native/icons/heart';
import KeyRound from 'lucide-react-native/icons/key-round';
import Keyboard from 'lucide-react-native/icons/keyboard';
import Lamp from 'lucide-react-native/icons/lamp';
import Laptop from 'lucide-react-native/icons/laptop';
import Layers from 'lucide-react-native/icons/layers';
import Leaf from 'lucide-react-native/icons/leaf';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Link from 'lucide-react-native/icons/link';
import Luggage from 'lucide-react-native/icons/luggage';
import Magnet from 'lucide-react-native/icons/magnet';
import Mail from 'lucide-react-native/icons/mail';
import Martini from 'lucide-react-native/icons/martini';
import MemoryStick from 'lucide-react-native/icons/memory-stick';
import Microwave from 'lucide-react-native/icons/microwave';
import Milk from 'lucide-react-native/icons/milk';
import Monitor from 'lucide-react-native/icons/monitor';
import Mouse from 'lucide-react-native/icons/mouse';
import Newspaper from 'lucide-react-native/icons/newspaper';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import Nut from 'lucide-react-native/icons/nut';
import Package from 'lucide-react-native/icons/package';
import Package2 from 'lucide-react-native/icons/package-2';
import PackageCheck from 'lucide-react-native/icons/package-check';
import PackageOpen from 'lucide-react-native/icons/package-open';
import PaintBucket from 'lucide-react-native/icons/paint-bucket';
import Paintbrush from 'lucide-react-native/icons/paintbrush';
import Paperclip from 'lucide-react-native/icons/paperclip';
import Bike from 'lucide-react-native/icons/person-cycling';
import Pickaxe from 'lucide-react-native/icons/pickaxe';
import Pipette from 'lucide-react-native/icons/pipette';
import Plane from 'lucide-react-native/icons/plane';
import Plug from 'lucide-react-native/icons/plug';
import Plug2 from 'lucide-react-native/icons/plug-2';
import PlugZap from 'lucide-react-native/icons/plug-zap';
import Power from 'lucide-react-native/icons/power';
import Printer from 'lucide-react-native/icons/printer';
import Projector from 'lucide-react-native/icons/projector';
import Radio from 'lucide-react-native/icons/radio';
import Receipt from 'lucide-react-native/icons/receipt';
import Refrigerator from 'lucide-react-native/icons/refrigerator';
import Router from 'lucide-react-native/icons/router';
import Ruler from 'lucide-react-native/icons/ruler';
import Salad from 'lucide-react-native/icons/salad';
import Scale from 'lucide-react-native/icons/scale';
import Scissors from 'lucide-react-native/icons/scissors';
import Scroll from 'lucide-react-native/icons/scroll';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Server from 'lucide-react-native/icons/server';
import Settings from 'lucide-react-native/icons/settings';
import Sheet from 'lucide-react-native/icons/sheet';
import Ship from 'lucide-react-native/icons/ship';
import Shirt from 'lucide-react-native/icons/shirt';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import ShoppingBasket from 'lucide-react-native/icons/shopping-basket';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import Shovel from 'lucide-react-native/icons/shovel';
import ShowerHead from 'lucide-react-native/icons/shower-head';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Snowflake from 'lucide-react-native/icons/snowflake';
import Sofa from 'lucide-react-native/icons/sofa';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Speaker from 'lucide-react-native/icons/speaker';
import SprayCan from 'lucide-react-native/icons/spray-can';
import Sprout from 'lucide-react-native/icons/sprout';
import Star from 'lucide-react-native/icons/star';
import StickyNote from 'lucide-react-native/icons/sticky-note';
import SunMedium from 'lucide-react-native/icons/sun-medium';
import Tablet from 'lucide-react-native/icons/tablet';
import Tag from 'lucide-react-native/icons/tag';
import TestTube from 'lucide-react-native/icons/test-tube';
import TestTubes from 'lucide-react-native/icons/test-tubes';
import Thermometer from 'lucide-react-native/icons/thermometer';
import Ticket from 'lucide-react-native/icons/ticket';
import Tractor from 'lucide-react-native/icons/tractor';
import TrainFront from 'lucide-react-native/icons/train-front';
import Trash2 from 'lucide-react-native/icons/trash';
import TreeDeciduous from 'lucide-react-native/icons/tree-deciduous';
import TreePine from 'lucide-react-native/icons/tree-pine';
import Truck from 'lucide-react-native/icons/truck';
import Tv from 'lucide-react-native/icons/tv';
import Umbrella from 'lucide-react-native/icons/umbrella';
import Usb from 'lucide-react-native/icons/usb';
import Utensils from 'lucide-react-native/icons/utensils';
import UtensilsCrossed from 'lucide-react-native/icons/utensils-crossed';
import Wallet from 'lucide-react-native/icons/wallet';
import Warehouse from 'lucide-react-native/icons/warehouse';
import WashingMachine from 'lucide-react-native/icons/washing-machine';
import Watch from 'lucide-react-native/icons/watch';
import Webcam from 'lucide-react-native/icons/webcam';
import Weight from 'lucide-react-native/icons/weight';
import Wheat from 'lucide-react-native/icons/wheat';
import Wind from 'lucide-react-native/icons/wind';
import Wine from 'lucide-react-native/icons/wine';
import Wrench from 'lucide-react-native/icons/wrench';
import Zap from 'lucide-react-native/icons/zap';

import { IconRecycle as Recycle } from '@/design-system/icons/recycle-icon';

import { PlainBin as Trash } from './plain-bin';

/** The material icon catalogue. Records store these keys, so none may be renamed. */
export const ICON_COMPONENTS = {
  // Packaging
  Package,
  Package2,
  PackageOpen,
  PackageCheck,
  Box,
  Boxes,
  Container,
  Layers,
  ShoppingBag,
  ShoppingBasket,
  ShoppingCart,
  BaggageClaim,

  // Glass and liquids
  GlassWater,
  Wine,
  Beer,
  Martini,
  Coffee,
  Milk,
  CupSoda,
  Droplets,
  Fuel,
  FlaskConical,
  FlaskRound,
  TestTube,
  TestTubes,
  Beaker,
  Pipette,
  SprayCan,

  // Metal and parts
  Nut,
  Bolt,
  Wrench,
  Hammer,
  Cog,
  Anchor,
  Magnet,
  Cylinder,
  Disc,
  Disc2,
  CircleDot,

  // Paper and documents
  Newspaper,
  Sheet,
  FileText,
  Files,
  ScrollText,
  Scroll,
  BookOpen,
  Book,
  BookCopy,
  BookMarked,
  Copy,
  FileStack,
  Receipt,
  NotebookPen,
  StickyNote,
  Folder,
  Archive,

  // Electronics
  Smartphone,
  Tablet,
  Laptop,
  Monitor,
  Keyboard,
  Mouse,
  Cpu,
  HardDrive,
  MemoryStick,
  Usb,
  Database,
  Server,
  Router,
  Printer,
  Projector,
  Webcam,
  Camera,
  Speaker,
  Gamepad2,
  Tv,
  Radio,
  Cable,

  // Home appliances
  Refrigerator,
  Microwave,
  WashingMachine,
  AirVent,
  Fan,
  Lamp,
  Lightbulb,
  Thermometer,
  Snowflake,

  // Batteries and power
  Battery,
  BatteryCharging,
  BatteryFull,
  BatteryMedium,
  BatteryLow,
  BatteryWarning,
  Power,
  Zap,
  Plug,
  Plug2,
  PlugZap,

  // Clothing and personal items
  Shirt,
  Footprints,
  Glasses,
  Crown,
  Umbrella,
  Backpack,
  Luggage,
  Briefcase,
  Watch,
  Headphones,
  Scissors,
  Bath,

  // Furniture
  Sofa,
  Armchair,
  Bed,
  DoorOpen,
  Blinds,
  ShowerHead,

  // Construction and tools
  BrickWall,
  HardHat,
  Construction,
  Building2,
  Factory,
  Warehouse,
  Fence,
  Drill,
  Paintbrush,
  PaintBucket,
  Ruler,
  Pickaxe,
  Shovel,

  // Transport
  Car,
  Truck,
  Bus,
  TrainFront,
  Plane,
  Ship,
  Bike,
  Forklift,
  Tractor,
  Caravan,

  // Food and plants
  Apple,
  Carrot,
  Cherry,
  Citrus,
  Grape,
  Wheat,
  Egg,
  Fish,
  Beef,
  Croissant,
  Salad,
  ChefHat,
  CookingPot,
  Utensils,
  UtensilsCrossed,
  Leaf,
  Sprout,
  TreePine,
  TreeDeciduous,
  Flower2,

  // Money and symbols
  Coins,
  Banknote,
  CircleDollarSign,
  DollarSign,
  Wallet,
  Weight,
  Scale,
  Tag,
  Ticket,
  Gift,
  Star,
  Heart,

  // Other
  Recycle,
  Trash,
  Trash2,
  Flame,
  SunMedium,
  Sparkles,
  Wind,
  Mail,
  Paperclip,
  KeyRound,
  Link,
  Settings,
};

export type IconKey = keyof typeof ICON_COMPONENTS;
