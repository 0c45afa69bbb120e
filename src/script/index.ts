// Every component class that prefabs name, so that they find it. Scripts of single levels come with their level.
import './component/ListView/ListView';
import './component/ListView/PageNode';
import './game';
import './GameScene';
import './item';
import './ui';
