/*
 * Inherits both the arrival effect and the leave event of PossessGodBad.
 */
namespace ZarnGame.Battle;

public class PossessGodSuperDemon : PossessGodBad;
