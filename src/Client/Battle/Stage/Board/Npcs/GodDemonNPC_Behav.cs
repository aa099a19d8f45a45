/*
 * Gives GodDemonNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class GodDemonNPC_Behav : NPCBehaviourBaseByType<GodDemonNPC>;
