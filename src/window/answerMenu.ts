import type { MenuCommand } from '../lib/menuCommands';
import { hostBridge } from './hostBridge';

/** Carries out these commands when the application menu asks for them, until the answer is called. Nobody else listens to the menu's events. */
export function answerMenu<Context>(
  commands: Readonly<Record<string, Pick<MenuCommand, 'event'> & { run(context: Context): unknown }>>,
  context: Context,
): () => void {
  const stops = Object.values(commands).map(command => hostBridge()[command.event](() => void command.run(context)));
  return () => stops.forEach(stop => stop());
}
