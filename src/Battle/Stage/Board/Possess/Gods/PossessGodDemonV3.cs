/*
 * Adds nothing to the arrival effect and leave event of PossessGodBad.
 */
namespace ZarnGame.Battle;

public class PossessGodDemonV3 : PossessGodBad;
