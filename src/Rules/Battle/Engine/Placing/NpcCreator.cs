namespace ZarnGame;

/// <summary>Places a random god on a random free slot.</summary>
public class NpcCreator
{
    /// <param name="randomValues">The turn start's; the first three are read.</param>
    /// <returns>None when every slot is taken.</returns>
    public CreateNPCAtPosDA? CreateNPC(BattleModel model, List<double> randomValues) => throw new NotImplementedException();

    public MapGridSlot? GetRandomSlot(BattleModel model, double randomValue) => throw new NotImplementedException();

    public NPCBase GetRandomNPC(BattleModel model, double randomValue1, double randomValue2) => throw new NotImplementedException();

    public NPCBase CreateGodAngel(BattleModel model) => throw new NotImplementedException();

    public NPCBase CreateGodDemon(BattleModel model) => throw new NotImplementedException();

    public NPCBase CreateGodWealth(BattleModel model) => throw new NotImplementedException();

    public NPCBase CreateGodFortune(BattleModel model) => throw new NotImplementedException();
}
