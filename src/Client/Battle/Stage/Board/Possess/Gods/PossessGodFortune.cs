/*
 * Takes its whole behaviour from PossessGodGood and overrides nothing.
 */
namespace ZarnGame.Client;

public class PossessGodFortune : PossessGodGood;
