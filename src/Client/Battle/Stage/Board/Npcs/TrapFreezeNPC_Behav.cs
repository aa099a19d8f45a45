/*
 * Gives TrapFreezeNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class TrapFreezeNPC_Behav : NPCBehaviourBaseByType<TrapFreezeNPC>;
