namespace ZarnGame;

public partial class BattlePlayerInfo
{
    public void InitPartOne(
        PlayerDBEntity player, int race, DeckDBEntity deck, Dictionary<int, int> levelTable, string unionName, string diceModelId,
        string characterModelId, bool useStandardLv) => throw new NotImplementedException();

    public void InitPartTwo_IsAI(
        string personalityId, int lifeRatio, int fixedLife, int cardGrowthLv, int characterGrowthLv) => throw new NotImplementedException();

    public void InitPartTwo_NotAI(string unionName)
    {
        isAI = false;
        this.unionName = unionName;
        lifeRatio = 100;
    }

    /// <param name="skins">None gives every type its default skin.</param>
    public void SetWonderSkin(Dictionary<EWonderType, string>? skins) => throw new NotImplementedException();

    public void SetFakeChar(int characterId) => playerDeck.CharacterCardId = characterId;

    public void SetFakeDeckData(List<int> cardIds) => throw new NotImplementedException();

    /// <summary>A bot for local battles.</summary>
    public static BattlePlayerInfo GetFakeData(int characterId) => throw new NotImplementedException();

    public static BattlePlayerInfo GetFakeData_Demo(int characterId) => throw new NotImplementedException();

    public static BattlePlayerInfoAndAI GetAIPlayerInfo(string personalityKey, bool ignoreExcelLv, EAICardUsageLimit cardUsageLimit) =>
        throw new NotImplementedException();
}
