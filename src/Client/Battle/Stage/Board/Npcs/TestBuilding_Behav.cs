/*
 * Binds the shared NPC behaviour to BuildingBase, not to a type of its own name.
 */
namespace ZarnGame.Client;

public class TestBuilding_Behav : NPCBehaviourBaseByType<BuildingBase>;
