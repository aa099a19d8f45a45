/*
 * Accepts only RoadBlockNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class RoadBlockNPC_Behav : NPCBehaviourBaseByType<RoadBlockNPC>;
