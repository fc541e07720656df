import { setTimeout as sleep } from 'node:timers/promises';

import { expect } from '@playwright/test';

import { uidOf, type Who } from '../../../dev-backend/seed/accounts';
import { deviceEntries, sessionEntry, type DeviceOptions } from '../../support/device-storage';
import { startApp, type AppProcess, type Installation } from './app-process';
import type { Disk, Intent } from './device';
import { pushResponse } from './expo-modules';
import { FRAME_MS } from './runtime';
import { SCREEN } from './screen';
import { ancestorsOf, isField, isModal, isText, nameOf, roleOf, viewsIn, type View } from './view';

const RESTING_FRAMES = 5;
const MOST_FRAMES = 200;

type Name = string | RegExp;

const matches = (name: Name, text: string) =>
  typeof name === 'string' ? text === name : name.test(text);

/** A phone with the app installed, and what a person can do to it. */
export class Phone {
  private readonly disk: Disk = { storage: new Map(), secureStore: new Map() };
  private readonly processes: AppProcess[] = [];

  constructor(private readonly installation: Installation) {}

  /** The running app, for what only one test needs. */
  get app(): AppProcess {
    const latest = this.processes.at(-1);
    if (!latest) throw new Error('The app has not been launched.');
    return latest;
  }

  /** The views of the window in front, which is a sheet's or a dialog's while one is open. */
  get views(): View[] {
    const { views } = this.app.renderer;
    const modal = views.findLast(isModal);
    return modal ? viewsIn(modal) : views;
  }

  get texts(): string[] {
    return this.views.filter(isText).map(nameOf);
  }

  get showsSplash() {
    return this.views.some(({ props }) => props.testID === 'splash');
  }

  get path(): string {
    return this.app.runtime.require('routerStore').store.getRouteInfo().pathname;
  }

  /** Hands over the exceptions and console errors since it was last asked. */
  takeErrors(): string[] {
    return this.processes.flatMap(({ runtime }) => runtime.errors.splice(0));
  }

  /** Puts on the disk what earlier use would have left there. */
  prepare(who: Who | 'visitor', options: DeviceOptions = {}) {
    const session = who === 'visitor' ? {} : sessionEntry(uidOf(who));
    for (const [key, value] of Object.entries({ ...deviceEntries(options), ...session })) {
      this.disk.storage.set(key, value);
    }
  }

  /** Ages the stored token, as an hour with the app closed does. */
  expireToken() {
    const { storage } = this.disk;
    for (const [key, value] of storage) {
      storage.set(key, value.replace(/"expirationTime":\d+/, '"expirationTime":1'));
    }
  }

  /** A cold start, which ends the app first if it is running. */
  start(intent: Intent = {}) {
    this.switchOff();
    const { manifest } = this.installation;
    const device = { disk: this.disk, intent, manifest, loadedVideos: [], exited: false };
    this.processes.push(startApp(this.installation, device));
  }

  /** The same, and waits for the splash to go. */
  async launch(intent?: Intent) {
    this.start(intent);
    const started = () =>
      this.app.runtime.errors.length > 0 || (this.texts.length > 0 && !this.showsSplash);
    await expect.poll(started, { message: 'the app starts', intervals: [50] }).toBe(true);
    expect(this.takeErrors(), 'errors at the start').toEqual([]);
    await this.rest();
  }

  /** Skips ahead until the splash has gone, and returns how long it took in the app's own time. */
  async outlastSplash(): Promise<number> {
    const { clock } = this.app.runtime;
    await expect.poll(() => this.showsSplash, 'the splash shows').toBe(true);
    const start = clock.uptime();
    while (this.showsSplash) {
      clock.skip(100);
      await sleep(FRAME_MS);
    }
    return clock.uptime() - start;
  }

  switchOff() {
    this.processes.at(-1)?.kill();
  }

  /** Waits until no request is under way and the texts stay as they are; false if that never comes. */
  async rest(): Promise<boolean> {
    const { network, renderer } = this.app;
    let resting = 0;
    for (let frame = 0, last = ''; resting < RESTING_FRAMES && frame < MOST_FRAMES; frame += 1) {
      await sleep(FRAME_MS);
      const shown = this.texts.join();
      const idle = network.unanswered.length === 0 && !renderer.busy;
      resting = idle && shown === last ? resting + 1 : 0;
      last = shown;
    }
    return resting === RESTING_FRAMES;
  }

  /** Moves the app to an address the way its own screens do. */
  async go(address: string) {
    const { runtime } = this.app;
    const { navigationRef } = runtime.require('routerStore').store;
    const { router } = runtime.require('router');
    const nav = runtime.require('createNav').createNav(navigationRef, router);
    runtime.enter(() => nav.go(address, { replace: true }));
    await this.rest();
  }

  /** Waits for a view; of several, it takes the one painted last. */
  async find(description: string, test: (view: View) => boolean): Promise<View> {
    await expect.poll(() => this.views.some(test) || this.texts, description).toBe(true);
    return this.views.findLast(test) ?? this.find(description, test);
  }

  /** Where a view is seen, which for one that the native driver moves is not where the layout has it. */
  centreOf(view: View) {
    const { renderer, animations } = this.app;
    const { x, y, width, height } = renderer.frameOf(view);
    const moves = [view, ...ancestorsOf(view)].map(({ tag }) => animations.translationX(tag));
    return { x: moves.reduce((sum, move) => sum + move, x + width / 2), y: y + height / 2 };
  }

  /** Touches a view's centre. Like a real finger, this one slips a little before it lifts. */
  async tap(view: View) {
    const { renderer, runtime } = this.app;
    const { x, y } = this.centreOf(view);
    for (const [slip, type] of ['topTouchStart', 'topTouchMove', 'topTouchEnd'].entries()) {
      const timestamp = runtime.clock.uptime();
      const touch = { identifier: 0, target: view.tag, pageX: x + slip, pageY: y, timestamp };
      const touches = type === 'topTouchEnd' ? [] : [touch];
      renderer.dispatch(view, type, { ...touch, touches, changedTouches: [touch] });
      await sleep(FRAME_MS);
    }
    await this.rest();
  }

  async press(name: Name) {
    // A person sees what has just changed before they press it.
    const isSeen = (view: View) =>
      !ancestorsOf(view).some(({ props }) => Object(props.accessibilityState).disabled);
    const isButton = (view: View) =>
      roleOf(view) === 'button' && matches(name, nameOf(view)) && isSeen(view);
    await this.tap(await this.find(`the button ${name}`, isButton));
  }

  async fill(fields: Record<string, string>) {
    for (const [name, text] of Object.entries(fields)) {
      const field = await this.find(name, (view) => isField(view) && nameOf(view) === name);
      const eventCount = Number(field.props.mostRecentEventCount ?? 0) + 1;
      this.app.renderer.dispatch(field, 'topChange', { text, eventCount });
      await this.rest();
    }
  }

  async raiseKeyboard() {
    const { width, height, insets, keyboardHeight } = SCREEN;
    const screenY = height - insets.bottom - keyboardHeight;
    const endCoordinates = { screenX: 0, screenY, width, height: keyboardHeight };
    this.app.runtime.emit('keyboardDidShow', { endCoordinates });
    await this.rest();
  }

  async lowerKeyboard() {
    this.app.runtime.emit('keyboardDidHide', { endCoordinates: { height: 0 } });
    await this.rest();
  }

  async pressBackKey() {
    this.app.runtime.emit('hardwareBackPress', {});
    await this.rest();
  }

  /** Opens a link while the app is running. */
  async openLink(url: string) {
    this.app.runtime.emit('url', { url });
    await this.rest();
  }

  /** Taps a push message while the app is running. */
  async tapPush(data: Record<string, string>) {
    const { runtime, expoModules } = this.app;
    const notifications = expoModules.ExpoNotificationsEmitter;
    runtime.enter(() =>
      notifications?.emit('onDidReceiveNotificationResponse', pushResponse(data)),
    );
    await this.rest();
  }

  async sees(name: Name) {
    await this.find(`the text ${name}`, (view) => isText(view) && matches(name, nameOf(view)));
  }

  async doesNotSee(name: Name) {
    await expect.poll(() => this.texts.filter((text) => matches(name, text))).toEqual([]);
  }

  async isAt(path: string) {
    await expect.poll(() => this.path).toBe(path);
  }
}
