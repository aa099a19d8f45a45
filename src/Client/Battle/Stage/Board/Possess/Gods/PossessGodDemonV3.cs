/*
 * Derives straight from PossessGodBad, not from PossessGodDemon or PossessGodDemonV2.
 */
namespace ZarnGame.Client;

public class PossessGodDemonV3 : PossessGodBad;
