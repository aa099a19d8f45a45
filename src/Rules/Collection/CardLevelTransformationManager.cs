namespace ZarnGame;

/// <summary>Translates the level of a player's character into the level of another rarity that is as strong.</summary>
public class CardLevelTransformationManager
{
    private int characterLevel;

    public void init(int characterLevel) => this.characterLevel = characterLevel;

    /// <returns>1 for a rarity without levels.</returns>
    public int GetResourceLevel(CardRarityType rarity, int level) =>
        CardLevelTransExcelManager.Instance.GetAllDic().ContainsKey(rarity)
            ? TransformLevel(CardRarityType.character, level, rarity)
            : 1;

    /// <summary>Of several levels that are equally near the table's first one wins.</summary>
    /// <returns>The lowest level of the target rarity if the input has no row.</returns>
    public int TransformLevel(CardRarityType inputRarity, int inputLv, CardRarityType targetRarity)
    {
        var levels = CardLevelTransExcelManager.Instance.GetAllDic()[targetRarity];
        return CardLevelTransExcelManager.Instance.GetDataByRarityAndLevel(inputRarity, inputLv) is { } source
            ? levels.Values.MinBy(row => Math.Abs(row.strength - source.strength))!.lv
            : levels.Keys.Min();
    }
}
