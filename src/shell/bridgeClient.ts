import './browserHabits';
import { connectToHost } from '../window/bridgeConnection';
import { connectionIsGone, connectionStands } from './connectionLoss';

/** Importing this module installs `kestroliaHost`, so it has to be the first import of a page. */
globalThis.kestroliaHost = connectToHost(location.hash.startsWith('#/library') ? 'window=library' : 'window=project', {
  onOpen: connectionStands,
  onClose: connectionIsGone,
});
