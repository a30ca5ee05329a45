import emoji from '@iconify-json/fluent-emoji-flat/icons.json' with { type: 'json' };

const bodies: Record<string, { body: string }> = emoji.icons;

/** Puts the icons into a finished drawing, which only names them: reading their 9 MB takes longer than all drawing. */
export const withIcons = (svg: string) =>
  svg.replace(/<icon name="([^"]+)"\/>/g, (_, name) => {
    if (!bodies[name]) throw new Error(`No icon "${name}"`);
    return bodies[name].body;
  });
