/*
 * Gives GodPoorNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class GodPoorNPC_Behav : NPCBehaviourBaseByType<GodPoorNPC>;
