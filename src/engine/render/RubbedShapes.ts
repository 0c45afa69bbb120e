import { Mesh, MeshGeometry, Rectangle, Shader } from 'pixi.js';
import { boundsOf, type Drawing, type Form, type Shape } from '../widgets/Drawing';
import { Painting } from './Painting';

/** Units by which the canvas grows, so that a finger seldom leaves it. */
const TILE = 128;
const MOST_PIXELS = 1024;

const VERTEX = `
  in vec2 aPosition;
  out vec2 vPlace;
  uniform mat3 uProjectionMatrix;
  uniform mat3 uWorldTransformMatrix;
  uniform mat3 uTransformMatrix;

  void main() {
    vPlace = aPosition;
    vec3 place = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
    gl_Position = vec4(place.xy, 0.0, 1.0);
  }
`;

/** Leaves out what is not painted, so that the rest can serve as a stencil. */
const FRAGMENT = `
  in vec2 vPlace;
  uniform sampler2D uTexture;

  void main() {
    if (texture(uTexture, vPlace).a < 0.5) discard;
    finalColor = vec4(1.0);
  }
`;

/**
 * The shapes of a mask as one picture. A finger that rubs adds hundreds, one over the other: each is painted once, and
 * drawing costs the same however many there are.
 */
export class RubbedShapes extends Mesh<MeshGeometry, Shader> {
  private shapes: readonly Shape[] = [];
  private painted = 0;
  /** What the canvas shows, in the node's units with y down. */
  private area: Rectangle | null = null;

  constructor(private readonly painting = new Painting()) {
    const uTexture = painting.texture.source;
    super({
      // The unit square
      geometry: new MeshGeometry({}),
      shader: Shader.from({ gl: { vertex: VERTEX, fragment: FRAGMENT }, resources: { uTexture } }),
    });
  }

  follow({ shapes }: Drawing): void {
    if (shapes !== this.shapes) this.area = null;
    this.shapes = shapes;
    this.makeRoom(shapes.slice(this.area ? this.painted : 0));
    this.visible = shapes.length > 0;
    if (this.painted === shapes.length) return;
    for (; this.painted < shapes.length; this.painted++) paint(this.painting.pen, shapes[this.painted]!.form);
    this.painting.texture.source.update();
  }

  /** A canvas that has to grow begins anew. */
  private makeRoom(shapes: readonly Shape[]): void {
    const area = shapes.reduce(around, this.area);
    if (!area || area === this.area) return;
    const { x, y, width, height } = area;
    const density = Math.min(1, MOST_PIXELS / Math.max(width, height));
    this.painting.clear(width * density, height * density);
    this.painting.pen.setTransform(density, 0, 0, -density, -x * density, -y * density);
    this.position.set(x, y);
    this.scale.set(width, height);
    this.area = area;
    this.painted = 0;
  }
}

/** The same area if the shape lies in it. */
function around(area: Rectangle | null, { form }: Shape): Rectangle {
  const { x, y, width, height } = boundsOf(form);
  const bounds = new Rectangle(x, -y - height, width, height).ceil(1 / TILE);
  if (area?.containsRect(bounds)) return area;
  return area ? area.clone().enlarge(bounds) : bounds;
}

function paint(pen: CanvasRenderingContext2D, form: Form): void {
  pen.beginPath();
  if (form.kind === 'ellipse') pen.ellipse(form.x, form.y, form.radiusX, form.radiusY, 0, 0, 2 * Math.PI);
  else if (form.kind === 'rect') pen.roundRect(form.x, form.y, form.width, form.height, form.radius);
  else for (const { x, y } of form.points) pen.lineTo(x, y);
  pen.fill();
}
