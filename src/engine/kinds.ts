/** The kinds of nodes that layouts know from the start. */
import { Box, LayoutView } from './box';
import { Button, CheckBox } from './button';
import { FrameAnimation } from './frames';
import { TextInput } from './input';
import { register } from './layout';
import { List } from './list';
import { Picture } from './picture';
import { ProgressBar } from './progress';
import { RichText } from './richtext';
import { Panel } from './scroll';
import { SkeletonPlayer } from './skeleton';
import { Sprite } from './sprite';
import { Pages, Tab } from './tab';
import { Label } from './text';

/**
 * The shorthand entries take their key from the imported identifier, so renaming such an import
 * also renames the kind that gets registered. `Text` and `Label` lead to the same class.
 */
const kinds: Record<string, new () => Sprite> = {
  Sprite,
  Box,
  View: LayoutView,
  Image: Picture,
  Button,
  CheckBox,
  Label,
  Text: Label,
  HTMLDivElement: RichText,
  TextInput,
  Panel,
  List,
  Tab,
  ViewStack: Pages,
  ProgressBar,
  SkeletonPlayer,
  Animation: FrameAnimation,
};

// Runs once, when the module is first imported. `register` gets a function that returns the class,
// not an instance.
for (const [name, cls] of Object.entries(kinds)) register(name, () => cls);
