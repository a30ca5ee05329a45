import type { Box, Button, List, Sprite, TextInput } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { makeSpringy } from '../../Common/lists/springy';
import { faceCode, faceCount, facePicture } from '../faces';

interface Parts {
  panel: Sprite;
  list: List<number, Box>;
  /** Each of them opens and closes the panel. */
  switches: Sprite[];
  input: TextInput;
}

/** The faces to choose from. Each tap adds one to the input, and the panel stays open. */
export class FacePanel {
  constructor(private parts: Parts) {
    const { list, switches, input } = parts;
    makeSpringy(list).visible = false;
    BaseItemRender.setListHandler(list, (cell, face) => {
      cell.findChild<Button>('FaceBtn').skin = facePicture(face);
    });
    list.mouseHandler = ({ type }, index) => {
      if (type === 'click') input.text += faceCode(list.array[index]);
    };
    for (const node of switches) node.on('click', this, () => this.show(!parts.panel.visible));
  }

  show(isShown: boolean) {
    const { panel, list } = this.parts;
    panel.visible = isShown;
    if (!list.array.length) list.array = Array.from({ length: faceCount }, (_, i) => i + 1);
  }
}
