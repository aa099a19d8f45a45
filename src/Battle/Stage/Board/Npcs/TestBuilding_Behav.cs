/*
 * Accepts data of BuildingBase and its subclasses, adding nothing of its own.
 */
namespace ZarnGame.Battle;

public class TestBuilding_Behav : NPCBehaviourBaseByType<BuildingBase>;
