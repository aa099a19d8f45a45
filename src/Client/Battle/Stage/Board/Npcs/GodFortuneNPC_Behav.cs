/*
 * Gives GodFortuneNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class GodFortuneNPC_Behav : NPCBehaviourBaseByType<GodFortuneNPC>;
