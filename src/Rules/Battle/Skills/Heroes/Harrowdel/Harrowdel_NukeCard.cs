/*
 * Uses the shared blast as it is, with its own missile and trigger.
 */
namespace ZarnGame;

public class Harrowdel_NukeCard() : HarrowdelBlastCardBase("Nuke", TriggerEvent.BigBoom);
