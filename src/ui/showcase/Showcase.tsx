import {
  AlignCenter,
  AlignLeft,
  AlignRight,
  BookOpen,
  Copy,
  Crop,
  Download,
  FlipHorizontal2,
  Image,
  ImagePlus,
  Moon,
  Palette,
  Plus,
  Redo2,
  Search,
  Settings,
  Sun,
  Trash2,
  Undo2,
} from 'lucide-react';
import { useEffect, useState, type ReactNode } from 'react';
import { AlertDialog } from '../AlertDialog';
import { Button } from '../Button';
import { Checkbox } from '../Checkbox';
import { BackgroundColorPopover } from '../color/BackgroundColorPopover';
import { ColorPicker } from '../color/ColorPicker';
import { ContextMenu } from '../ContextMenu';
import { Dialog } from '../Dialog';
import { EmptyState } from '../EmptyState';
import { IconButton } from '../IconButton';
import { Kbd } from '../Kbd';
import { Menu, type MenuEntry } from '../Menu';
import { NumberField } from '../NumberField';
import { Popover, type Point } from '../Popover';
import { Progress } from '../Progress';
import { Segmented } from '../Segmented';
import { Select } from '../Select';
import { Slider } from '../Slider';
import { Spinner } from '../Spinner';
import { Switch } from '../Switch';
import { Tabs } from '../Tabs';
import { TextField } from '../TextField';
import { showNotice } from '../noticeTurns';
import { Toaster } from '../Toaster';
import { TooltipProvider } from '../Tooltip';

/** Every control in its states, for the people who build with them. Only in development builds. */
export function Showcase() {
  const [isDark, setDark] = useState(() => document.documentElement.classList.contains('dark'));
  useEffect(() => {
    const root = document.documentElement.classList;
    const before = root.contains('dark');
    root.toggle('dark', isDark);
    return () => void root.toggle('dark', before);
  }, [isDark]);

  return (
    <TooltipProvider>
      <div className="flex h-screen flex-col">
        <header className="flex h-14 shrink-0 items-center justify-between border-b border-line bg-panel px-5">
          <h1 className="text-lg font-semibold">Controls</h1>
          <Segmented
            label="Theme"
            value={isDark ? 'dark' : 'light'}
            onValueChange={theme => setDark(theme === 'dark')}
            options={[
              { value: 'light', label: 'Light', icon: <Sun /> },
              { value: 'dark', label: 'Dark', icon: <Moon /> },
            ]}
          />
        </header>
        <main className="min-h-0 flex-1 overflow-y-auto p-5">
          <div className="columns-[300px] gap-4">
            <Buttons />
            <Fields />
            <Switches />
            <Sliders />
            <Menus />
            <Dialogs />
            <Feedback />
            <TabsAndText />
            <Surfaces />
            <Colors />
          </div>
        </main>
      </div>
      <Toaster />
    </TooltipProvider>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className="mb-4 break-inside-avoid rounded-lg border border-line bg-panel p-4">
      <h2 className="mb-3 text-sm text-muted">{title}</h2>
      <div className="flex flex-col gap-3">{children}</div>
    </section>
  );
}

function Row({ children }: { children: ReactNode }) {
  return <div className="flex flex-wrap items-center gap-2">{children}</div>;
}

function Colors() {
  const [color, setColor] = useState('rgba(46, 111, 176, 0.80)');
  const [at, setAt] = useState<Point>();
  return (
    <Section title="ColorPicker, BackgroundColorPopover">
      <ColorPicker color={color} onChange={setColor} />
      <Row>
        <Button onClick={({ clientX: x, clientY: y }) => setAt({ x, y })}>Background…</Button>
      </Row>
      <BackgroundColorPopover
        at={at}
        onClose={() => setAt(undefined)}
        color={color}
        isOverridden
        scopeLabel="this spread"
        onChange={setColor}
        onReset={() => setColor('#ffffff')}
        onUseForAll={() => undefined}
      />
    </Section>
  );
}

function Buttons() {
  const [isCropping, setCropping] = useState(true);
  return (
    <Section title="Button, IconButton">
      <Row>
        <Button variant="primary">Export</Button>
        <Button>Cancel</Button>
        <Button variant="quiet">Skip</Button>
        <Button variant="danger">Delete</Button>
      </Row>
      <Row>
        <Button variant="primary" disabled>
          Export
        </Button>
        <Button disabled>Cancel</Button>
        <Button variant="quiet" disabled>
          Skip
        </Button>
        <Button disabled>
          <Spinner /> Saving
        </Button>
      </Row>
      <Row>
        <Button size="sm">Small</Button>
        <Button>Medium</Button>
        <Button size="lg">
          <Plus /> Large
        </Button>
      </Row>
      <Row>
        <IconButton label="Undo" shortcut="CmdOrCtrl+Z">
          <Undo2 />
        </IconButton>
        <IconButton label="Redo" shortcut="CmdOrCtrl+Y" disabled>
          <Redo2 />
        </IconButton>
        <IconButton label="Crop" shortcut="C" pressed={isCropping} onClick={() => setCropping(!isCropping)}>
          <Crop />
        </IconButton>
        <IconButton label="Flip Horizontal" size="sm">
          <FlipHorizontal2 />
        </IconButton>
        <IconButton label="Settings" size="lg">
          <Settings />
        </IconButton>
        <Button variant="quiet" pressed={isCropping} onClick={() => setCropping(!isCropping)}>
          <Crop /> Template Editor
        </Button>
      </Row>
    </Section>
  );
}

function Fields() {
  const [name, setName] = useState('Anna & Jonas');
  const [width, setWidth] = useState(12);
  const [size, setSize] = useState<'12x12' | '10x10' | '11x8' | '8x8'>('12x12');
  return (
    <Section title="TextField, NumberField, Select">
      <TextField label="Project name" value={name} onValueChange={setName} error={name ? undefined : 'A project needs a name.'} />
      <TextField aria-label="Search" placeholder="Search photos" type="search" value="" onValueChange={() => undefined} />
      <Select
        label="Book size"
        value={size}
        onValueChange={setSize}
        hint="The cover is a little larger."
        options={[
          { value: '12x12', label: '12 × 12 in, square' },
          { value: '10x10', label: '10 × 10 in, square' },
          { value: '11x8', label: '11 × 8.5 in, landscape' },
          { value: '8x8', label: '8 × 8 in (discontinued)', disabled: true },
        ]}
      />
      <NumberField inline label="Width" unit="in" step={0.25} min={4} max={30} value={width} onValueChange={setWidth} />
      <NumberField inline label="Bleed" unit="mm" value={3} onValueChange={() => undefined} disabled />
    </Section>
  );
}

function Switches() {
  const [isOn, setOn] = useState(true);
  const [align, setAlign] = useState<'left' | 'center' | 'right'>('left');
  const [fit, setFit] = useState<'best' | 'full'>('best');
  return (
    <Section title="Switch, Checkbox, Segmented">
      <Switch checked={isOn} onCheckedChange={setOn}>
        Show trim lines
      </Switch>
      <Switch checked={!isOn} onCheckedChange={value => setOn(!value)}>
        Show filenames
      </Switch>
      <Switch checked disabled onCheckedChange={() => undefined}>
        Subject detection
      </Switch>
      <Checkbox checked={isOn} onCheckedChange={setOn}>
        Include the cover
      </Checkbox>
      <Checkbox checked="indeterminate" onCheckedChange={() => undefined}>
        All spreads
      </Checkbox>
      <Segmented
        label="Layout fit"
        value={fit}
        onValueChange={setFit}
        options={[
          { value: 'best', label: 'Best fit' },
          { value: 'full', label: 'Full library' },
        ]}
      />
      <Segmented
        label="Alignment"
        className="self-start"
        value={align}
        onValueChange={setAlign}
        options={[
          { value: 'left', label: 'Align left', icon: <AlignLeft /> },
          { value: 'center', label: 'Align centre', icon: <AlignCenter /> },
          { value: 'right', label: 'Align right', icon: <AlignRight /> },
        ]}
      />
    </Section>
  );
}

function Sliders() {
  const [zoom, setZoom] = useState(1.4);
  const [exposure, setExposure] = useState(-0.5);
  const [committed, setCommitted] = useState(zoom);
  return (
    <Section title="Slider">
      <Slider
        label="Zoom"
        min={1}
        max={3}
        step={0.02}
        value={zoom}
        readout={`${Math.round(zoom * 100)} %`}
        onValueChange={setZoom}
        onValueCommit={setCommitted}
      />
      <Slider
        label="Exposure"
        min={-2}
        max={2}
        step={0.1}
        value={exposure}
        readout={`${exposure < 0 ? '−' : '+'}${Math.abs(exposure).toFixed(1)} EV`}
        onValueChange={setExposure}
      />
      <Slider label="Opacity" min={0} max={100} value={60} readout="60 %" onValueChange={() => undefined} disabled />
      <p className="text-sm text-muted">Zoom when last let go: {committed}</p>
    </Section>
  );
}

const photoMenu: MenuEntry[] = [
  { label: 'Image Preview', shortcut: 'Space', icon: <Image /> },
  { label: 'Copy Dimensions', shortcut: 'CmdOrCtrl+C', icon: <Copy /> },
  { label: 'Paste Dimensions', shortcut: 'CmdOrCtrl+V', disabled: true },
  'separator',
  { heading: 'Show' },
  { label: 'Filename', checked: true },
  { label: 'Quality Indicators', checked: false, hint: 'Warns when a photo is too small for its frame.' },
  'separator',
  {
    label: 'Set Aspect Ratio',
    submenu: [{ label: '3:2 (Horizontal)' }, { label: '2:3 (Vertical)' }, { label: '1:1 (Square)' }],
  },
  'separator',
  { label: 'Remove Image', isDangerous: true, icon: <Trash2 /> },
];

function Menus() {
  const [colour, setColour] = useState('#C9962B');
  return (
    <Section title="Menu, ContextMenu, Popover">
      <Row>
        <Menu items={photoMenu} trigger={<Button>Photo</Button>} />
        <Popover trigger={<Button>Fill colour</Button>} className="w-56">
          <TextField label="Colour" value={colour} onValueChange={setColour} />
          <div className="mt-2 h-10 rounded-md" style={{ background: colour }} />
        </Popover>
      </Row>
      <ContextMenu items={photoMenu}>
        <div className="grid h-24 place-items-center rounded-md bg-canvas text-muted">Right-click here</div>
      </ContextMenu>
    </Section>
  );
}

function Dialogs() {
  const [open, setOpen] = useState<'dialog' | 'question' | 'notice'>();
  const [isHidden, setHidden] = useState(false);
  const close = () => setOpen(undefined);
  return (
    <Section title="Dialog, AlertDialog">
      <Row>
        <Button onClick={() => setOpen('dialog')}>Dialog</Button>
        <Button onClick={() => setOpen('question')}>Question</Button>
        <Button onClick={() => setOpen('notice')}>Notice</Button>
      </Row>
      <Dialog
        open={open === 'dialog'}
        onOpenChange={close}
        title="Export Project"
        description="Print-ready files of all spreads."
        data-allow-tab-navigation
        footer={
          <>
            <Button onClick={close}>Cancel</Button>
            <Button variant="primary" onClick={close}>
              <Download /> Export
            </Button>
          </>
        }
      >
        <div className="flex flex-col gap-3">
          <TextField label="File name" value="Anna & Jonas" onValueChange={() => undefined} />
          <Checkbox checked onCheckedChange={() => undefined}>
            Include the cover
          </Checkbox>
        </div>
      </Dialog>
      <AlertDialog
        open={open === 'question'}
        onClose={close}
        title="Remove Images?"
        buttons={[
          { label: 'Cancel' },
          { label: 'Remove', isDangerous: true, isDefault: true, onClick: () => showNotice({ kind: 'success', text: 'Images removed.' }) },
        ]}
      >
        Are you sure you want to remove the selected images from this project? The image files will NOT be deleted from your computer.
      </AlertDialog>
      <AlertDialog
        open={open === 'notice'}
        onClose={close}
        title="Editing Your Cover"
        checkbox={{ label: "Don't show this again", checked: isHidden, onCheckedChange: setHidden }}
        buttons={[{ label: 'Got it', isDefault: true }]}
      >
        Your image is placed on the front cover. To move, resize, or crop it, enter <b>Cover Editor</b> mode by pressing <b>E</b>.
      </AlertDialog>
    </Section>
  );
}

function Feedback() {
  return (
    <Section title="Toaster, Progress, Spinner, Kbd">
      <Row>
        <Button onClick={() => showNotice({ kind: 'success', text: 'All image files are available.' })}>Success</Button>
        <Button onClick={() => showNotice({ kind: 'error', text: 'Export failed', detail: 'The disk is full.' })}>Error</Button>
        <Button
          onClick={() => showNotice({ kind: 'info', text: 'Version 1.2 available', durationMs: 10_000, action: { label: 'Download', run: () => undefined } })}
        >
          Action
        </Button>
        <Button onClick={() => showNotice({ kind: 'loading', text: 'Importing 12 of 300 photos…', id: 'import', durationMs: 4000 })}>Loading</Button>
      </Row>
      <Progress label="Exporting" value={62} />
      <Progress label="Looking for updates" />
      <Row>
        <Spinner />
        <Kbd keys="CmdOrCtrl+Shift+S" />
        <Kbd keys="Escape" />
        <Kbd keys="?" />
      </Row>
    </Section>
  );
}

function TabsAndText() {
  const [tab, setTab] = useState<'spreads' | 'left' | 'custom'>('custom');
  return (
    <Section title="Tabs, EmptyState">
      <Tabs
        value={tab}
        onValueChange={setTab}
        className="h-64"
        tabs={[
          { value: 'spreads', label: 'Spreads', content: 'Templates for both pages.' },
          { value: 'left', label: 'Left page', content: 'Templates for the left page.' },
          {
            value: 'custom',
            label: 'Custom',
            content: (
              <EmptyState icon={<BookOpen />} title="No custom templates" action={<Button>Open Template Editor</Button>}>
                Layouts that you save appear here, in every project.
              </EmptyState>
            ),
          },
        ]}
      />
    </Section>
  );
}

const surfaces = ['canvas', 'app', 'panel', 'raised', 'field', 'control', 'accent', 'danger'];

function Surfaces() {
  return (
    <Section title="Surfaces and text">
      <div className="grid grid-cols-4 gap-2">
        {surfaces.map(name => (
          <div key={name} className="text-xs text-muted">
            <div className="mb-1 h-8 rounded-sm border border-line" style={{ background: `var(--color-${name})` }} />
            {name}
          </div>
        ))}
      </div>
      <p className="text-xl font-semibold">Anna &amp; Jonas, 24 spreads</p>
      <p>
        Ink, <span className="text-muted">muted</span>, <span className="text-faint">faint</span>, <span className="text-accent-text">accent</span>,{' '}
        <span className="text-danger-text">danger</span>, <span className="text-warning">warning</span>, <span className="text-success">success</span>
      </p>
      <Row>
        <Search className="size-4" />
        <ImagePlus className="size-4" />
        <Palette className="size-4" />
      </Row>
    </Section>
  );
}
