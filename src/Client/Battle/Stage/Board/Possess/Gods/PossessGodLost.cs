/*
 * Counts among the good gods by its base, PossessGodGood, and overrides nothing.
 */
namespace ZarnGame.Client;

public class PossessGodLost : PossessGodGood;
