/*
 * Inherits both the arrival effect and the leave event of PossessGodGood.
 */
namespace ZarnGame.Battle;

public class PossessGodValkyrie : PossessGodGood;
