/*
 * Gives RoadBlockNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class RoadBlockNPC_Behav : NPCBehaviourBaseByType<RoadBlockNPC>;
