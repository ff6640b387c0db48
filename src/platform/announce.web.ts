const HEARD_AFTER = 3_000;

let region: HTMLElement | undefined;
let emptying: ReturnType<typeof setTimeout> | undefined;

function createRegion() {
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  element.style.cssText =
    'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(element);
  return element;
}

/** Has a screen reader say something that nobody moved to. What was said is not left to be found. */
export function announce(text: string) {
  region ??= createRegion();
  const words = document.createElement('p');
  words.textContent = text;
  region.append(words);
  clearTimeout(emptying);
  emptying = setTimeout(() => region?.replaceChildren(), HEARD_AFTER);
}
