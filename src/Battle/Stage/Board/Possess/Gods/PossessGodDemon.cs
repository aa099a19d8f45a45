/*
 * Takes its arrival effect and leave event from PossessGodBad unchanged.
 */
namespace ZarnGame.Battle;

public class PossessGodDemon : PossessGodBad;
