/*
 * Gives TrapFireNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class TrapFireNPC_Behav : NPCBehaviourBaseByType<TrapFireNPC>;
