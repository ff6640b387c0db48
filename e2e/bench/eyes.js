/**
 * Stands in the page and tells when a person sees something. In each frame, just before the browser
 * draws it, it looks for a text that is in the window, with nothing above it and no transparent or
 * hidden element around it. The clock stops in the first task after that frame: then it is drawn.
 * The clock starts when the finger or the key arrived at the browser, not when the page heard of it.
 */
window.eyes = (() => {
  /** Ahead of the page's own timers, which may take long. */
  const afterDrawing = (then) => scheduler.postTask(then, { priority: 'user-blocking' });

  function isInSight(node) {
    const range = document.createRange();
    range.selectNodeContents(node);
    const { left, top, width, height } = range.getClientRects()[0] ?? new DOMRect();
    if (!width || !node.parentElement.checkVisibility({ opacityProperty: true })) return false;
    const above = document.elementFromPoint(left + width / 2, top + height / 2);
    return node.parentElement.contains(above) || Boolean(above?.contains(node));
  }

  /** What is typed stands in the field alone; a text area keeps a hidden copy of it. */
  const seesTyped = (text) => document.activeElement?.value?.endsWith(text);

  function sees(text) {
    const path = `//body//*[not(self::textarea)]/text()[contains(., "${text}")]`;
    const found = document.evaluate(path, document, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
    for (let index = 0; index < found.snapshotLength; index += 1) {
      if (isInSight(found.snapshotItem(index))) return true;
    }
    return false;
  }

  let start;
  let sight;
  for (const touch of ['pointerup', 'keydown']) {
    window.addEventListener(touch, ({ timeStamp }) => (start ??= timeStamp), { capture: true });
  }

  function clock(isSeen, from) {
    start = from;
    sight = new Promise((resolve) => {
      let frames = 0;
      const look = () => {
        if (start !== undefined) frames += 1;
        if (start === undefined || !isSeen()) requestAnimationFrame(look);
        else afterDrawing(() => resolve({ ms: performance.now() - start, frames }));
      };
      requestAnimationFrame(look);
    });
  }

  /** From the start of the page until the text is seen. */
  const lookFromStart = (text) => clock(() => sees(text), 0);
  /** From the next touch until the text is seen. */
  const lookFor = (text) => clock(() => sees(text));
  /** From the next key until the field shows the text at its end. */
  const lookForTyped = (text) => clock(() => seesTyped(text));

  let longest;
  /** The longest time in which the page drew nothing new. */
  function watchFrames() {
    longest = 0;
    let last = performance.now();
    const count = (now) => {
      longest = Math.max(longest, now - last);
      last = now;
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
  }

  return {
    lookFromStart,
    lookFor,
    lookForTyped,
    sight: () => sight,
    watchFrames,
    longestFrame: () => longest,
  };
})();
