namespace ZarnGame;

public partial class BattleModel
{
    public int getNextNPCID()
    {
        lock (npcIDLock) return nextNPCID++;
    }

    public int getNextBuildingID() => nextBuildingID++;

    public GameOPResultCode AddNewNPC(int x, int y, NPCBase npc) => throw new NotImplementedException();

    public GameOPResultCode AddNewBuilding(int x, int y, BuildingBase building) => throw new NotImplementedException();
}
