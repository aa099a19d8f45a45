/*
 * Gives GodWealthNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class GodWealthNPC_Behav : NPCBehaviourBaseByType<GodWealthNPC>;
