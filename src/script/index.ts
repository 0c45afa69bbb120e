// Every component that prefabs name. Level scripts come with their level.
import './game';
import './item';
