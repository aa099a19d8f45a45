/*
 * Counts as a bad god, with PossessGodBad's effect and leave event.
 */
namespace ZarnGame.Battle;

public class PossessGodPoor : PossessGodBad;
