/*
 * Adds nothing of its own to the base card's behaviour.
 */
namespace ZarnGame;

public class EmptyCard : AbstractZarnCardBase;
