namespace ZarnGame;

public class TestBuilding_Behav : NPCBehaviourBaseByType<BuildingBase>;
