/*
 * Shows the same arrival effect and leave event as PossessGodBad.
 */
namespace ZarnGame.Battle;

public class PossessGodDemonV2 : PossessGodBad;
